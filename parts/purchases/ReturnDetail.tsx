import type {ReactNode} from 'react'
import {StyleSheet, Text} from 'react-native'
import type {Id} from '@/api/common'
import {type PurchaseReturn, purchaseTypeMap} from '@/api/purchaseOrders'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {color} from '@/components/theme'
import {type LoadedRecord, useRecord} from '@/components/useRecord'
import {GoodsPicture, RemarkedLine} from '../goods/GoodsLine'
import {StatusBadge} from '../status/StatusBadge'
import type {SideName} from '../suppliers/partnerSides'
import {counted} from './counted'
import {FeastAmounts, SettlementCard} from './MoneyCards'
import {returnSides} from './returnSides'

export const useReturn = (side: SideName, refundId: Id) =>
  useRecord(() => returnSides[side].api.getReturnDetail({refundId}), {
    lost: '❌网络错误，请稍后再试',
  })

interface ReturnDetailProps {
  side: SideName
  record: LoadedRecord<PurchaseReturn>
  onPicture: (url: string) => void
  /** What can be done with it, under its goods. */
  foot?: ReactNode
  /** Dialogs. */
  children?: ReactNode
}

/** What an agent sends back of one order. */
export function ReturnDetail({side, record, onPicture, foot, children}: ReturnDetailProps) {
  const {PartnerRow, Partner, countsOf} = returnSides[side]
  const back = record.data
  if (!back) return <Screen title="退货单详情" retry={record.retry} />

  return (
    <Screen title="退货单详情">
      <Page>
        <InfoCard title="订单信息">
          <InfoRow label="订单号：">{back.orderNo}</InfoRow>
          {PartnerRow && <PartnerRow of={back} />}
          <InfoRow label="发起时间：">{back.createTime}</InfoRow>
          <InfoRow label="订单类型：">{purchaseTypeMap[back.orderType]}</InfoRow>
          <InfoRow label="退货状态：">
            <StatusBadge of="purchaseReturn" status={back.refundStatus} />
          </InfoRow>
          <FeastAmounts of={back} />
        </InfoCard>
        <Partner of={back} />
        <SettlementCard of={back} />
        <InfoCard title="商品">
          {back.agentOrderRefundItems.map(item => {
            const {id, prodImgUrl, refundCount, factoryProductUnitName: unit} = item
            return (
              <RemarkedLine
                key={id}
                picture={<GoodsPicture url={prodImgUrl} onPress={() => onPicture(prodImgUrl)} />}
                name={item.productName}
                specification={item.specification}
                facts={[
                  refundCount != null && (
                    <Text key="returned" style={styles.returned}>
                      {counted('退货数：', refundCount, unit)}
                    </Text>
                  ),
                  countsOf(item),
                ]}
                remark={item.remark}
              />
            )
          })}
        </InfoCard>
        {foot}
      </Page>
      {children}
    </Screen>
  )
}

const styles = StyleSheet.create({
  returned: {color: color.price},
})
