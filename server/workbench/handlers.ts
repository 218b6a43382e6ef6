import {workbench as api} from '@/api/workbench'
import {addUp} from '@/core/money'
import type {Account} from '../accounts/records'
import {leaveRole} from '../partners'
import {numberOf, pageOf, textOf, type Wire} from '../requests'
import {type Handler, signedIn} from '../service'
import type {World} from '../world'
import {functionsOf} from './functions'
import {incomesOf} from './incomes'

type PeriodAsk = Wire<{userType: number; dateFrom: string; dateTo: string}>

/** Earned on these days or between them; an empty day sets no bound. */
function inPeriod(world: World, account: Account, ask: PeriodAsk) {
  const [from, to] = [textOf(ask, 'dateFrom'), textOf(ask, 'dateTo')]
  return incomesOf(world, account, numberOf(ask, 'userType')).filter(({income}) => {
    const day = income.creatTime.slice(0, 10)
    return day >= from && (!to || day <= to)
  })
}

export const workbenchHandlers: Handler[] = [
  signedIn(api.refreshWorkbench, (ask, account, world) => {
    const userType = numberOf(ask, 'userType')
    const incomes = incomesOf(world, account, userType)
    return {
      functions: functionsOf(userType),
      totalAmount: addUp(incomes.map(({income}) => income.amount)),
    }
  }),
  signedIn(api.myIncomeList, (ask, account, world) =>
    pageOf(
      inPeriod(world, account, ask).map(({income}) => income),
      ask,
    ),
  ),
  signedIn(api.myIncomeSummary, (ask, account, world) => {
    const incomes = inPeriod(world, account, ask)
    return {
      orderTotalCount: incomes.length,
      orderTotalAmount: addUp(incomes.map(({orderAmount}) => orderAmount)),
    }
  }),
  signedIn(api.applyCancellation, (ask, account, world) =>
    leaveRole(world, account, numberOf(ask, 'userType')),
  ),
]
