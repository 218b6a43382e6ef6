import type {Id} from '@/api/common'
import type {ServicePost} from '@/api/publishInfo'
import {alert} from '@/core/dialogs'
import {accept} from '@/core/reply'
import {custPublish} from '@/models/custPublish'
import {run} from '@/models/run'

/** A service post, unless it has been deleted: then the user is told so and leaves. */
export async function readPost(infoId: Id, leave: () => void): Promise<ServicePost | undefined> {
  const post = accept(await run(custPublish).getInfoDetail({infoId}))
  if (post.deleteFlag !== 1 && post.sysDeleteFlag !== 1) return post
  void alert('提示', '本文中已删除', '返回').then(leave)
  return undefined
}
