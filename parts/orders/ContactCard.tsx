import {InfoCard, InfoRow, PhoneRow} from '@/components/InfoCard'

interface ContactCardProps {
  /** What it is to the order: its service centre, its store, its chef. */
  title: string
  nameLabel: string
  name: string | null | undefined
  /** Left out where the order knows none. */
  addr?: string | null
  number: string | null | undefined
}

/** Somebody who serves an order, with a number to dial. */
export const ContactCard = ({title, nameLabel, name, addr, number}: ContactCardProps) => (
  <InfoCard title={title}>
    <InfoRow label={nameLabel}>{name}</InfoRow>
    {addr !== undefined && <InfoRow label="地址：">{addr}</InfoRow>}
    <PhoneRow label="电话：" number={number} />
  </InfoCard>
)
