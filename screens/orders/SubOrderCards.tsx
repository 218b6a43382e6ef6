import type {ReactNode} from 'react'
import {StyleSheet, Text} from 'react-native'
import type {FeastOrderLog} from '@/api/feastOrders'
import {InfoCard, InfoRow, RowText} from '@/components/InfoCard'
import {color} from '@/components/theme'
import {
  deliveryTypes,
  LogType,
  logTypeNameMap,
  SalesType,
  ShipmentStatus,
  SubOrderTakeStatus,
} from '@/core/codes'
import {GoodsLines, GoodsPicture, RemarkedLine} from '@/parts/goods/GoodsLine'
import {StatusBadge, StatusWord} from '@/parts/status/StatusBadge'

interface SubOrderCardProps {
  subOrder: FeastOrderLog
  /** Without its audit and whether its goods were taken: for those who don't work on it. */
  isBrief?: boolean
  /** What can be done next, as rows over the amounts. */
  children?: ReactNode
}

/** What a sub-order did and how far its goods have come. */
export function SubOrderCard({subOrder, isBrief, children}: SubOrderCardProps) {
  const {operateType, operateStatus, shipmentStatus, takeStatus} = subOrder
  const isDelivery = deliveryTypes.has(operateType)
  return (
    <InfoCard title="子单信息">
      <InfoRow label="类型：">{logTypeNameMap[operateType]}</InfoRow>
      {!isBrief && (
        <InfoRow label="状态：">
          <StatusBadge of="subOrder" status={operateStatus} />
        </InfoRow>
      )}
      <InfoRow label="操作时间：">{subOrder.createTime}</InfoRow>
      {isDelivery && (
        <InfoRow label="发货状态：">
          <StatusWord text={hasBegun(shipmentStatus, ShipmentStatus.sent) ? '已发货' : '未发货'} />
        </InfoRow>
      )}
      {isDelivery && !isBrief && (
        <InfoRow label="提货状态：">
          <StatusWord text={hasBegun(takeStatus, SubOrderTakeStatus.open) ? '已提货' : '未提货'} />
        </InfoRow>
      )}
      {children}
      <Amount label="子单金额：" value={subOrder.amount} />
      <Amount label="发货金额：" value={subOrder.sendAmount} />
      <Amount label="签收金额：" value={subOrder.signAmount} />
    </InfoCard>
  )
}

/** The first status and none at all both mean that it is still to come. */
const hasBegun = (status: number | null, first: number) => Boolean(status) && status !== first

const Amount = ({label, value}: {label: string; value: number | null}) =>
  value == null ? null : (
    <InfoRow label={label}>
      <RowText style={styles.amount}>{value}</RowText>
    </InfoRow>
  )

const countLabels: Partial<Record<number, string>> = {
  [LogType.reduced]: '减购数：',
  [LogType.returned]: '退货数：',
}

interface SubOrderGoodsProps {
  subOrder: FeastOrderLog
  /** A quantity of 0 shows no more than a missing one. */
  hidesZeros?: boolean
  /** A button at the right end of the title. */
  side?: ReactNode
  /** Hears the address of a pressed picture. */
  onPicture: (url: string) => void
}

/** The goods of a sub-order with their notes. */
export function SubOrderGoods({subOrder, hidesZeros, side, onPicture}: SubOrderGoodsProps) {
  const countLabel = countLabels[subOrder.operateType] ?? '采购数：'
  const isShown = (count: number | null) => (hidesZeros ? Boolean(count) : count != null)
  return (
    <InfoCard title="订单商品" side={side}>
      <GoodsLines>
        {subOrder.feastOrderLogItems.map((line, index) => {
          const {prodImgUrl, price, count, unitName, shipmentNum, signCount} = line
          return (
            <RemarkedLine
              key={line.id}
              picture={
                <GoodsPicture
                  url={prodImgUrl}
                  position={index + 1}
                  onPress={() => onPicture(prodImgUrl)}
                />
              }
              name={line.productName}
              specification={line.specification}
              isGift={line.salesType === SalesType.gift}
              facts={[
                [
                  <Text key="price" style={styles.price}>
                    ￥ {price}
                  </Text>,
                  <Text key="count" style={styles.count}>
                    {countLabel}
                    {count} {unitName}
                  </Text>,
                ],
                [
                  isShown(shipmentNum) && `发货数：${shipmentNum} ${unitName}`,
                  isShown(signCount) && (
                    <Text key="signed" style={styles.signed}>
                      签收数：{signCount} {unitName}
                    </Text>
                  ),
                ],
              ]}
              remark={line.remark}
              isGone={count === 0}
            />
          )
        })}
      </GoodsLines>
    </InfoCard>
  )
}

const styles = StyleSheet.create({
  amount: {fontWeight: 'bold', color: color.price},
  price: {fontWeight: 'bold', color: color.price},
  count: {color: color.warn},
  signed: {color: color.link},
})
