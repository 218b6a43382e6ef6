import {factoryBalance} from '@/api/balances'
import {FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {color} from '@/components/theme'
import {usePaged} from '@/components/usePaged'
import {money} from '@/core/money'
import type {ScreenProps} from '../routes'

const look = {missing: '￥0'}

/** What the supplier gets from its agents. */
export default function FactoryFactoryBalanceTotal({
  navigation,
}: ScreenProps<'FactoryFactoryBalanceTotal'>) {
  const totals = usePaged(factoryBalance.getTotalPage, {}, {refused: false})
  return (
    <Screen title="结算明细">
      <PagedList
        list={totals}
        row={item => (
          <FactRow
            facts={[
              ['客户：', item.agentName],
              ['已结算金额：', money(item.balancedAmount, look), color.ok],
              ['未结算金额：', money(item.noBalanceAmount, look), color.ok],
            ]}
            onPress={() => navigation.navigate('FactoryFactoryBalance', {item})}
          />
        )}
      />
    </Screen>
  )
}
