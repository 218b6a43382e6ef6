import {Children, type ReactNode} from 'react'
import {Image, StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {px2dp} from '@/components/metrics'
import {Picture} from '@/components/Picture'
import {remoteImage} from '@/components/remoteImages'
import {color, font, gap, radius} from '@/components/theme'

interface ProductRowProps {
  product: {
    name: string
    imgUrl: string
    specification: string
    /** Who makes it, on the picture. */
    supplierShortName?: string | null
    /** "Y" for a recommended product. */
    recommend?: string
  }
  /** A short word for buyers. */
  label?: string | null
  onPicture?: () => void
  /** What pressing its name and prices leads to, if anything. */
  onText?: () => void
  onAdd: () => void
  /** Its prices, a line each. Where a line has no room, the texts of a fragment move down whole. */
  children: ReactNode
}

const side = px2dp(92)

/** A product as catalogues offer it. */
export function ProductRow(props: ProductRowProps) {
  const {product, label, onPicture, onText, onAdd, children} = props
  const {name, imgUrl, specification, supplierShortName} = product
  const isRecommended = product.recommend === 'Y'
  return (
    <View style={styles.row}>
      <Button style={styles.frame} onPress={onPicture} disabled={!onPicture} aria-label={name}>
        <Picture url={imgUrl} style={styles.picture} />
        {supplierShortName ? (
          <Text style={styles.supplier} numberOfLines={1}>
            {supplierShortName}
            <Text style={styles.provides}>提供</Text>
          </Text>
        ) : null}
      </Button>
      <Button style={styles.text} onPress={onText} disabled={!onText}>
        <Text style={[styles.name, isRecommended && styles.besideBadge]} numberOfLines={2}>
          {name}
        </Text>
        <View style={styles.about}>
          <Text style={styles.specification} numberOfLines={1}>
            规格 {specification}
          </Text>
          {label ? <Text style={styles.label}>{label}</Text> : null}
        </View>
        {Children.toArray(children).map((price, index, {length}) => (
          <View key={index} style={styles.price}>
            {price}
            {index === length - 1 && <View style={styles.buttonRoom} />}
          </View>
        ))}
      </Button>
      {isRecommended && <Image source={badge} style={styles.badge} />}
      <View style={styles.corner}>
        <Button onPress={onAdd} aria-label={`添加${name}`} hitSlop={10}>
          <Icon name="ios-add-circle" size={28} color={color.brand} />
        </Button>
      </View>
    </View>
  )
}

const badge = remoteImage('recommend.png')

const styles = StyleSheet.create({
  row: {
    minHeight: side + 2 * gap.m,
    padding: gap.m,
    paddingRight: gap.s,
    flexDirection: 'row',
    gap: gap.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.line,
    backgroundColor: color.card,
  },
  frame: {
    width: side,
    height: side,
    borderRadius: radius.s,
    overflow: 'hidden',
  },
  picture: {width: side, height: side},
  supplier: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: 'rgba(7,160,80,0.85)',
    textAlign: 'center',
    fontSize: font.xs,
    lineHeight: 18,
    color: '#fff',
  },
  provides: {fontSize: 9},
  text: {flex: 1},
  name: {fontSize: font.m, lineHeight: 20, fontWeight: 'bold', color: color.text},
  besideBadge: {marginRight: 28},
  about: {flexDirection: 'row', alignItems: 'center', gap: gap.xs},
  specification: {flexShrink: 1, fontSize: font.s, lineHeight: 18, color: color.faint},
  price: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline'},
  // Where the last price leaves no room beside it, the row grows: the button goes below it.
  buttonRoom: {alignSelf: 'flex-end', width: 32, height: 22},
  badge: {position: 'absolute', top: 0, right: gap.s, width: 24, height: 24},
  corner: {position: 'absolute', right: gap.m, bottom: gap.s},
  label: {
    paddingHorizontal: gap.xs,
    borderWidth: 1,
    borderColor: color.ok,
    borderRadius: radius.s,
    fontSize: font.xs,
    lineHeight: 16,
    color: color.ok,
  },
})
