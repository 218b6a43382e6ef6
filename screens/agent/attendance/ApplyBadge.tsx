import {ApplyStatus} from '@/api/attendance'
import {Badge, type Tint} from '@/components/Badge'
import {color} from '@/components/theme'
import type {Texts} from '@/core/codes'

const tints: Readonly<Record<number, Tint | undefined>> = {
  [ApplyStatus.inAudit]: color.warn,
  [ApplyStatus.approved]: color.ok,
  [ApplyStatus.rejected]: color.price,
}

interface ApplyBadgeProps {
  status: number
  /** Leave and forgotten signs word it in different ways. */
  texts: Texts
}

/** How an application stands. */
export const ApplyBadge = ({status, texts}: ApplyBadgeProps) => (
  <Badge text={texts[status]} tint={tints[status]} />
)
