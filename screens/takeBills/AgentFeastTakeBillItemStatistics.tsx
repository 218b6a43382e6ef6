import {StyleSheet, View} from 'react-native'
import {takeBills, type TakeBillItemStat} from '@/api/takeBills'
import {DateRange} from '@/components/DateRange'
import {FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {SearchButton} from '@/components/SearchBar'
import {color, gap} from '@/components/theme'
import {useAside} from '@/components/useAside'
import {useFiltered} from '@/components/useFiltered'
import {withFields} from '@/core/rows'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import {LockSign} from '@/parts/goods/LineSign'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../routes'

/** The orders behind the sum of one product. Each line can be locked and unlocked. */
export default function AgentFeastTakeBillItemStatistics({
  route,
}: ScreenProps<'AgentFeastTakeBillItemStatistics'>) {
  const {feastProductId, startDate, endDate} = route.params
  const lines = useFiltered(
    takeBills.sumCustFeastTakeBillItemPageList,
    {feastProductId, startDate, endDate},
    {refused: false},
  )
  const {filter, edit, search} = lines
  const setLock = useAside<boolean>({
    on: lines,
    show: (id, isLocked) =>
      lines.change(rows => withFields(rows, id, {checkFlag: Number(isLocked)})),
    async send(id, isLocked) {
      await run(agentFeastOrder)[isLocked ? 'lockItem' : 'unlockItem']({id})
    },
  })
  return (
    <Screen title="提货商品统计-明细">
      <DateRange
        label="下单时间："
        value={{from: filter.startDate, to: filter.endDate}}
        onChange={({from, to}) => edit({startDate: from, endDate: to})}
      >
        <SearchButton onPress={() => search()} />
      </DateRange>
      <PagedList
        list={lines}
        row={line => (
          <Line line={line} onLock={isLocked => void setLock(line.id, isLocked, !isLocked)} />
        )}
      />
    </Screen>
  )
}

interface LineProps {
  line: TakeBillItemStat
  onLock: (isLocked: boolean) => void
}

function Line({line, onLock}: LineProps) {
  const isLocked = line.checkFlag === 1
  return (
    <FactRow
      isTinted={isLocked}
      facts={[
        ['产品名：', line.productName],
        ['订单号：', line.orderNo],
        ['供应商：', line.supplierName],
        [
          ['客户名：', line.realName],
          ['质检员：', line.feastOrderQualityInspector],
        ],
        [
          ['业务员：', line.feastOrderHandlePersonName],
          ['配送员：', line.feastOrderDistributorName],
        ],
        [
          ['价格：', line.agentRepositoryProductPrice],
          ['订单数：', `${line.count}${line.productUnitName}`],
        ],
        ['金额：', line.orderLogItemAmount, color.price],
      ]}
    >
      <View style={styles.state}>
        <StatusBadge of="takeBill" status={Number(line.takeStatus)} />
        <LockSign
          isLocked={isLocked}
          showsAction
          name={line.realName}
          onPress={() => onLock(!isLocked)}
        />
      </View>
    </FactRow>
  )
}

const styles = StyleSheet.create({
  // Higher than a line of text, the lock stands level with the first one.
  state: {marginVertical: -6, flexDirection: 'row', alignItems: 'center', gap: gap.s},
})
