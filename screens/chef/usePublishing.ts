import type {Published} from '@/api/cookbook'
import {useCreation} from '@/components/useCreation'
import type {PageAsk, PageOf} from '@/core/reply'

interface Shelf<Form> {
  add: (form: Form) => Promise<void>
  /** The user's own works, the newest first. */
  mine: (ask: PageAsk) => Promise<PageOf<Published>>
}

/**
 * Publishes a cookbook or a cook menu once, whatever becomes of the answer. It says whether that is
 * the one that has arrived: nobody can change a work afterwards, so who has gone on writing since
 * keeps his text.
 */
export function usePublishing<Form extends object>({add, mine}: Shelf<Form>) {
  const create = useCreation(add, {
    list: async () => (await mine({page: 1, pageSize: 10})).list,
  })
  return async (work: Form) => (await create(work)).form === work
}
