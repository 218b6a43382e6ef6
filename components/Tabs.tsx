import {useRef} from 'react'
import {type LayoutRectangle, ScrollView, StyleSheet, Text, View} from 'react-native'
import {Button} from './Button'
import type {Choice} from './choice'
import {screenW} from './metrics'
import {color, font} from './theme'

interface TabsProps<Value> {
  options: readonly Choice<Value>[]
  value: Value
  /** Hears the active tab, too: pressing it again loads its list anew. */
  onPress: (value: Value) => void
}

/** A row of titles over a screen's content; it scrolls when they don't all fit. */
export function Tabs<Value>({options, value, onPress}: TabsProps<Value>) {
  const row = useRef<ScrollView>(null)
  const places = useRef<LayoutRectangle[]>([])
  /** A tab that is pressed as it appears has no place yet. */
  const center = (place: LayoutRectangle | undefined) =>
    place && row.current?.scrollTo({x: place.x + place.width / 2 - screenW / 2})
  return (
    <View style={styles.bar} role="tablist">
      <ScrollView
        ref={row}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {options.map((option, index) => {
          const isActive = option.value === value
          return (
            <Button
              key={option.label}
              role="tab"
              aria-selected={isActive}
              style={styles.tab}
              onLayout={({nativeEvent: {layout}}) => {
                places.current[index] = layout
                if (isActive) center(layout)
              }}
              onPress={() => {
                center(places.current[index])
                onPress(option.value)
              }}
            >
              <Text style={[styles.text, isActive && styles.activeText]}>{option.label}</Text>
              <View style={[styles.line, isActive && styles.activeLine]} />
            </Button>
          )
        })}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {height: 44, backgroundColor: color.card},
  row: {flexGrow: 1},
  // Six titles of three characters fit side by side on a small phone.
  tab: {flexGrow: 1, paddingHorizontal: 6, alignItems: 'center', justifyContent: 'center'},
  text: {fontSize: font.m, color: color.soft},
  activeText: {color: color.brand, fontWeight: 'bold'},
  line: {position: 'absolute', bottom: 4, width: 24, height: 3, borderRadius: 2},
  activeLine: {backgroundColor: color.brand},
})
