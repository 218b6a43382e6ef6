import type {ReactNode} from 'react'
import type {FeeBillEntry} from '@/api/fee'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {color} from '@/components/theme'
import {feeAmount} from './feeAmount'
import {FeeCategoryText} from './FeeCategoryText'

interface FeeEntryCardProps {
  entry: FeeBillEntry
  index: number
  /** A button at the right end of the title. */
  side?: ReactNode
}

/** What a bill says about one expense. */
export const FeeEntryCard = ({entry, index, side}: FeeEntryCardProps) => (
  <InfoCard title={`费用明细${index + 1}`} side={side}>
    <InfoRow label="费用类别：">
      <FeeCategoryText name={entry.feeTypeName} code={entry.feeTypeCode} note={entry.feeTypeNote} />
    </InfoRow>
    <InfoRow label="金额：" tint={color.ok}>
      {feeAmount(entry.amount)}
    </InfoRow>
    <InfoRow label="备注：">{entry.note}</InfoRow>
  </InfoCard>
)
