import {type NoticeForm, notices, NoticeStatus} from '@/api/notices'
import {useCreation} from '@/components/useCreation'
import {accept} from '@/core/reply'

/** A notice is stored as a draft, or published at once. */
type Way = 'save' | 'publish'

const statusAfter = {save: NoticeStatus.draft, publish: NoticeStatus.published}

/** Sends a new notice, which may be there though the answer was lost. */
export function useNoticeSender(isNew: boolean) {
  const {add, update, publish, getAgentNoticePage} = notices.agent
  const {create} = useCreation(
    async ({form, way}: {form: NoticeForm; way: Way}) => {
      if (way === 'save') return accept(await add(form))
      accept(await publish(form))
    },
    {
      async list() {
        const ask = {title: '', noticeStatus: '', page: 1, pageSize: 100}
        return accept(await getAgentNoticePage(ask)).list
      },
      isMadeOf: (notice, {form, way}) =>
        notice.noticeStatus === statusAfter[way] &&
        notice.title === form.title &&
        notice.content === form.content &&
        notice.noticeType === form.noticeType,
      about: isNew,
      update: async (id, {form, way}) =>
        accept(await (way === 'save' ? update : publish)({id, ...form})),
    },
  )
  return create
}
