import {useIsFocused} from '@react-navigation/native'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {Workbench} from '@/api/workbench'
import {useAction} from '@/components/useAction'
import {useTelling} from '@/components/useTelling'
import {type Texts, UserType} from '@/core/codes'
import {alert, confirm} from '@/core/dialogs'
import {useEvent} from '@/core/events'
import {isSignedIn, restoreLogin} from '@/models/restoreLogin'
import {run} from '@/models/run'
import {stateOf, useModel} from '@/models/store'
import {workbench} from '@/models/workbench'
import {handOver} from '@/parts/people/handOver'
import type {ScreenProps} from '../routes'
import {firstRoleOf, isHeldBy, type WorkbenchRole} from './roles'

export interface Board extends Partial<Workbench> {
  userType: number
  /** What shows was asked for and has not come. */
  isLost?: boolean
}

type Navigation = ScreenProps<'WorkbenchTab'>['navigation']

/** The role that the workbench shows, and what the server says of it. */
export function useWorkbench(navigation: Navigation) {
  const [board, setBoard] = useState<Board>(() => ({
    userType: firstRoleOf(stateOf('user')).userType,
  }))
  const isFocused = useIsFocused()

  const tell = useTelling({loading: false, lost: false})
  const load = (userType: number) =>
    tell(async () => {
      // An answer for a role that no longer shows is dropped.
      const put = (change: Partial<Board>) =>
        setBoard(now => (now.userType === userType ? {...now, ...change} : now))
      try {
        put({...(await run(workbench).refreshWorkbench({userType})), isLost: false})
      } catch (error) {
        put({isLost: true})
        throw error
      }
    })

  async function take({userType, partner, opening}: WorkbenchRole) {
    setBoard({userType})
    if (partner) handOver(partner, stateOf('user').otherLoginRes)
    if (opening) navigation.navigate(opening)
    if (userType !== UserType.customer) await load(userType)
  }

  // Every login decides anew, as soon as the workbench shows. Not each of them is an event.
  const decidedFor = useRef<string>(undefined)
  useEvent('LoginSuccessEvent', () => void (decidedFor.current = undefined))

  const {isLogin, custUser} = useModel('user')
  const tellOfUser = useTelling()
  async function show() {
    if (!isLogin) {
      const outcome = await tellOfUser(isSignedIn)
      if (outcome === 'lost') setBoard(now => ({...now, isLost: true}))
      // Else it is known only now who is here, and this runs again.
      else if (isLogin === stateOf('user').isLogin) await askToLogIn(navigation)
    } else if (decidedFor.current !== custUser.id) {
      decidedFor.current = custUser.id
      await take(firstRoleOf(stateOf('user')))
    } else if (board.userType >= UserType.chef) await load(board.userType)
  }
  const showNow = useEffectEvent(show)
  useEffect(() => {
    if (isFocused) void showNow()
  }, [isFocused, isLogin])

  const {userType} = board
  /** Who has given his role up is a customer until the next login. */
  const becomeCustomer = () => setBoard({userType: UserType.customer})
  /** After a lost answer only the server knows whether he has. */
  async function learnRoles() {
    await restoreLogin()
    if (!isHeldBy(stateOf('user'), userType)) becomeCustomer()
  }
  const cancel = useAction(
    async () => {
      const message = warnings[userType] ?? ''
      if (!(await confirm({title: '警告 ⚠️', message, verb: '确定注销'}))) return false
      await run(workbench).applyCancellation({userType})
      navigation.navigate('HomeTab')
      becomeCustomer()
      await restoreLogin()
    },
    {on: {loadAnew: learnRoles}},
  )

  return {board, take, load, reload: show, cancel}
}

async function askToLogIn(navigation: Navigation) {
  if (!navigation.isFocused()) return
  const answer = alert('提示', '查看工作台需登录')
  navigation.navigate('HomeTab')
  await answer
  // The workbench no longer shows, but the tabs together may lead on.
  navigation.getParent()?.navigate('LoginWithCaptcha')
}

const warnings: Texts<Omit<typeof UserType, 'customer'>> = {
  [UserType.member]: '即将注销会员角色，注销后您将不能登录和使用会员功能',
  [UserType.chef]: '即将注销厨师角色，注销后您将不能登录和使用厨师功能',
  [UserType.merchant]: '即将注销商户角色，注销后您将不能登录和使用商户端功能',
  [UserType.agent]: '即将注销代理商角色，注销后您将不能登录和使用代理商端功能',
  [UserType.factory]: '即将注销供应商角色，注销后您将不能登录和使用供应商端功能',
}
