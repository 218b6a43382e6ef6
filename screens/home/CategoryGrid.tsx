import {Image, StyleSheet, Text, View} from 'react-native'
import type {HomeCategory} from '@/api/home'
import {Button} from '@/components/Button'
import {Carousel} from '@/components/Carousel'
import {screenW} from '@/components/metrics'
import {thumbnail} from '@/components/remoteImages'
import {color, font} from '@/components/theme'

interface CategoryGridProps {
  categories: HomeCategory[]
  onPress: (category: HomeCategory) => void
}

const pageSize = 10

/** The banquet categories in two rows of five; further ones are a swipe away. */
export function CategoryGrid({categories, onPress}: CategoryGridProps) {
  const pages = Array.from({length: Math.ceil(categories.length / pageSize)}, (_, page) =>
    categories.slice(page * pageSize, (page + 1) * pageSize),
  )
  return (
    <Carousel style={pages.length > 1 ? styles.grid : styles.onePage}>
      {pages.map(page => (
        <View key={page[0].id} style={styles.page}>
          {page.map(category => (
            <Button key={category.id} style={styles.cell} onPress={() => onPress(category)}>
              <Image source={thumbnail(category.url)} style={styles.picture} />
              <Text style={styles.name} numberOfLines={1}>
                {category.name}
              </Text>
            </Button>
          ))}
        </View>
      ))}
    </Carousel>
  )
}

// Five whole fifths can come out wider than the window, by a rounding, and the last would wrap.
const width = screenW / 5 - 0.01
const height = width * 0.6 + 20

const styles = StyleSheet.create({
  // Below several pages stand their dots.
  grid: {height: height * 2.4},
  onePage: {height: height * 2 + 12},
  page: {paddingTop: 6, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start'},
  cell: {width, height, alignItems: 'center', justifyContent: 'center'},
  picture: {width: width / 2, height: width / 2},
  name: {paddingHorizontal: 2, fontSize: font.s, lineHeight: 17, color: color.soft},
})
