import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import Swipeable from 'react-native-gesture-handler/Swipeable'
import {Button} from './Button'
import {color, font, gap, radius} from './theme'

interface SwipeRowProps {
  /** Buttons that a swipe to the left uncovers; pressing one closes the row again. */
  actions: {text: string; tint: string; onPress: () => void}[]
  /** A card. In a list it needs the record's id as its key. */
  children: ReactNode
}

/** A card of a list with more to do behind it. */
export const SwipeRow = ({actions, children}: SwipeRowProps) => (
  <Swipeable
    overshootRight={false}
    renderRightActions={(_progress, _drag, row) => (
      <View style={styles.actions}>
        {actions.map(({text, tint, onPress}) => (
          <Button
            key={text}
            style={[styles.action, {backgroundColor: tint}]}
            onPress={() => {
              row.close()
              onPress()
            }}
          >
            <Text style={styles.text}>{text}</Text>
          </Button>
        ))}
      </View>
    )}
  >
    {children}
  </Swipeable>
)

const styles = StyleSheet.create({
  actions: {
    marginTop: gap.m,
    marginRight: gap.m,
    borderRadius: radius.m,
    flexDirection: 'row',
    overflow: 'hidden',
  },
  action: {width: 80, alignItems: 'center', justifyContent: 'center'},
  text: {fontSize: font.m, color: color.card},
})
