import {useState} from 'react'
import {View} from 'react-native'
import type {DeliveryAddress} from '@/api/addr'
import {InputField} from '@/components/Field'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {useRecord} from '@/components/useRecord'
import {toast} from '@/core/dialogs'
import {emit} from '@/core/events'
import {accept, Code} from '@/core/reply'
import {points} from '@/models/points'
import {run} from '@/models/run'
import {stateOf} from '@/models/store'
import {AddressChoice} from '@/parts/places/AddressChoice'
import {useDeliveryAddress} from '@/parts/places/useDeliveryAddress'
import {SettledGoods} from '@/parts/shop/SettledGoods'
import {SettledLine} from '@/parts/shop/SettledLine'
import {useCheckout} from '@/parts/shop/useCheckout'
import type {ScreenProps} from '../routes'

/** Spends points on the ticked lines of the points cart. */
export default function PointsPay({navigation}: ScreenProps<'PointsPay'>) {
  const [address, pickAddress] = useDeliveryAddress()
  const [remark, setRemark] = useState('')
  const {data = nothing, retry} = useRecord(loadSettlement, {loading: false})

  const submit = useCheckout(
    async (userAddrId: DeliveryAddress['id']) => {
      const payload = {userAddrId, remark, cartIds: stateOf('points').cartIds}
      const {orderId} = accept(await run(points).PointsProductsBuy(payload))
      toast.info('订单创建成功', 2)
      navigation.replace('PointsOrderDetail', {id: orderId})
      emit('createIntegralOrder')
    },
    {
      change: 'MallCartChangeEvent',
      settle,
      findOrder() {
        navigation.replace('PointsOrderList', {status: 0})
        emit('createIntegralOrder')
      },
    },
  )
  const check = () => {
    if (address?.id) void submit(address.id)
    else toast.info('请选择收货地址', 2)
  }

  return (
    <Screen title="结算" retry={retry}>
      <KeyboardScroll>
        <AddressChoice
          address={address}
          onPress={() => navigation.navigate('SettlementAddr', {saveAddr: pickAddress})}
        />
        <View style={{height: 10}} />
        <InputField label="备注" value={remark} onChangeText={setRemark} placeholder="订单备注" />
        <SettledGoods title="结算商品" total={`${data.summary.totalPointCount}积分`}>
          {(data.cartList ?? []).map(line => (
            <SettledLine
              key={line.id}
              name={line.productName}
              imgUrl={line.imgUrl}
              specification={line.specification}
              price={`${line.pointCount}积分`}
              count={`${line.count}${line.unitName}`}
              subtotal={(line.pointCount * line.count).toFixed(0)}
            />
          ))}
        </SettledGoods>
        <MainButton text="提交" onPress={check} />
      </KeyboardScroll>
    </Screen>
  )
}

const settle = () => run(points).getSettlementInfo({cartIds: stateOf('points').cartIds})

const nothing = {cartList: [], summary: {totalPointCount: 0}}

/** Whether these lines can be ordered is said when they are: until then a refusal shows nothing. */
async function loadSettlement() {
  const reply = await settle()
  return reply.code === Code.ok ? reply.data : nothing
}
