import {useAction} from '@/components/useAction'
import {confirm} from '@/core/dialogs'
import {run} from '@/models/run'
import {user} from '@/models/user'

/** Logs out once the user has said so; who can't be logged out stays, and hears it. */
export const useLogout = (leave?: () => void) =>
  useAction(async () => {
    if (!(await confirm({title: '提示', message: '是否确认退出', verb: '退出'}))) return false
    await run(user).logout()
    leave?.()
  })
