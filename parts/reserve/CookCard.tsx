import type {FeastReserveOrder} from '@/api/reserveOrders'
import {InfoCard} from '@/components/InfoCard'
import {OutlineButton} from '@/components/OutlineButton'
import {color} from '@/components/theme'
import {CookRows} from '../people/CookRows'
import {PhoneSetting} from './PhoneSetting'

interface CookCardProps {
  order: Partial<
    Pick<FeastReserveOrder, 'cookerId' | 'cookerCellphone' | 'cookInfo' | 'cookerApply'>
  >
  /** Stands there while no number does. */
  hint?: string
  /** Asks for another number, where that may be done. */
  onAsk?: () => void
  /** Registers whoever answers to the number and is no chef yet. */
  onApply?: () => void
  onPicture: (url: string) => void
}

/** Who cooks at the banquet. */
export function CookCard({order, hint, onAsk, onApply, onPicture}: CookCardProps) {
  const {cookerId, cookerCellphone, cookInfo, cookerApply} = order
  const isOpen = onAsk && !hint && !cookerCellphone && !cookInfo && !cookerApply
  return (
    <InfoCard
      title="厨师信息"
      side={
        onApply && cookerCellphone && !cookerId ? (
          <OutlineButton text="申请厨师" tint={color.brand} onPress={onApply} />
        ) : null
      }
    >
      <PhoneSetting
        cellphone={cookerCellphone}
        isKnown={Boolean(cookerId)}
        hint={isOpen ? '暂无厨师信息' : hint}
        onAsk={onAsk}
      />
      {!isOpen && <CookRows order={order} onPicture={onPicture} />}
    </InfoCard>
  )
}
