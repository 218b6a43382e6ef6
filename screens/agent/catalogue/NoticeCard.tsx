import type {ReactNode} from 'react'
import type {AgentNotice} from '@/api/notices'
import {InfoCard, InfoRow} from '@/components/InfoCard'

interface NoticeCardProps {
  notice: AgentNotice
  /** Rows with more of it. */
  children: ReactNode
}

/** A notice as a whole. */
export const NoticeCard = ({notice: {title, content}, children}: NoticeCardProps) => (
  <InfoCard>
    <InfoRow label="标题：">{title}</InfoRow>
    <InfoRow label="内容：">{content}</InfoRow>
    {children}
  </InfoCard>
)
