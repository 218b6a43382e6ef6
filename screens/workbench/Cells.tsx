import {Image, type ImageSourcePropType, StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {px2dp} from '@/components/metrics'
import {color, font, gap} from '@/components/theme'
import {cut} from '@/core/texts'

export interface Cell {
  name: string
  picture: ImageSourcePropType
  onPress: () => void
}

/** Functions as small pictures, four in a row. */
export const Cells = ({cells}: {cells: Cell[]}) => (
  <View style={styles.cells}>
    {cells.map(({name, picture, onPress}) => (
      <Button key={name} style={styles.cell} onPress={onPress} aria-label={name}>
        <Image source={picture} style={styles.picture} />
        <Text style={styles.name} numberOfLines={2}>
          {cut(name, 6)}
        </Text>
      </Button>
    ))}
  </View>
)

const styles = StyleSheet.create({
  cells: {marginTop: gap.s, flexDirection: 'row', flexWrap: 'wrap'},
  cell: {
    width: '25%',
    minHeight: px2dp(100),
    paddingTop: px2dp(14),
    alignItems: 'center',
    gap: gap.s,
  },
  picture: {width: px2dp(48), height: px2dp(48)},
  name: {textAlign: 'center', fontSize: font.s, lineHeight: 16, color: color.soft},
})
