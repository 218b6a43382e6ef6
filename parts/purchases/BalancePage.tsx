import type {ReactNode} from 'react'
import {Image, StyleSheet, View} from 'react-native'
import {
  balanceIoTypeMap,
  type BalanceRow,
  balanceRowTypeMap,
  balanceTypeMap,
  type FactoryBalance,
} from '@/api/balances'
import {payWayMap} from '@/api/suppliers'
import {Button} from '@/components/Button'
import {type FactLine, Facts} from '@/components/Facts'
import {InfoCard, InfoRow, PhoneRow} from '@/components/InfoCard'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {thumbnail} from '@/components/remoteImages'
import {Screen} from '@/components/Screen'
import {color, gap, radius} from '@/components/theme'
import type {LoadedRecord} from '@/components/useRecord'
import {money} from '@/core/money'
import {StatusBadge} from '../status/StatusBadge'

interface BalancePageProps {
  record: LoadedRecord<FactoryBalance>
  /** What a row is about. */
  factsOf: (row: BalanceRow) => FactLine[]
  onPicture: (url: string) => void
  /** What can be done with it, under its rows. */
  foot: ReactNode
  /** Dialogs. */
  children?: ReactNode
}

/** What an agent and a supplier owe each other for a period, as one of them sees it. */
export function BalancePage({record, factsOf, onPicture, foot, children}: BalancePageProps) {
  const bill = record.data
  if (!bill) return <Screen title="结算详情" retry={record.retry} />
  const {actualAmount, fee, settleVoucher, agentName} = bill
  return (
    <Screen title="结算详情">
      <KeyboardScroll>
        <InfoCard title="结算信息">
          <InfoRow label="类型：">{balanceTypeMap[bill.balanceType]}</InfoRow>
          <InfoRow label="周期：">
            {`${bill.startTime.slice(0, 10)} ~ ${bill.endTime.slice(0, 10)}`}
          </InfoRow>
          <Amount label="结算金额：" value={bill.amount} />
          <Amount label="实际金额：" value={actualAmount} />
          <InfoRow label="状态：">
            <StatusBadge of="balance" status={bill.status} />
          </InfoRow>
          <InfoRow label="支付类型：">{payWayMap[bill.payWay]}</InfoRow>
          {fee ? <Amount label="手续费：" value={fee} /> : null}
          <InfoRow label="备注：">{bill.remark}</InfoRow>
          {settleVoucher && (
            <InfoRow label="结算凭证：">
              <Button onPress={() => onPicture(settleVoucher)} aria-label="结算凭证">
                <Image source={thumbnail(settleVoucher)} style={styles.voucher} />
              </Button>
            </InfoRow>
          )}
        </InfoCard>
        {agentName && (
          <InfoCard title="代理商信息">
            <InfoRow label="名称：">{agentName}</InfoRow>
            <PhoneRow label="电话：" number={bill.agentCellphone} />
            <InfoRow label="地址：">{bill.agentAddress}</InfoRow>
          </InfoCard>
        )}
        <InfoCard title="明细">
          {bill.balanceDetails.map(row => (
            <View key={row.id} style={styles.row}>
              <Facts
                facts={[
                  ...factsOf(row),
                  [
                    ['结算类型：', balanceRowTypeMap[row.balanceType]],
                    ['收支类型：', balanceIoTypeMap[row.balanceIoType]],
                  ],
                ]}
              />
            </View>
          ))}
        </InfoCard>
        {foot}
      </KeyboardScroll>
      {children}
    </Screen>
  )
}

const Amount = ({label, value}: {label: string; value: number | string | null}) => (
  <InfoRow label={label} tint={color.ok}>
    {money(value, {sign: '￥ ', decimals: null, missing: ''})}
  </InfoRow>
)

const styles = StyleSheet.create({
  voucher: {width: 150, height: 150, borderRadius: radius.m, backgroundColor: color.page},
  row: {
    marginTop: gap.s,
    paddingTop: gap.s,
    gap: gap.xs,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
  },
})
