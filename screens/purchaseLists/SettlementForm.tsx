import type {ComponentProps, ReactNode} from 'react'
import {StyleSheet, Text} from 'react-native'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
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
  const {goods, gone, person, askPhone, find, change, submit} = settlement
  return (
    <Screen title="提交审核" retry={goods.retry}>
      {goods.data && (
        <KeyboardScroll>
          {children}
          <GoodsCard lines={goods.data.lines} profitText={profitText} />
          <SumCard sum={goods.data.sum} isPlatinum={isPlatinum} />
          {gone.length > 0 && (
            <Text style={styles.gone}>
              清单中已没有：{gone.map(({name}) => name).join('、')}，请核对后重新提交
            </Text>
          )}
          <MainButton text="提交审核" onPress={() => void submit()} />
        </KeyboardScroll>
      )}
      <PhoneDialog
        person={person}
        onClose={() => askPhone(undefined)}
        find={find}
        onFound={change}
      />
    </Screen>
  )
}

const styles = StyleSheet.create({
  gone: {
    marginHorizontal: gap.l,
    marginTop: gap.m,
    fontSize: font.m,
    lineHeight: 20,
    color: color.warn,
  },
})
