import {useCreation} from '@/components/useCreation'
import {accept, Lost} from '@/core/reply'
import {restoreLogin} from '@/models/restoreLogin'
import {run} from '@/models/run'
import {stateOf} from '@/models/store'
import {user} from '@/models/user'

/**
 * Binds a WeChat identity to the account, once: the server refuses an identity that is bound
 * already, as after a lost answer.
 */
export const useWechatBinding = () =>
  useCreation(async (code: string) => void accept(await run(user).bindWechatByCode({code})), {
    async list() {
      if (!(await restoreLogin())) throw new Lost('Nobody says who is signed in')
      const {id = '', wechatUnionId} = stateOf('user').custUser
      return [{id, wechatUnionId}]
    },
    isChangedTo: ({wechatUnionId}) => Boolean(wechatUnionId),
    // There is nothing to change about it.
    update: async () => {},
    // Most who open their profile don't bind anything: `look` is called when somebody does.
    about: false,
  })
