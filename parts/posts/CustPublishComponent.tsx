import {Image, StyleSheet, Text, View} from 'react-native'
import type {ServicePost} from '@/api/publishInfo'
import {Button} from '@/components/Button'
import {px2dp} from '@/components/metrics'
import {Picture} from '@/components/Picture'
import {Portrait} from '@/components/Portrait'
import {color, font, gap} from '@/components/theme'
import {cut} from '@/core/texts'
import {photosIn} from '../photos/photosIn'
import {auditStamps} from '../status/auditStamps'
import {priceText} from './servicePost'

interface CustPublishComponentProps {
  item: ServicePost
  /** "my" marks the post with how far its audit has come. */
  type?: 'my' | 'all'
  onPress: () => void
}

/** A local service post in a list. */
export function CustPublishComponent({item, type, onPress}: CustPublishComponentProps) {
  const stamp = type === 'my' && auditStamps[item.status]
  return (
    <Button style={styles.card} onPress={onPress}>
      <View style={styles.column}>
        <Text style={styles.title} numberOfLines={2}>
          {shortTitle(item.title)}
        </Text>
        <Text style={[styles.place, stamp && styles.besideStamp]} numberOfLines={1}>
          {item.cityName}·{item.districtName}
        </Text>
        <View style={[styles.writer, stamp && styles.besideStamp]}>
          <Portrait url={item.wechatAvastar} size={25} />
          <Text style={styles.name} numberOfLines={1}>
            {cut(item.nickName, 10)}
          </Text>
        </View>
        <Text style={styles.price} numberOfLines={1}>
          {priceText(item)}
        </Text>
        {stamp && <Image source={stamp} style={styles.stamp} />}
      </View>
      <Picture url={photosIn(item.imgUrl)[0]} isFull style={styles.picture} />
    </Button>
  )
}

/** A title of exactly 20 gets its dots, too. */
const shortTitle = (title: string) => (title.length === 20 ? `${title}...` : cut(title, 20))

const styles = StyleSheet.create({
  card: {
    padding: px2dp(10),
    flexDirection: 'row',
    alignItems: 'center',
    gap: px2dp(10),
    backgroundColor: color.card,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
  },
  column: {flex: 1, minHeight: px2dp(100), justifyContent: 'space-between', gap: gap.xs},
  title: {fontSize: 15, lineHeight: 19, color: color.text},
  besideStamp: {paddingRight: 44},
  place: {fontSize: font.s, lineHeight: 16, color: color.soft},
  writer: {flexDirection: 'row', alignItems: 'center', gap: gap.xs},
  name: {flex: 1, fontSize: font.s, color: color.soft},
  price: {fontSize: font.m, lineHeight: 18, color: color.price},
  // Between the title and the price.
  stamp: {position: 'absolute', right: 0, bottom: 22, width: 40, height: 40},
  picture: {width: px2dp(160), height: px2dp(100), borderRadius: 5},
})
