import {useRef, useState} from 'react'
import {useRecord} from '@/components/useRecord'
import {ReserveStatus} from '@/core/codes'
import type {Draft, EditorProps, EditorRole} from './editorRole'

export const newOrder: Draft = {
  id: '',
  orderStatus: ReserveStatus.draft,
  realName: '',
  arrivalTime: '',
  orderType: 1,
  tentCount: 0,
  fridgeCount: 0,
  cookerCellphone: '',
  description: '',
  items: [],
}

/**
 * The order of an editor. What has been filled in lies over what the server holds until it is
 * saved, so that loading the order again takes nothing of it away.
 */
export function useDraft(role: EditorRole, params: EditorProps['route']['params']) {
  const id = useRef(params.id)
  const record = useRecord<Draft>(
    async () => (id.current ? await role.requests.getDetail({orderId: id.current}) : newOrder),
    {loading: params.id ? undefined : false},
  )
  const [changes, setChanges] = useState<Partial<Draft>>({})
  const isOpen = record.data && !role.isReadOnly(record.data)
  return {
    record,
    // Nobody takes for part of an order what he can no longer save.
    order: isOpen ? {...record.data!, ...changes} : record.data,
    hasChanges: Object.keys(changes).length > 0,
    change: (fields: Partial<Draft>) => setChanges(now => ({...now, ...fields})),
    /** The server has taken what was sent: only what has been filled in since is still a change. */
    settle(sent: Draft) {
      id.current = sent.id
      record.change(() => sent)
      setChanges(now =>
        Object.fromEntries(
          Object.entries(now).filter(([field, value]) => value !== sent[field as keyof Draft]),
        ),
      )
      return record.loadAnew()
    },
  }
}

export type EditedDraft = ReturnType<typeof useDraft>
