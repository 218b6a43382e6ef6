import type {Id} from '@/api/common'
import {postStatus, type ServicePost, type ServicePostForm} from '@/api/publishInfo'
import {useCreation} from '@/components/useCreation'
import {accept} from '@/core/reply'
import {custPublish} from '@/models/custPublish'
import {run} from '@/models/run'
import {useModel} from '@/models/store'

interface Sending {
  post: ServicePostForm
  /** For its audit; else it is only saved. */
  isSubmit: boolean
}

async function send({post, isSubmit}: Sending): Promise<Id> {
  if (!post.id || isSubmit) {
    return accept(await run(custPublish)[isSubmit ? 'submit' : 'add'](post)).id
  }
  accept(await run(custPublish).update(post))
  return post.id
}

const isSent = ({title, description, status}: ServicePost, {post, isSubmit}: Sending) =>
  title === post.title &&
  description === post.description &&
  status === (isSubmit ? postStatus.inAudit : postStatus.draft)

/** Sends a post, new or not, whose first copy may have arrived though its answer was lost. */
export function usePostSender(id: Id | undefined) {
  const {latitude, longitude} = useModel('addr')
  return useCreation(send, {
    async list() {
      if (id) return [accept(await run(custPublish).getInfoDetail({infoId: id}))]
      const ask = {latitude, longitude, page: 1, pageSize: 100}
      return accept(await run(custPublish).getMyInfoPage(ask)).list
    },
    isMadeOf: isSent,
    isChangedTo: isSent,
    about: id,
    update: (made, {post, isSubmit}) => send({post: {...post, id: made}, isSubmit}),
  })
}
