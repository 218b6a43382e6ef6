import {StyleSheet, Text, View} from 'react-native'
import type {TakenFeastOrderLog} from '@/api/feastOrders'
import {Empty} from '@/components/Empty'
import {FactRow} from '@/components/Facts'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {useRecord} from '@/components/useRecord'
import {logTypeNameMap, SubOrderTakeStatus} from '@/core/codes'
import {feastTakeBill} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import {OrderState} from '@/parts/orders/orderFacts'
import {StatusWord} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../routes'

/** The sub-orders of one feast order and how many of their take bills are still open. */
export default function AgentFeastOrderLogList({
  navigation,
  route,
}: ScreenProps<'AgentFeastOrderLogList'>) {
  const payload = {feastOrderId: route.params.feastOrderId}
  const {
    data: subOrders,
    loadInPlace,
    retry,
  } = useRecord(() => run(feastTakeBill).getFeastOrderLogList(payload))
  return (
    <Screen title="提货单" retry={retry}>
      <Page>
        {subOrders?.length === 0 && <Empty text="暂无数据" />}
        {subOrders?.map(subOrder => (
          <FactRow
            key={subOrder.id}
            facts={[
              ['订单号：', subOrder.orderNo],
              ['主家姓名：', subOrder.realName],
              ['业务员：', subOrder.handlePersonName],
              ['配送员：', subOrder.distributorRealName],
              ['地址：', subOrder.addr],
              ['操作时间：', subOrder.createTime],
              ['类型：', logTypeNameMap[subOrder.operateType]],
            ]}
            onPress={() =>
              navigation.navigate('AgentFeastTakeBillDetail', {
                orderId: subOrder.orderId,
                logId: subOrder.id,
                callback: () => void loadInPlace(),
              })
            }
          >
            <OrderState order={subOrder} look="followedOrder" />
            <TakeState subOrder={subOrder} />
          </FactRow>
        ))}
      </Page>
    </Screen>
  )
}

function TakeState({subOrder}: {subOrder: TakenFeastOrderLog}) {
  const {takeStatus, noTakeCount, allTakeCount} = subOrder
  if (!takeStatus) return null
  if (takeStatus !== SubOrderTakeStatus.open) return <StatusWord text="已提货" />
  return (
    <View style={styles.open}>
      {noTakeCount > 0 && (
        <Text style={styles.text}>
          <Text style={styles.count}>{noTakeCount} /</Text> {allTakeCount}
        </Text>
      )}
      <StatusWord text="未提货" />
    </View>
  )
}

const styles = StyleSheet.create({
  open: {flexDirection: 'row', alignItems: 'center', gap: gap.s},
  text: {fontSize: font.m, lineHeight: 20, color: color.text},
  count: {color: color.price},
})
