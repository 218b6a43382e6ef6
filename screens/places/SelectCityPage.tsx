import {useCallback, useRef, useState} from 'react'
import {FlatList, StyleSheet, Text, View, type ViewToken} from 'react-native'
import {Button} from '@/components/Button'
import {Chip} from '@/components/Chip'
import {bottomInset, screenH, topbarHeight} from '@/components/metrics'
import {Screen} from '@/components/Screen'
import {color, font, gap, radius} from '@/components/theme'
import type {ScreenProps} from '../routes'
import cityTable from './cityTable.json'

type Group = (typeof cityTable.data)[number]

const between = 6

/** The cities, those around the platform's home first, the others by their initial. */
export default function SelectCityPage({navigation, route}: ScreenProps<'SelectCityPage'>) {
  const list = useRef<FlatList<Group>>(null)
  const [currentLetter, setCurrentLetter] = useState('A')

  const scrollTo = (index: number) =>
    list.current?.scrollToIndex({index, viewOffset: index && -between})

  const handleViewableItemsChanged = useCallback(
    ({viewableItems: [first]}: {viewableItems: ViewToken<Group>[]}) => {
      if (first) setCurrentLetter(first.item.key)
    },
    [],
  )

  const onSelectCity = (city: string) => {
    route.params.setCityName?.(city)
    navigation.goBack()
  }

  return (
    <Screen title="选择城市">
      <View style={styles.panel}>
        <FlatList
          ref={list}
          data={cityTable.data}
          initialNumToRender={4}
          renderItem={({item: {key, cities}, index}) => (
            <View style={[styles.card, index === cityTable.data.length - 1 && styles.last]}>
              <Text style={styles.title}>{key === '热' ? '热门城市' : key}</Text>
              <View style={styles.chips}>
                {cities.map(({key: code, city}) => (
                  <Chip key={code} text={city} onPress={() => onSelectCity(city)} />
                ))}
              </View>
            </View>
          )}
          onViewableItemsChanged={handleViewableItemsChanged}
          // A group that has not been laid out yet can't be reached: its turn comes soon.
          onScrollToIndexFailed={({index}) => setTimeout(() => scrollTo(index), 500)}
        />
        <View style={styles.index}>
          {cityTable.data.map(({key}, index) => (
            <Button key={key} style={styles.entry} onPress={() => scrollTo(index)}>
              <Text style={[styles.letter, key === currentLetter && styles.current]}>{key}</Text>
            </Button>
          ))}
        </View>
      </View>
    </Screen>
  )
}

const styles = StyleSheet.create({
  panel: {flex: 1, flexDirection: 'row'},
  card: {
    marginTop: between,
    marginLeft: gap.m,
    padding: gap.m,
    borderRadius: radius.m,
    backgroundColor: color.card,
  },
  // So that the last group, too, can be scrolled to the top.
  last: {minHeight: screenH - topbarHeight},
  title: {marginBottom: gap.m, fontSize: font.l, fontWeight: 'bold', color: color.text},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: gap.s},
  index: {width: 32, paddingBottom: bottomInset},
  entry: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  letter: {fontSize: font.s, color: color.soft},
  current: {fontWeight: 'bold', color: '#fd7700'},
})
