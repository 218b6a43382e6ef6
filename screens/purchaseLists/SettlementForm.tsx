import type {ComponentProps, ReactNode} from 'react'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {PhoneDialog} from '@/parts/people/PhoneDialog'
import {GoodsCard, SumCard} from './GoodsCard'
import type {Settlement} from './useSettlement'

interface SettlementFormProps extends Pick<ComponentProps<typeof GoodsCard>, 'profitText'> {
  settlement: Settlement
  isPlatinum?: boolean
  /** Who gets the goods, and who cooks them. */
  children: ReactNode
}

/** The last look at gathered goods before they become an order. */
export function SettlementForm(props: SettlementFormProps) {
  const {settlement, isPlatinum, profitText, children} = props
  const {goods, person, askPhone, lookUp, askToSubmit} = settlement
  return (
    <Screen title="提交审核" retry={goods.retry}>
      {goods.data && (
        <KeyboardScroll>
          {children}
          <GoodsCard lines={goods.data.lines} profitText={profitText} />
          <SumCard sum={goods.data.sum} isPlatinum={isPlatinum} />
          <MainButton text="提交审核" onPress={() => void askToSubmit()} />
        </KeyboardScroll>
      )}
      <PhoneDialog
        person={person}
        onClose={() => askPhone(undefined)}
        onDone={cellphone => lookUp(cellphone)}
      />
    </Screen>
  )
}
