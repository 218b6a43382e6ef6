import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Card} from '@/components/Card'
import {CheckBox} from '@/components/CheckBox'
import {color, font, gap} from '@/components/theme'
import {GoodsPicture} from '../goods/GoodsLine'

interface CartRowProps {
  name: string | null | undefined
  imgUrl: string | null | undefined
  price: string
  /** What the price is for. */
  unitName: string
  isTicked: boolean
  onTick: () => void
  /** The quantity. */
  control: ReactNode
  /** What else the line says, below. */
  children?: ReactNode
}

/** A line of a cart with its tick. */
export function CartRow(props: CartRowProps) {
  const {name, imgUrl, price, unitName, isTicked, onTick, control, children} = props
  return (
    <Card>
      <View style={styles.line}>
        <CheckBox checked={isTicked} onChange={onTick} label={name ?? undefined} />
        <GoodsPicture url={imgUrl} />
        <View style={styles.text}>
          <View>
            <Text style={styles.name} numberOfLines={2}>
              {name}
            </Text>
            {unitName ? <Text style={styles.unit}>单位 {unitName}</Text> : null}
          </View>
          <View style={styles.foot}>
            <Text style={styles.price}>{price}</Text>
            <View style={styles.control}>{control}</View>
          </View>
        </View>
      </View>
      {children}
    </Card>
  )
}

const styles = StyleSheet.create({
  line: {padding: gap.m, flexDirection: 'row', alignItems: 'center', gap: gap.m},
  text: {flex: 1, alignSelf: 'stretch', justifyContent: 'space-between', gap: gap.s},
  name: {fontSize: font.m, lineHeight: 20, fontWeight: 'bold', color: color.text},
  unit: {fontSize: font.s, lineHeight: 18, color: color.soft},
  // Beside a long price there is no room left for the quantity.
  foot: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: gap.s},
  control: {marginLeft: 'auto'},
  price: {fontSize: font.l, fontWeight: 'bold', color: color.price},
})
