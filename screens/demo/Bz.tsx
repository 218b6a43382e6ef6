import {Image, StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {Card} from '@/components/Card'
import {Icon} from '@/components/Icon'
import {px2dp} from '@/components/metrics'
import {Struck} from '@/components/Struck'
import {color, font, gap, radius} from '@/components/theme'
import type {FlashSale} from './flashSaleMockData'

/** One flash sale. The signs beside its count are part of the picture: they do nothing. */
export function Bz({sale, onPress}: {sale: FlashSale; onPress: () => void}) {
  return (
    <Card style={styles.card} onPress={onPress} holdsButtons>
      <Image source={sale.gimg} style={styles.picture} />
      <View style={styles.facts}>
        <Text style={styles.name} numberOfLines={1}>
          {sale.name}
        </Text>
        <Text style={styles.fact}>销售单位：{sale.unit}</Text>
        <Text style={styles.period}>预售时间 {sale.starttime}</Text>
        <Text style={styles.period}>结束时间 {sale.endtime}</Text>
        <View style={styles.line}>
          <Text style={styles.limit}>限购{sale.limitbuy}份</Text>
          <View style={styles.count}>
            <Button onPress={() => {}} aria-label="减少" hitSlop={8}>
              <Icon name="ios-remove-circle-outline" size={22} color={color.brand} />
            </Button>
            <Text style={styles.fact}>1</Text>
            <Button onPress={() => {}} aria-label="增加" hitSlop={8}>
              <Icon name="ios-add-circle" size={22} color={color.brand} />
            </Button>
          </View>
        </View>
        <View style={styles.line}>
          <Text style={styles.price}>
            ￥{sale.speprice} <Struck>￥{sale.originalprice}</Struck>
          </Text>
          <Text style={styles.fact}>限量{sale.limitnum}份</Text>
        </View>
      </View>
    </Card>
  )
}

const styles = StyleSheet.create({
  card: {padding: gap.m, flexDirection: 'row', gap: gap.m},
  picture: {width: px2dp(100), height: px2dp(100), borderRadius: radius.s},
  facts: {flex: 1, gap: 3},
  name: {fontSize: font.m, fontWeight: 'bold', color: color.text},
  fact: {fontSize: font.s, color: color.soft},
  period: {fontSize: font.s, color: color.warn},
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  limit: {
    paddingHorizontal: gap.xs,
    borderWidth: 1,
    borderColor: color.brand,
    borderRadius: radius.s,
    fontSize: font.xs,
    lineHeight: 16,
    color: color.brand,
  },
  count: {flexDirection: 'row', alignItems: 'center', gap: gap.s},
  price: {fontSize: font.l, fontWeight: 'bold', color: color.price},
})
