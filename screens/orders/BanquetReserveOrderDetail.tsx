import {StyleSheet, Text} from 'react-native'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {color, font} from '@/components/theme'
import {useRecord} from '@/components/useRecord'
import {cartTotal, lineTotal, money} from '@/core/money'
import {banquetOrderDetail} from '@/models/banquetOrderDetail'
import {run} from '@/models/run'
import {GoodsLines, GoodsPicture, RemarkedLine} from '@/parts/goods/GoodsLine'
import {CookRows} from '@/parts/people/CookRows'
import {viewPicture} from '@/parts/photos/viewPicture'
import {townAddress} from '@/parts/places/addressText'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../routes'
import {ServerCards} from './ServerCards'

/** One order that the customer has submitted, as it stands. */
export default function BanquetReserveOrderDetail({
  navigation,
  route,
}: ScreenProps<'BanquetReserveOrderDetail'>) {
  const {data: order, retry} = useRecord(
    async () => {
      const {id: orderId} = route.params
      return await run(banquetOrderDetail).getBanquetReserveOrderDetail({orderId})
    },
    {refused: false},
  )

  const view = viewPicture(navigation)
  if (!order) return <Screen title="宴席草稿订单详情" retry={retry} />

  const {items} = order
  return (
    <Screen title="宴席草稿订单详情">
      <Page>
        <InfoCard title="订单信息">
          <InfoRow label="到货日期：">{order.arrivalTime}</InfoRow>
          <InfoRow label="订单状态：">
            <StatusBadge of="reserve" status={order.orderStatus} />
          </InfoRow>
          <InfoRow label="收货人：">{order.realName}</InfoRow>
          <InfoRow label="联系电话：">{order.cellphone}</InfoRow>
          <InfoRow label="地址：">{townAddress(order.userAddr)}</InfoRow>
        </InfoCard>
        <ServerCards order={order} centreLabel="代理商：" storeTitle="金牌店" storeLabel="店名：" />
        <InfoCard title="厨师信息">
          <CookRows order={order} onPicture={view} hasPhone />
        </InfoCard>
        <InfoCard
          title="商品信息"
          side={<Text style={styles.total}>总计：{cartTotal(items).toFixed(2)} 元</Text>}
        >
          <GoodsLines>
            {items.map(line => (
              <RemarkedLine
                key={line.id}
                picture={
                  <GoodsPicture url={line.prodImgUrl} onPress={() => view(line.prodImgUrl)} />
                }
                name={line.productName}
                specification={line.specification}
                facts={[
                  [
                    `数量：${line.count} ${line.productUnitName}`,
                    `价格：￥${line.price}`,
                    <Text key="subtotal" style={styles.subtotal}>
                      小计：{money(lineTotal(line.count, line.price), {sign: '￥ '})}
                    </Text>,
                  ],
                ]}
                remark={line.remark}
              />
            ))}
          </GoodsLines>
        </InfoCard>
      </Page>
    </Screen>
  )
}

const styles = StyleSheet.create({
  total: {fontSize: font.m, fontWeight: 'bold', color: color.price},
  subtotal: {fontWeight: 'bold', color: color.price},
})
