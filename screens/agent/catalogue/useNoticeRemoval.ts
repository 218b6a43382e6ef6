import {notices} from '@/api/notices'
import type {Reloadable} from '@/components/useAction'
import {tryLater} from '@/components/useChange'
import {useRemoval} from '@/components/useRemoval'
import {alert} from '@/core/dialogs'

/** Deletes a notice once the agent has agreed; its page closes after the word that it is gone. */
export const useNoticeRemoval = (on: Reloadable, leave: () => void) =>
  useRemoval(on, {
    ask: {title: '提示', message: '是否确认删除该通知', verb: '删除'},
    send: id => notices.agent.del({id}),
    done: () => void alert('结果', '删除成功').then(leave),
    loading: false,
    lost: tryLater,
  })
