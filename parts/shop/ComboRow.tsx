import {StyleSheet, Text, View} from 'react-native'
import type {Combo} from '@/api/combo'
import {Button} from '@/components/Button'
import {px2dp} from '@/components/metrics'
import {PictureStrip} from '@/components/PictureStrip'
import {Struck} from '@/components/Struck'
import {color, font, gap, radius} from '@/components/theme'
import {money} from '@/core/money'

/** A banquet combo in a list. Its pictures only scroll; a tap anywhere else opens it. */
export function ComboRow({combo, onPress}: {combo: Combo; onPress: () => void}) {
  const {comboName, comboDesc, price, originPrice, items} = combo
  return (
    <View style={styles.row}>
      <Button style={styles.head} onPress={onPress}>
        <Text style={styles.name}>{comboName}</Text>
        <Text style={styles.description}>{comboDesc}</Text>
      </Button>
      <PictureStrip isFull urls={items.map(item => item.imgUrl)} />
      <Button style={styles.foot} onPress={onPress}>
        <Text style={styles.price}>{money(price, {decimals: null})}</Text>
        <Struck>{money(originPrice, {decimals: null})}</Struck>
        <Text style={styles.saving}>优惠{money(originPrice - price, {sign: ''})}元</Text>
        <View style={styles.badge}>
          <Text style={styles.badgeText}>查看详情</Text>
        </View>
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: px2dp(10),
    backgroundColor: color.card,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
  },
  head: {paddingVertical: gap.s, gap: 2},
  name: {fontSize: font.m, lineHeight: 20, fontWeight: 'bold', color: color.text},
  description: {fontSize: font.s, lineHeight: 18, color: color.faint},
  foot: {paddingVertical: gap.m, flexDirection: 'row', alignItems: 'center', gap: gap.s},
  price: {fontSize: font.l, fontWeight: 'bold', color: color.price},
  saving: {flex: 1, fontSize: font.s, color: color.link},
  badge: {
    paddingHorizontal: gap.m,
    paddingVertical: gap.xs,
    borderRadius: radius.round,
    backgroundColor: color.brand,
  },
  badgeText: {fontSize: font.s, lineHeight: 16, color: '#fff'},
})
