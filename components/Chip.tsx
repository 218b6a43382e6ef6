import {StyleSheet, Text} from 'react-native'
import {Button} from './Button'
import {color, font, gap, radius} from './theme'

interface ChipProps {
  text: string
  onPress: () => void
  /** Set where chips stand for a choice: whether it is this one. */
  isChosen?: boolean
}

/** A short word to press, one of many in a row. */
export function Chip({text, onPress, isChosen}: ChipProps) {
  return (
    <Button
      style={[styles.chip, isChosen && styles.chosen]}
      onPress={onPress}
      hitSlop={6}
      aria-selected={isChosen}
    >
      <Text style={[styles.text, isChosen && styles.chosenText]} numberOfLines={1}>
        {text}
      </Text>
    </Button>
  )
}

const styles = StyleSheet.create({
  chip: {
    minHeight: 32,
    maxWidth: '100%',
    paddingHorizontal: gap.m,
    borderWidth: 1,
    borderColor: color.page,
    borderRadius: radius.round,
    backgroundColor: color.page,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  chosen: {borderColor: color.link, backgroundColor: color.card},
  text: {fontSize: font.m, color: color.text},
  chosenText: {color: color.link},
})
