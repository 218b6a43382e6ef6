import {useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import {Field, InputField} from '@/components/Field'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {Screen} from '@/components/Screen'
import {color, font} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {toast} from '@/core/dialogs'
import {groupBuy} from '@/models/groupBuy'
import {run} from '@/models/run'
import {stateOf, useModel} from '@/models/store'
import {SumBar} from '@/parts/goods/SumBar'
import {SettledCart} from '@/parts/shop/SettledCart'
import {useCheckout} from '@/parts/shop/useCheckout'
import {useSettled} from '@/parts/shop/useSettled'
import type {ScreenProps} from '../routes'

/** Turns the ticked lines of the group-buy cart into an order that waits at the chosen store. */
export default function GroupSettle({navigation}: ScreenProps<'GroupSettle'>) {
  const merchantName = useModel('groupBuy', groupBuy => groupBuy.merchantName)
  const [realName, setRealName] = useState('')
  const [cellphone, setCellphone] = useState('')
  const [remark, setRemark] = useState('')
  const {data: settled, retry} = useSettled(loadSettlement, 'MallCartChangeEvent')

  const order = useCheckout(run(groupBuy).creatGroupOrder, {
    changes: ['MallCartChangeEvent'],
    orders: run(groupBuy).getGroupOrderlist,
  })
  const submit = useAction(async () => {
    if (!realName || !cellphone) return toast.info('收货人姓名和电话不能为空', 2)
    const id = await order({...pickUp(), realName, cellphone, remark})
    toast.info('订单创建成功', 2)
    navigation.replace('GroupOrderDetail', {id})
  })

  return (
    <Screen title="结算" retry={retry}>
      <KeyboardScroll
        bar={
          settled && (
            <SumBar button="提交" onPress={() => void submit()}>
              <Text style={styles.label}>
                需支付：<Text style={styles.sum}>￥{settled.totalAmount}</Text>
              </Text>
            </SumBar>
          )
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
        <InputField label="备注：" value={remark} onChangeText={setRemark} placeholder="订单备注" />
        <Field label="提货地点：">{merchantName}</Field>
        {settled && <SettledCart title="团购货单" {...settled} />}
      </KeyboardScroll>
    </Screen>
  )
}

function pickUp() {
  const {cartIds, curmerchantId} = stateOf('groupBuy')
  return {groupbuyCartIdList: cartIds, merchantId: curmerchantId}
}

/** What is ordered, and what it comes to: nobody orders before having seen that. */
async function loadSettlement() {
  const {cartList, summary} = await run(groupBuy).settleinfo(pickUp())
  const settled = {cartList, totalAmount: summary.totalAmount}
  run(groupBuy).save(settled)
  return settled
}

const styles = StyleSheet.create({
  label: {fontSize: font.m, color: color.text},
  sum: {fontSize: font.l, fontWeight: 'bold', color: color.price},
})
