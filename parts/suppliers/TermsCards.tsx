import type {ReactNode} from 'react'
import {payWayMap, type Terms} from '@/api/suppliers'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {distributionWayMap, hasMeetingPlace, type Texts} from '@/core/codes'
import {AddressRow, type PlaceOnMap} from '../places/AddressRow'

interface TermsCardProps {
  terms: Terms
  onPlace: (place: PlaceOnMap) => void
  /** Where a screen words the ways in its own way. */
  ways?: Texts
  /** Rows above the terms, and below. */
  head?: ReactNode
  children?: ReactNode
}

/** What an agent and a supplier have agreed on, or would like to. */
export function TermsCard(props: TermsCardProps) {
  const {terms, onPlace, ways = distributionWayMap, head, children} = props
  return (
    <InfoCard title="约定信息">
      {head}
      <InfoRow label="结算天数：">{`${terms.balanceDays} 天`}</InfoRow>
      <InfoRow label="开始结算：">{terms.balanceStart}</InfoRow>
      <InfoRow label="支付方式：">{payWayMap[terms.payWay]}</InfoRow>
      <InfoRow label="配送类型：">{ways[terms.distributionWay]}</InfoRow>
      {hasMeetingPlace(terms.distributionWay) && (
        <AddressRow label="约定地址：" place={{title: '约定地址', ...terms}} onPlace={onPlace} />
      )}
      {children}
    </InfoCard>
  )
}

/** When somebody asked for it, and what he said. */
export const RemarkCard = ({createTime, remark}: {createTime: string; remark: string}) => (
  <InfoCard title="其他信息">
    <InfoRow label="申请时间：">{createTime}</InfoRow>
    <InfoRow label="备注：">{remark}</InfoRow>
  </InfoCard>
)
