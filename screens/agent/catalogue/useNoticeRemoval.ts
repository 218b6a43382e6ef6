import type {Id} from '@/api/common'
import {notices} from '@/api/notices'
import {type Held, useAction} from '@/components/useAction'
import {tryLater} from '@/components/useChange'
import {alert, confirm} from '@/core/dialogs'
import {accept} from '@/core/reply'

/**
 * Deletes a notice once the agent has agreed. `onGone` runs when he has read that it is deleted.
 */
export function useNoticeRemoval(on: Held, onGone: () => void) {
  return useAction(
    async (id: Id) => {
      const question = {title: '提示', message: '是否确认删除该通知', verb: '删除'}
      if (!(await confirm(question))) return false
      accept(await notices.agent.del({id}))
      void alert('结果', '删除成功').then(onGone)
    },
    {on, loading: false, lost: tryLater},
  )
}
