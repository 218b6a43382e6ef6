import type {AnyOperation, Operation} from '@/api/operation'
import {Code} from '@/core/reply'
import {type Account, sessions} from './accounts/records'
import {partnerIn, type Partners, type Role} from './partners'
import {refuse, type Wire} from './requests'
import type {World} from './world'

/** A picture arrives as the file that it is. */
type Arriving<Ask> = Ask extends FormData ? Wire<{file: File}> : Wire<Ask>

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
): Handler => signedInAs('cust', operation, answer)

/** Answers an operation for those who hold a role, with their own record in it. */
export const signedInAs = <Each extends Role, Ask, Data>(
  role: Each,
  operation: Operation<Ask, Data>,
  answer: (
    ask: Arriving<Ask>,
    partner: Partners[Each],
    world: World,
    account: Account,
  ) => Answer<NoInfer<Data>>,
): Handler => ({
  operation,
  answer: (ask: Arriving<Ask>, {world, token}: Visit) => {
    const account = sessions(world).get(token)
    if (!account) throw refuse('请先登录', Code.notLoggedIn)
    const partner = partnerIn[role](world, account)
    if (!partner) throw refuse('没有权限')
    return answer(ask, partner, world, account)
  },
})
