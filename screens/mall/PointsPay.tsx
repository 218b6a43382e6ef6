import {useState} from 'react'
import {View} from 'react-native'
import {InputField} from '@/components/Field'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {toast} from '@/core/dialogs'
import {points} from '@/models/points'
import {run} from '@/models/run'
import {stateOf} from '@/models/store'
import {AddressChoice} from '@/parts/places/AddressChoice'
import {useDeliveryAddress} from '@/parts/places/useDeliveryAddress'
import {SettledGoods} from '@/parts/shop/SettledGoods'
import {SettledLine} from '@/parts/shop/SettledLine'
import {useCheckout} from '@/parts/shop/useCheckout'
import {useSettled} from '@/parts/shop/useSettled'
import type {ScreenProps} from '../routes'

/** Spends points on the ticked lines of the points cart. */
export default function PointsPay({navigation}: ScreenProps<'PointsPay'>) {
  const [address, pickAddress] = useDeliveryAddress()
  const [remark, setRemark] = useState('')
  const {data: settled, retry} = useSettled(loadSettlement, 'MallCartChangeEvent')

  const order = useCheckout(run(points).PointsProductsBuy, {
    changes: ['MallCartChangeEvent', 'createIntegralOrder'],
    orders: run(points).getPointsOrderList,
  })
  const submit = useAction(async () => {
    if (!address?.id) return toast.info('请选择收货地址', 2)
    const {cartIds} = stateOf('points')
    const id = await order({userAddrId: address.id, remark, cartIds})
    toast.info('订单创建成功', 2)
    navigation.replace('PointsOrderDetail', {id})
  })

  return (
    <Screen title="结算" retry={retry}>
      <KeyboardScroll>
        <AddressChoice
          address={address}
          onPress={() => navigation.navigate('SettlementAddr', {saveAddr: pickAddress})}
        />
        <View style={{height: 10}} />
        <InputField label="备注" value={remark} onChangeText={setRemark} placeholder="订单备注" />
        {settled && (
          <>
            <SettledGoods title="结算商品" total={`${settled.summary.totalPointCount}积分`}>
              {settled.cartList.map(line => (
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
            <MainButton text="提交" onPress={() => void submit()} />
          </>
        )}
      </KeyboardScroll>
    </Screen>
  )
}

/** What is ordered, and what it comes to: nobody orders before having seen that. */
const loadSettlement = () => run(points).getSettlementInfo({cartIds: stateOf('points').cartIds})
