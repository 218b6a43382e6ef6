import {useCreation} from '@/components/useCreation'
import {account} from '@/models/account'
import {run} from '@/models/run'

/** The `tradeType` of a withdrawal. */
const withdrawal = 30

/** Sends money to the bank card once: it may have gone though the answer was lost. */
export const useWithdrawal = (captcha: string) =>
  useCreation((amount: string) => run(account).getAccountDoFetch({amount, captcha}), {
    async list() {
      const trades = (await run(account).getAccountList({page: 1, pageSize: 20})).list
      return trades.map(trade => ({...trade, id: trade.tradeId}))
    },
    isMadeOf: ({tradeType}) => tradeType === withdrawal,
  })
