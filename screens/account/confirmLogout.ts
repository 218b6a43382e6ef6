import {confirm, networkError, toast} from '@/core/dialogs'
import {emit} from '@/core/events'
import {run} from '@/models/run'
import {user} from '@/models/user'

/**
 * Logs out once the user has said so. Screens hear of it at once, before the server answers; when
 * the request is lost, the user stays signed in and must know.
 */
export async function confirmLogout(leave?: () => void) {
  if (!(await confirm({title: '提示', message: '是否确认退出', verb: '退出'}))) return
  run(user)
    .logout()
    .catch(() => toast.fail(networkError))
  leave?.()
  emit('LogoutSuccessEvent')
}
