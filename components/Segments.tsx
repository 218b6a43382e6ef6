import {StyleSheet, Text, View} from 'react-native'
import {Button} from './Button'
import type {Choice} from './choice'
import {isNarrow} from './metrics'
import {color, font, radius} from './theme'

interface SegmentsProps<Value> {
  options: readonly Choice<Value>[]
  value: Value
  onChange: (value: Value) => void
}

/** A few alternatives side by side in one frame. */
export function Segments<Value>({options, value, onChange}: SegmentsProps<Value>) {
  return (
    <View style={styles.frame} role="tablist">
      {options.map((option, index) => {
        const isSelected = option.value === value
        return (
          <Button
            key={option.label}
            role="tab"
            aria-selected={isSelected}
            style={[styles.segment, index > 0 && styles.further, isSelected && styles.selected]}
            onPress={() => isSelected || onChange(option.value)}
          >
            <Text style={[styles.text, isSelected && styles.selectedText]} numberOfLines={1}>
              {option.label}
            </Text>
          </Button>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {
    height: 40,
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: color.brand,
    borderRadius: radius.s,
    backgroundColor: color.card,
    overflow: 'hidden',
  },
  segment: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  further: {borderLeftWidth: 1, borderLeftColor: color.brand},
  selected: {backgroundColor: color.brand},
  text: {fontSize: isNarrow ? font.s : font.m, color: color.brand},
  selectedText: {color: '#fff'},
})
