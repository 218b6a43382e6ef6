import type {AnyOperation, Operation} from '@/api/operation'
import {Code} from '@/core/reply'
import {type Account, sessions} from './accounts/records'
import {refuse, type Wire} from './requests'
import type {World} from './world'

/** JSON bodies keep their numbers; a picture arrives as the file that it is. */
type Arriving<Ask> = Ask extends FormData ? {file?: File} : Wire<Ask>

type Answer<Data> = Data | Promise<Data>

export interface Visit {
  world: World
  /** The text of the session header, empty without one. */
  token: string
}

export interface Handler {
  operation: AnyOperation
  answer: (ask: never, visit: Visit) => Answer<unknown>
  /** The reply is what the handler returns, without an envelope. */
  isBare?: boolean
}

/** Answers an operation for everybody. What the handler returns is the reply's `data`. */
export const open = <Ask, Data>(
  operation: Operation<Ask, Data>,
  answer: (ask: Arriving<Ask>, visit: Visit) => Answer<NoInfer<Data>>,
): Handler => ({operation, answer})

/** Hands on what another provider answers: its JSON as a text, without an envelope. */
export const passOn = <Ask>(
  operation: Operation<Ask>,
  answer: (ask: Arriving<Ask>) => string,
): Handler => ({operation, answer, isBare: true})

/** Answers an operation for signed-in people only; others get code 300. */
export const signedIn = <Ask, Data>(
  operation: Operation<Ask, Data>,
  answer: (ask: Arriving<Ask>, account: Account, world: World) => Answer<NoInfer<Data>>,
): Handler => ({
  operation,
  answer: (ask: Arriving<Ask>, {world, token}: Visit) => {
    const account = sessions(world).get(token)
    if (!account) throw refuse('请先登录', Code.notLoggedIn)
    return answer(ask, account, world)
  },
})
