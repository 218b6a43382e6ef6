import {useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import {type BalanceRow, BalanceRowType, BalanceStatus, factoryBalance} from '@/api/balances'
import {Button} from '@/components/Button'
import {ButtonPair} from '@/components/ButtonPair'
import {Dialog} from '@/components/Dialog'
import {MainButton} from '@/components/MainButton'
import {TextBox} from '@/components/TextBox'
import {color, font} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {confirm} from '@/core/dialogs'
import {money} from '@/core/money'
import {viewPicture} from '@/parts/photos/viewPicture'
import {BalancePage} from '@/parts/purchases/BalancePage'
import type {ScreenProps} from '../routes'

const lost = '❌网络错误，请稍后再试'

/** The supplier agrees to a bill or not, and says when the agent's money has come. */
export default function FactoryFactoryBalanceDetail({
  navigation,
  route,
}: ScreenProps<'FactoryFactoryBalanceDetail'>) {
  const {balanceId} = route.params
  const ask = () => factoryBalance.getDetail({balanceId})
  const record = useRecord(ask, {lost})
  const [isDisputing, setDisputing] = useState(false)
  const [factoryRemark, setRemark] = useState('')

  const steps = {
    agree: {
      ask: {
        title: '确认提交？',
        message: '提交后将对结算单无异议，代理商将安排打款',
        verb: '提交',
      },
      send: () => factoryBalance.confirmBalanceBill({balanceId}),
      status: BalanceStatus.confirmed,
    },
    dispute: {
      ask: {title: '确认提交？', message: '确定提交异议？', verb: '提交'},
      send: () => factoryBalance.confirmBalanceBillError({balanceId, factoryRemark}),
      status: BalanceStatus.disputed,
    },
    acknowledge: {
      ask: {title: '确认收款？', message: '确认收到代理商打款？', verb: '确认'},
      send: () => factoryBalance.confirmBalanceSettle({balanceId}),
      status: BalanceStatus.settled,
    },
  }
  const take = useAction(
    async (step: keyof typeof steps) => {
      const {ask: question, send, status} = steps[step]
      if (!(await confirm(question))) return false
      await send()
      record.change(now => ({...now, status}))
    },
    {on: record, lost},
  )

  const open = ({balanceType, agentOrderId: id}: BalanceRow) => {
    if (balanceType === BalanceRowType.order) {
      navigation.navigate('factoryAgentOrderDetail', {orderId: id})
    }
    if (balanceType === BalanceRowType.refund) {
      navigation.navigate('factoryAgentOrderRefondDetail', {refundId: id})
    }
  }
  const status = record.data?.status
  const isOpen = status === BalanceStatus.submitted
  return (
    <BalancePage
      record={record}
      factsOf={row => [
        [
          '订单号：',
          <Button key="number" onPress={() => open(row)} hitSlop={10}>
            <Text style={styles.number}>
              {row.balanceType === BalanceRowType.refund ? row.orderRefundNo : row.orderNo}
            </Text>
          </Button>,
        ],
        ['订单金额：', money(row.amount, {sign: ''}), color.ok],
      ]}
      onPicture={viewPicture(navigation)}
      foot={
        <>
          {isOpen && (
            <ButtonPair
              plain={{text: '金额异议', onPress: () => setDisputing(true)}}
              main={{text: '确认结算金额', onPress: () => void take('agree')}}
            />
          )}
          {status === BalanceStatus.paid && (
            <MainButton text="确认收款" onPress={() => void take('acknowledge')} />
          )}
        </>
      }
    >
      <Dialog
        visible={isOpen && isDisputing}
        title="提出结算异议"
        onClose={() => setDisputing(false)}
        actions={[{text: '确定', onPress: () => void take('dispute')}]}
      >
        <TextBox
          aria-label="异议备注"
          placeholder="请输入异议备注"
          lines={3}
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          value={factoryRemark}
          onChangeText={setRemark}
        />
      </Dialog>
    </BalancePage>
  )
}

const styles = StyleSheet.create({
  number: {fontSize: font.m, lineHeight: 20, color: color.link},
})
