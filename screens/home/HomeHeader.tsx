import {Animated, ScrollView, StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {px2dp, topInset} from '@/components/metrics'
import {color, font, gap, radius} from '@/components/theme'
import {isAndroid} from '@/core/platform'
import {cut} from '@/core/texts'
import {useModel} from '@/models/store'

interface HeaderProps {
  /** How far the feed has been scrolled. */
  scrollY: Animated.Value
  onPlace: () => void
  onSearch: () => void
}

interface HomeHeaderProps extends HeaderProps {
  onKeyword: (keyword: string) => void
  /** Missing where nothing can be shared. */
  onShare?: () => void
}

// Scroll offsets. The search box reaches the top and stays there, the hot words are gone, and the
// fixed header takes over.
const boxHeld = px2dp(isAndroid ? 43 : 48)
const wordsGone = px2dp(58)
const fixed = px2dp(76)

// Where the search box lies in the two headers, below the phone's status bar.
const boxTop = px2dp(53)
const fixedBoxTop = px2dp(40)

/** At first the fixed header is so far up that its search box covers the held one. */
const rise = fixedBoxTop - (boxTop - boxHeld)

const follow = (scrollY: Animated.Value, inputRange: number[], outputRange: number[]) =>
  scrollY.interpolate({inputRange, outputRange, extrapolate: 'clamp'})

/** The head of the feed; it scrolls with it. */
export function HomeHeader({scrollY, onPlace, onSearch, onKeyword, onShare}: HomeHeaderProps) {
  const keywords = useModel('home', home => home.keywords)
  const shift = follow(scrollY, [boxHeld, fixed], [0, fixed - boxHeld])
  return (
    <View style={styles.header}>
      <Animated.View style={[styles.place, {opacity: follow(scrollY, [0, boxHeld], [1, 0])}]}>
        <PlaceButton onPress={onPlace} />
        {onShare && (
          <Button onPress={onShare} aria-label="分享" hitSlop={11}>
            <Icon name="ios-share-alt" size={24} color="#fff" />
          </Button>
        )}
      </Animated.View>
      <Animated.View
        style={[styles.words, {opacity: follow(scrollY, [boxHeld, wordsGone], [1, 0])}]}
      >
        <ScrollView
          horizontal
          nestedScrollEnabled
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.wordLine}
        >
          {keywords.map(({keyword}) => (
            <Button
              key={keyword}
              style={styles.word}
              onPress={() => onKeyword(keyword)}
              hitSlop={{top: 7, bottom: 7}}
            >
              <Text style={styles.wordText}>{keyword}</Text>
            </Button>
          ))}
        </ScrollView>
      </Animated.View>
      <Animated.View style={[styles.box, {transform: [{translateY: shift}]}]}>
        <SearchButton onPress={onSearch} />
      </Animated.View>
    </View>
  )
}

/** Stands over the feed once its own header has scrolled away. */
export function FixedHeader({scrollY, onPlace, onSearch}: HeaderProps) {
  const shift = follow(scrollY, [boxHeld, fixed, fixed + rise], [-9999, -rise, 0])
  const opacity = follow(scrollY, [fixed, fixed + rise], [0, 1])
  return (
    <Animated.View style={[styles.fixedHeader, {transform: [{translateY: shift}]}]}>
      <Animated.View style={[styles.fixedPlace, {opacity}]}>
        <PlaceButton onPress={onPlace} />
      </Animated.View>
      <View style={styles.fixedBox}>
        <SearchButton onPress={onSearch} />
      </View>
    </Animated.View>
  )
}

function PlaceButton({onPress}: {onPress: () => void}) {
  const place = useModel('addr', addr => addr.locationStr)
  return (
    <Button style={styles.placeButton} onPress={onPress} hitSlop={6}>
      <Icon name="ios-pin" size={20} color="#fff" />
      <Text style={styles.placeName} numberOfLines={1}>
        {cut(place, 17)}
      </Text>
      <Icon name="md-arrow-dropdown" size={20} color="#fff" />
    </Button>
  )
}

const SearchButton = ({onPress}: {onPress: () => void}) => (
  <Button style={styles.search} onPress={onPress} hitSlop={6}>
    <Icon name="ios-search" size={18} color={color.faint} />
    <Text style={styles.searchText}>输入商品名称</Text>
  </Button>
)

const rowHeight = px2dp(28)

const row = {flexDirection: 'row', alignItems: 'center', height: rowHeight} as const
const layer = {position: 'absolute', left: px2dp(15), right: px2dp(15)} as const

const styles = StyleSheet.create({
  header: {height: px2dp(120) + topInset, backgroundColor: color.brand},
  place: {...layer, ...row, top: px2dp(10) + topInset, justifyContent: 'space-between'},
  words: {...layer, top: px2dp(81) + topInset, bottom: 0},
  box: {...layer, top: boxTop + topInset},
  fixedHeader: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: px2dp(74) + topInset,
    backgroundColor: color.brand,
  },
  fixedPlace: {...layer, ...row, top: px2dp(isAndroid ? 10 : 5) + topInset},
  fixedBox: {...layer, top: fixedBoxTop + topInset},

  placeButton: {...row, flexShrink: 1, gap: gap.xs},
  placeName: {flexShrink: 1, fontSize: font.l, fontWeight: 'bold', color: '#fff'},
  search: {
    ...row,
    paddingHorizontal: gap.m,
    gap: gap.s,
    borderRadius: radius.round,
    backgroundColor: '#fff',
    overflow: 'hidden',
  },
  searchText: {fontSize: font.s, color: color.faint},
  wordLine: {alignItems: 'center'},
  word: {paddingRight: gap.l, paddingVertical: gap.xs},
  wordText: {fontSize: font.s, color: '#fff'},
})
