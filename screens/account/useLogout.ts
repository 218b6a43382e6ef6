import {useAction} from '@/components/useAction'
import {confirm} from '@/core/dialogs'
import {run} from '@/models/run'
import {user} from '@/models/user'

/** Asks the user and logs him out. If that fails he stays signed in and reads so. */
export const useLogout = (leave?: () => void) =>
  useAction(async () => {
    if (!(await confirm({title: '提示', message: '是否确认退出', verb: '退出'}))) return false
    await run(user).logout()
    leave?.()
  })
