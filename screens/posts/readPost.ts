import type {Id} from '@/api/common'
import type {ServicePost} from '@/api/publishInfo'
import {alert} from '@/core/dialogs'
import {custPublish} from '@/models/custPublish'
import {run} from '@/models/run'

const isDeleted = ({deleteFlag, sysDeleteFlag}: ServicePost) =>
  deleteFlag === 1 || sysDeleteFlag === 1

/** A service post, unless it has been deleted: then the user is told so and leaves. */
export async function readPost(infoId: Id, leave: () => void): Promise<ServicePost | undefined> {
  const post = await run(custPublish).getInfoDetail({infoId})
  if (!isDeleted(post)) return post
  void alert('提示', '本文中已删除', '返回').then(leave)
  return undefined
}
