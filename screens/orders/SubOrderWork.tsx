import {StyleSheet, View} from 'react-native'
import type {FeastOrderLog} from '@/api/feastOrders'
import {InfoRow} from '@/components/InfoCard'
import {MainButton} from '@/components/MainButton'
import {OutlineButton} from '@/components/OutlineButton'
import {color, gap} from '@/components/theme'
import {deliveryTypes, LogStatus, reducible, workable} from '@/core/codes'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'
import {SubOrderCard, SubOrderGoods} from './SubOrderCards'
import {isInAudit, type useSubOrderWork} from './useSubOrderWork'

interface SubOrderWorkProps extends Pick<ScreenProps<'AgentFeastOrderLogDetail'>, 'navigation'> {
  subOrder: FeastOrderLog
  work: ReturnType<typeof useSubOrderWork>
  /** Goods have been taken off it. */
  onReduced: () => void
}

/** What agents decide about a sub-order: whether it counts, who delivers it, what is taken off it. */
export function SubOrderWork(props: SubOrderWorkProps) {
  const {navigation, subOrder, work, onReduced} = props
  const {id, operateType, operateStatus, takeStatus, orderStatus} = subOrder
  const isDelivery = deliveryTypes.has(operateType)

  const hasGoods = subOrder.feastOrderLogItems.some(({count}) => count > 0)
  const canSplit =
    workable.has(orderStatus) &&
    isDelivery &&
    operateStatus === LogStatus.approved &&
    !takeStatus &&
    hasGoods
  const canReduce = isDelivery && reducible.has(orderStatus)
  return (
    <>
      <SubOrderCard subOrder={subOrder}>
        {canSplit && (
          <InfoRow label="操作：">
            <OutlineButton
              text="生成提货预览单"
              tint={color.link}
              onPress={() => void work.split()}
            />
          </InfoRow>
        )}
      </SubOrderCard>
      {isInAudit(subOrder) && (
        <View style={styles.audit}>
          <MainButton
            text="审核拒绝"
            isPlain
            style={styles.button}
            onPress={() => void work.reject()}
          />
          <MainButton text="审核通过" style={styles.button} onPress={() => void work.approve()} />
        </View>
      )}
      <SubOrderGoods
        subOrder={subOrder}
        side={
          canReduce && (
            <OutlineButton
              text="减单"
              tint={color.brand}
              onPress={() =>
                navigation.navigate('AgentFeastOrderReduceProductList', {
                  id,
                  orderItems: subOrder.feastOrderLogItems,
                  callback: onReduced,
                })
              }
            />
          )
        }
        onPicture={viewPicture(navigation)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  audit: {marginTop: gap.m, marginHorizontal: gap.m, flexDirection: 'row', gap: gap.m},
  button: {flex: 1, marginHorizontal: 0, marginTop: 0, marginBottom: 0},
})
