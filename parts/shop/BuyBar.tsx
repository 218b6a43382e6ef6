import {StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {Icon, type IconName} from '@/components/Icon'
import {bottomInset, px2dp} from '@/components/metrics'
import {color, font} from '@/components/theme'

interface Way {
  icon: IconName
  text: string
  onPress: () => void
}

interface BuyBarProps {
  /** Where one can go from the goods. */
  ways: Way[]
  /** What the wide button says, which puts the goods into the cart. */
  text: string
  tint?: string
  onPress: () => void
}

/** The foot of a `GoodsPage`. */
export const BuyBar = ({ways, text, tint = color.brand, onPress}: BuyBarProps) => (
  <View style={styles.bar}>
    {ways.map(way => (
      <Button key={way.text} style={styles.way} onPress={way.onPress} aria-label={way.text}>
        <Icon name={way.icon} size={20} color={color.brand} />
        <Text style={styles.wayText}>{way.text}</Text>
      </Button>
    ))}
    <Button style={[styles.add, {backgroundColor: tint}]} onPress={onPress}>
      <Text style={styles.addText}>{text}</Text>
    </Button>
  </View>
)

const styles = StyleSheet.create({
  bar: {
    paddingBottom: bottomInset,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
    backgroundColor: color.card,
  },
  way: {flex: 1, height: 44, alignItems: 'center', justifyContent: 'center'},
  wayText: {fontSize: font.xs, lineHeight: 14, color: color.brand},
  add: {width: px2dp(200), height: 44, alignItems: 'center', justifyContent: 'center'},
  addText: {fontSize: font.l, fontWeight: 'bold', color: '#fff'},
})
