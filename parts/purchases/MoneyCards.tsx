import {
  type PurchaseOrder,
  PurchaseType,
  type Settlement,
  SettlementStatus,
} from '@/api/purchaseOrders'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {color} from '@/components/theme'
import {money} from '@/core/money'

interface AmountRowProps {
  label: string
  /** A missing one leaves the row out. */
  amount: number | null | undefined
  tint?: string
}

/** An amount as the server has worked it out. */
export const AmountRow = ({label, amount, tint = color.ok}: AmountRowProps) =>
  amount == null ? null : (
    <InfoRow label={label} tint={tint}>
      {money(amount, {sign: '¥ ', decimals: null})}
    </InfoRow>
  )

type Worth = Pick<PurchaseOrder, 'orderType' | 'signAmount' | 'settleAmount' | 'refundAmount'>

/** What has become of the money for a banquet's goods. */
export const FeastAmounts = ({of}: {of: Worth}) =>
  of.orderType === PurchaseType.feast && (
    <>
      <AmountRow label="签收金额：" amount={of.signAmount} />
      <AmountRow label="结算金额：" amount={of.settleAmount} />
      <AmountRow label="退款金额：" amount={of.refundAmount} tint={color.price} />
    </>
  )

/** The bill that settles an order or a return, once there is one. */
export const SettlementCard = ({of: {factoryBalance, status}}: {of: Settlement}) =>
  factoryBalance && (
    <InfoCard title="结算信息">
      <InfoRow label="结算周期：">
        {`${factoryBalance.startTime} ~\n${factoryBalance.endTime}`}
      </InfoRow>
      <InfoRow label="结算状态：">{status === SettlementStatus.open ? '未结算' : '已结算'}</InfoRow>
    </InfoCard>
  )
