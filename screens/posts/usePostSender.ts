import type {ServicePostForm} from '@/api/publishInfo'
import {useCreation} from '@/components/useCreation'
import {custPublish} from '@/models/custPublish'
import {run} from '@/models/run'
import {useModel} from '@/models/store'

interface Sending {
  post: ServicePostForm
  /** For its audit; else it is only saved. */
  isSubmit: boolean
}

/**
 * Sends a post and gives the version that has arrived: of a new one that may be an earlier version,
 * whose answer was lost.
 */
export function usePostSender(isNew: boolean) {
  const {latitude, longitude} = useModel('addr')
  const {add, update, submit, getMyInfoPage} = run(custPublish)
  const create = useCreation(
    async ({post, isSubmit}: Sending) => (await (isSubmit ? submit : add)(post)).id,
    {
      async list() {
        const ask = {latitude, longitude, page: 1, pageSize: 100}
        return (await getMyInfoPage(ask)).list
      },
      about: isNew,
    },
  )
  return async (sending: Sending) => {
    const {post, isSubmit} = sending
    if (!post.id) return create(sending)
    await (isSubmit ? submit : update)(post)
    return {id: post.id, form: sending}
  }
}
