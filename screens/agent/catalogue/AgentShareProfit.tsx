import {profitShares} from '@/api/profitShares'
import {FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {color} from '@/components/theme'
import {usePaged} from '@/components/usePaged'
import {money} from '@/core/money'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../../routes'

/** What the agent's settled orders leave to be shared. */
export default function AgentShareProfit({navigation}: ScreenProps<'agentShareProfit'>) {
  const profits = usePaged(profitShares.getProfitPage, {}, {refused: false})
  return (
    <Screen title="宴席订单分润">
      <PagedList
        list={profits}
        row={({id, custRealName, custAddr, feastOrderNo, orderAmount, shareStatus}) => (
          <FactRow
            facts={[
              ['主家：', custRealName],
              ['地址：', custAddr],
              ['订单号：', feastOrderNo],
              [
                ['订单金额：', `${money(orderAmount, {sign: ''})}元`, color.ok],
                ['状态：', <StatusBadge key="status" of="profitShare" status={shareStatus} />],
              ],
            ]}
            onPress={() => navigation.navigate('agentShareProfitDetail', {id})}
          />
        )}
      />
    </Screen>
  )
}
