import type {Id} from '@/api/common'
import {type NoticeForm, notices} from '@/api/notices'
import {useCreation} from '@/components/useCreation'

interface Sending {
  notice: NoticeForm
  /** To its readers; else it is stored as a draft. */
  isPublished: boolean
}

/**
 * Sends a notice and gives the version that has arrived: of a new one that may be an earlier version,
 * whose answer was lost.
 */
export function useNoticeSender(id: Id | undefined) {
  const {add, update, publish, getAgentNoticePage} = notices.agent
  const create = useCreation(
    async ({notice, isPublished}: Sending) => {
      if (!isPublished) return await add(notice)
      await publish(notice)
    },
    {
      async list() {
        const ask = {title: '', noticeStatus: '', page: 1, pageSize: 100}
        return (await getAgentNoticePage(ask)).list
      },
      isMadeOf: ({title}, {notice}) => title === notice.title,
      about: !id,
    },
  )
  return async (sending: Sending) => {
    if (!id) return create(sending)
    await (sending.isPublished ? publish : update)({id, ...sending.notice})
    return {id, form: sending}
  }
}
