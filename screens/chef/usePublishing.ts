import type {Id} from '@/api/common'
import type {Published} from '@/api/cookbook'
import {useCreation} from '@/components/useCreation'
import {accept, type Envelope, type PageAsk, type PageOf} from '@/core/reply'

interface Shelf<Form, Work> {
  add: (form: Form) => Promise<Envelope>
  /** The user's own works, the newest first. */
  mine: (ask: PageAsk) => Promise<Envelope<PageOf<Work>>>
  del: (ask: {id: Id}) => Promise<Envelope>
}

/** Publishes a cookbook or a cook menu once, whatever becomes of the answer. */
export function usePublishing<Form extends object, Work extends Form & Published>({
  add,
  mine,
  del,
}: Shelf<Form, Work>) {
  const {create} = useCreation(async (form: Form) => void accept(await add(form)), {
    list: async () => accept(await mine({page: 1, pageSize: 10})).list,
    // The server may keep less of what has been left empty.
    isMadeOf: (work, form) =>
      Object.entries(form).every(
        ([field, text]) => typeof text !== 'string' || text === (work[field as keyof Work] ?? ''),
      ),
    undo: async id => accept(await del({id})),
  })
  return create
}
