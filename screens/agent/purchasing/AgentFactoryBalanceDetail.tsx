import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {agentBalance, BalanceStatus, BalanceType, type FactoryBalance} from '@/api/balances'
import {InfoCard} from '@/components/InfoCard'
import {MainButton} from '@/components/MainButton'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {parseDate} from '@/core/dates'
import {confirm, toast} from '@/core/dialogs'
import {isAmount, shortAmount} from '@/core/money'
import {viewPicture} from '@/parts/photos/viewPicture'
import {BalancePage} from '@/parts/purchases/BalancePage'
import type {ScreenProps} from '../../routes'
import {type Payment, PaymentCard} from './PaymentCard'

/** The agent submits a bill to the supplier, and pays it once the supplier agrees. */
export default function AgentFactoryBalanceDetail({
  navigation,
  route,
}: ScreenProps<'AgentFactoryBalanceDetail'>) {
  const {balanceId} = route.params
  const record = useRecord(() => agentBalance.getDetail({balanceId}), {
    lost: '❌网络错误，请稍后再试',
  })
  const {data: bill, change} = record

  const submit = useAction(
    async () => {
      const question = {title: '提示', message: '是否确认提交给供应商确认', verb: '确认'}
      if (!(await confirm(question))) return false
      await agentBalance.submitBalanceBill({balanceId: bill!.id})
      change(now => ({...now, status: BalanceStatus.submitted}))
      toast.success('提交成功')
    },
    {on: record},
  )
  const [payment, setPayment] = useState<Payment>({settleVoucher: '', actualAmount: ''})
  const editPayment = (patch: Partial<Payment>) => setPayment(now => ({...now, ...patch}))
  const pay = useAction(
    async () => {
      const {settleVoucher, actualAmount: typed} = payment
      if (!settleVoucher) return toast.fail('请先上传结算凭证')
      if (!isAmount(typed)) return toast.fail('请输入合理的真实结算金额')
      const actualAmount = shortAmount(typed)
      editPayment({actualAmount})
      const question = {title: '提示', message: '是否确认结算', verb: '确认'}
      if (!(await confirm(question))) return false
      const paid = {settleVoucher, actualAmount}
      await agentBalance.cashBalance({balanceId: bill!.id, ...paid})
      change(now => ({...now, ...paid, status: BalanceStatus.settled}))
      toast.success('确认结算成功')
    },
    {on: record},
  )
  const view = viewPicture(navigation)
  const status = bill && isOver(bill) ? bill.status : undefined
  return (
    <BalancePage
      record={record}
      factsOf={({orderNo}) => [['订单号：', orderNo]]}
      onPicture={view}
      foot={
        <>
          {status === BalanceStatus.confirmed && (
            <PaymentCard payment={payment} onChange={editPayment} onPay={() => void pay()} />
          )}
          {(status === BalanceStatus.open || status === BalanceStatus.disputed) && (
            <InfoCard title="提交给供应商确认">
              <MainButton text="提交" onPress={() => void submit()} style={styles.submit} />
            </InfoCard>
          )}
        </>
      }
    />
  )
}

/** Agents act on the bill of a period only, and not before its end. */
const isOver = ({balanceType, endTime}: FactoryBalance) =>
  balanceType === BalanceType.period && new Date() > parseDate(endTime)!

const styles = StyleSheet.create({
  submit: {marginHorizontal: 0, marginBottom: 0},
})
