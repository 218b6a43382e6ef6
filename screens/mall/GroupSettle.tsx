import {useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import {Field, InputField} from '@/components/Field'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {Screen} from '@/components/Screen'
import {color, font} from '@/components/theme'
import {useRecord} from '@/components/useRecord'
import {toast} from '@/core/dialogs'
import {accept, Code} from '@/core/reply'
import {groupBuy} from '@/models/groupBuy'
import {run} from '@/models/run'
import {stateOf, useModel} from '@/models/store'
import {SumBar} from '@/parts/goods/SumBar'
import {SettledCart} from '@/parts/shop/SettledCart'
import {useCheckout} from '@/parts/shop/useCheckout'
import type {ScreenProps} from '../routes'

/** Turns the ticked lines of the group-buy cart into an order that waits at the chosen store. */
export default function GroupSettle({navigation}: ScreenProps<'GroupSettle'>) {
  const merchantName = useModel('groupBuy', groupBuy => groupBuy.merchantName)
  const [realName, setRealName] = useState('')
  const [cellphone, setCellphone] = useState('')
  const [remark, setRemark] = useState('')
  const {data = nothing, retry} = useRecord(loadSettlement, {loading: false})
  const {totalAmount} = data.summary

  const submit = useCheckout(
    async () => {
      const payload = {...pickUp(), realName, cellphone, remark}
      const {orderId} = accept(await run(groupBuy).creatGroupOrder(payload))
      toast.info('订单创建成功', 2)
      navigation.replace('GroupOrderDetail', {id: orderId})
    },
    {
      change: 'MallCartChangeEvent',
      settle,
      findOrder: () => navigation.replace('GroupOrderList', {status: 0}),
    },
  )
  const check = () => {
    if (realName && cellphone) void submit()
    else toast.info('收货人姓名和电话不能为空', 2)
  }

  return (
    <Screen title="结算" retry={retry}>
      <KeyboardScroll
        bar={
          <SumBar button="提交" onPress={check}>
            <Text style={styles.label}>
              需支付：<Text style={styles.sum}>￥{totalAmount}</Text>
            </Text>
          </SumBar>
        }
      >
        <InputField
          label="收货人姓名："
          value={realName}
          onChangeText={setRealName}
          placeholder="收货人姓名"
        />
        <InputField
          label="收货人电话："
          value={cellphone}
          onChangeText={setCellphone}
          placeholder="收货人电话"
        />
        <InputField label="备注" value={remark} onChangeText={setRemark} placeholder="订单备注" />
        <Field label="提货地点：">{merchantName}</Field>
        <SettledCart title="团购货单" cartList={data.cartList ?? []} totalAmount={totalAmount} />
      </KeyboardScroll>
    </Screen>
  )
}

function pickUp() {
  const {cartIds, curmerchantId} = stateOf('groupBuy')
  return {groupbuyCartIdList: cartIds, merchantId: curmerchantId}
}

const settle = () => run(groupBuy).settleinfo(pickUp())

const nothing = {cartList: [], summary: {totalAmount: 0}}

/** Whether these lines can be ordered is said when they are: until then a refusal shows nothing. */
async function loadSettlement() {
  const reply = await settle()
  const {cartList, summary} = reply.code === Code.ok ? reply.data : nothing
  run(groupBuy).save({cartList, totalAmount: summary.totalAmount})
  return {cartList, summary}
}

const styles = StyleSheet.create({
  label: {fontSize: font.m, color: color.text},
  sum: {fontSize: font.l, fontWeight: 'bold', color: color.price},
})
