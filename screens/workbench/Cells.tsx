import {Image, type ImageSourcePropType, StyleSheet, View} from 'react-native'
import {Button} from '@/components/Button'
import {px2dp} from '@/components/metrics'
import {gap} from '@/components/theme'
import {TileLabel} from '@/components/Tiles'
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
        <TileLabel>{cut(name, 6)}</TileLabel>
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
})
