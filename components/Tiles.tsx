import {Image, StyleSheet, Text} from 'react-native'
import {Button} from './Button'
import {Card} from './Card'
import {isNarrow, px2dp} from './metrics'
import {Page} from './Page'
import {storedImage} from './remoteImages'
import {color, font, gap} from './theme'

export interface Tile {
  label: string
  /** The path of its picture in the platform's storage. */
  picture: string
}

interface TilesProps<Each> {
  tiles: readonly Each[]
  onPress: (tile: Each) => void
}

/** A page of pictures that each lead somewhere, four in a row. */
export function Tiles<Each extends Tile>({tiles, onPress}: TilesProps<Each>) {
  return (
    <Page>
      <Card style={styles.tiles}>
        {tiles.map(tile => (
          <Button key={tile.label} style={styles.tile} onPress={() => onPress(tile)}>
            <Image source={storedImage(tile.picture)} style={styles.picture} />
            <TileLabel>{tile.label}</TileLabel>
          </Button>
        ))}
      </Card>
    </Page>
  )
}

/** What stands under a picture of a grid: six characters fit into a line, on a small phone, too. */
export const TileLabel = ({children}: {children: string}) => (
  <Text style={styles.label} numberOfLines={2}>
    {children}
  </Text>
)

const styles = StyleSheet.create({
  tiles: {flexDirection: 'row', flexWrap: 'wrap'},
  tile: {
    width: '25%',
    // Pictures stand in line, however long their labels are.
    minHeight: px2dp(110),
    paddingTop: px2dp(15),
    paddingBottom: gap.s,
    alignItems: 'center',
    gap: px2dp(10),
  },
  picture: {width: px2dp(54), height: px2dp(54)},
  label: {
    textAlign: 'center',
    fontSize: isNarrow ? font.xs : font.s,
    lineHeight: 16,
    color: color.soft,
  },
})
