import {StyleSheet, View} from 'react-native'
import type {AgentFeastOrderLog} from '@/api/feastOrders'
import {InfoRow} from '@/components/InfoCard'
import {MainButton} from '@/components/MainButton'
import {OutlineButton} from '@/components/OutlineButton'
import {color, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import type {LoadedRecord} from '@/components/useRecord'
import {LogStatus, LogType, reducible, workable} from '@/core/codes'
import {alert, confirm, prompt} from '@/core/dialogs'
import {accept} from '@/core/reply'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'
import {SubOrderCard, SubOrderGoods} from './SubOrderCards'

interface SubOrderWorkProps extends Pick<ScreenProps<'AgentFeastOrderLogDetail'>, 'navigation'> {
  subOrder: AgentFeastOrderLog
  /** The record that holds it. */
  on: LoadedRecord<AgentFeastOrderLog>
  onChanged: () => void
  /** All its take bills have been confirmed. */
  onConfirmed: () => void
}

/** What agents decide about a sub-order: whether it counts, who delivers it, what is taken off it. */
export function SubOrderWork(props: SubOrderWorkProps) {
  const {navigation, subOrder, on, onChanged, onConfirmed} = props
  const {id, operateType, operateStatus, takeStatus, orderStatus} = subOrder
  const isDelivery = operateType === LogType.added || operateType === LogType.initial

  const audit = useAction(
    async (result: {operateStatus: number; rejectReason?: string}, message: string) => {
      const payload = {feastOrderLogId: id, ...result}
      accept(await run(agentFeastOrder).auditAddLog(payload))
      void alert('提示', message).then(onChanged)
    },
    {on},
  )
  const approve = async () => {
    if (!(await confirm({title: '提示', message: '是否确定审核通过', verb: '审核通过'}))) return
    await audit({operateStatus: LogStatus.approved}, '审核成功')
  }
  const reject = async () => {
    const rejectReason = await prompt('审核拒绝', '拒绝原因', '', '请输入拒绝原因')
    if (rejectReason === undefined) return
    await audit({operateStatus: LogStatus.rejected, rejectReason}, '操作成功')
  }

  const split = useAction(
    async () => {
      const payload = {feastOrderLogId: id}
      accept(await run(agentFeastOrder).createTakeBillPreview(payload))
      if (!navigation.isFocused()) return
      const params = {logId: id, callback: onConfirmed}
      void alert('提示', '生成预览提货单成功', '查看预览提货单').then(() =>
        navigation.navigate('AgentFeastTakeBillPreview', params),
      )
    },
    {on},
  )
  const askToSplit = async () => {
    if (await confirm({title: '提示', message: '是否生成预览提货单', verb: '生成'})) await split()
  }

  const isWorkable = workable.has(orderStatus)
  const canAudit =
    isWorkable && operateType === LogType.added && operateStatus === LogStatus.inAudit
  const hasGoods = subOrder.feastOrderLogItems?.some(({count}) => count > 0)
  const canSplit =
    isWorkable && isDelivery && operateStatus === LogStatus.approved && !takeStatus && hasGoods
  const canReduce = isDelivery && reducible.has(orderStatus)
  return (
    <>
      <SubOrderCard subOrder={subOrder}>
        {canSplit && (
          <InfoRow label="操作：">
            <OutlineButton
              text="生成提货预览单"
              tint={color.link}
              onPress={() => void askToSplit()}
            />
          </InfoRow>
        )}
      </SubOrderCard>
      {canAudit && (
        <View style={styles.audit}>
          <MainButton text="审核拒绝" isPlain style={styles.button} onPress={() => void reject()} />
          <MainButton text="审核通过" style={styles.button} onPress={() => void approve()} />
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
                  callback: onChanged,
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
