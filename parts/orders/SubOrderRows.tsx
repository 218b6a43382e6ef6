import {StyleSheet, View} from 'react-native'
import type {FeastOrderLog} from '@/api/feastOrders'
import {InfoCard} from '@/components/InfoCard'
import {Item} from '@/components/Item'
import {gap} from '@/components/theme'
import {logTypeIcoMap, logTypeNameMap} from '@/core/codes'
import {money} from '@/core/money'

interface SubOrderRowsProps {
  subOrders: FeastOrderLog[]
  /** What stands at the end of a row. */
  noteOf?: (subOrder: FeastOrderLog) => string
  /** Those that lead nowhere. */
  isClosed?: (subOrder: FeastOrderLog) => boolean
  onPress: (subOrder: FeastOrderLog) => void
}

const amountNote = ({amount, createTime}: FeastOrderLog) =>
  `${money(amount, {sign: '￥ ', decimals: null})} - ${createTime}`

/** All that was done to an order's goods, the initial order first. */
export function SubOrderRows(props: SubOrderRowsProps) {
  const {subOrders, noteOf = amountNote, isClosed, onPress} = props
  return (
    <InfoCard title="订单操作">
      <View style={styles.rows}>
        {subOrders.map(subOrder => (
          <Item
            key={subOrder.id}
            icon={logTypeIcoMap[subOrder.operateType]}
            name={logTypeNameMap[subOrder.operateType] ?? ''}
            subName={noteOf(subOrder)}
            disable={isClosed?.(subOrder)}
            onPress={() => onPress(subOrder)}
          />
        ))}
      </View>
    </InfoCard>
  )
}

const styles = StyleSheet.create({
  rows: {marginHorizontal: -gap.m, marginBottom: -gap.s},
})
