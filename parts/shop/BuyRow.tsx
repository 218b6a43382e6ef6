import {StyleSheet, Text, View} from 'react-native'
import {Stepper} from '@/components/Stepper'
import {Struck} from '@/components/Struck'
import {color, font, gap} from '@/components/theme'

const most = 999

/** The message when goods are put into a cart without a quantity. */
export const noneChosen = `请输入${most}以内的数量`

interface BuyRowProps {
  price: string
  /** What it costs elsewhere, or without the saving. */
  formerPrice: string | false | undefined
  count: number | undefined
  onCount: (count: number | undefined) => void
  /** Only whole ones are sold. */
  isWhole?: boolean
}

/** What goods cost, and how many of them the customer would like. */
export function BuyRow({price, formerPrice, count, onCount, isWhole}: BuyRowProps) {
  return (
    <View style={styles.row}>
      <Text style={styles.price}>{price}</Text>
      <View style={styles.former}>
        {formerPrice ? <Struck size={font.m}>{formerPrice}</Struck> : null}
      </View>
      <Stepper
        value={count}
        min={isWhole ? 1 : 0.01}
        max={most}
        onChange={onCount}
        isWhole={isWhole}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: gap.m,
    paddingVertical: gap.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.s,
  },
  price: {fontSize: 20, fontWeight: 'bold', color: color.price},
  former: {flex: 1},
})
