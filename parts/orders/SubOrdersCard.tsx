import {StyleSheet, View} from 'react-native'
import type {FeastOrderLog} from '@/api/feastOrders'
import {InfoCard} from '@/components/InfoCard'
import {Item} from '@/components/Item'
import {gap} from '@/components/theme'
import {logTypeIcoMap, logTypeNameMap} from '@/core/codes'
import {money} from '@/core/money'

interface SubOrdersCardProps {
  subOrders: FeastOrderLog[]
  onPress: (subOrder: FeastOrderLog) => void
}

/** All that was done to an order's goods, the initial order first. */
export function SubOrdersCard({subOrders, onPress}: SubOrdersCardProps) {
  return (
    <InfoCard title="订单操作">
      <View style={styles.rows}>
        {subOrders?.map((subOrder, index) => (
          <Item
            key={subOrder.id}
            first={index === 0}
            icon={logTypeIcoMap[subOrder.operateType]}
            name={logTypeNameMap[subOrder.operateType] ?? ''}
            subName={`${money(subOrder.amount, {sign: '￥ ', decimals: null})} - ${subOrder.createTime}`}
            onPress={() => onPress(subOrder)}
          />
        ))}
      </View>
    </InfoCard>
  )
}

const styles = StyleSheet.create({
  rows: {marginHorizontal: -gap.m},
})
