import type {Id} from '@/api/common'
import {postStatus, type ServicePostForm} from '@/api/publishInfo'
import {useCreation} from '@/components/useCreation'
import {accept} from '@/core/reply'
import {custPublish} from '@/models/custPublish'
import {run} from '@/models/run'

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

/** Sends a post, new or not, whose first copy may have arrived though its answer was lost. */
export const usePostSender = () =>
  useCreation(send, {
    async list({post: {id, latitude, longitude}}) {
      if (id) return [accept(await run(custPublish).getInfoDetail({infoId: id}))]
      const ask = {latitude, longitude, page: 1, pageSize: 100}
      return accept(await run(custPublish).getMyInfoPage(ask)).list
    },
    isMadeOf: ({title, description, status}, {post, isSubmit}) =>
      title === post.title &&
      description === post.description &&
      status === (isSubmit ? postStatus.inAudit : postStatus.draft),
    update: (id, {post, isSubmit}) => send({post: {...post, id}, isSubmit}),
  })
