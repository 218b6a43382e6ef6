import {useEffect, useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import {Button} from './Button'
import {color, font, gap, radius} from './theme'
import {useAction} from './useAction'

interface CodeButtonProps {
  /** What the button says while it can be pressed. */
  text: string
  disabled?: boolean
  /** Asks the server for an SMS; true when one is on its way. A refusal may be thrown. */
  onPress: () => Promise<boolean>
}

const wait = 60

/** Requests an SMS code and then counts a minute down before it can be pressed again. */
export function CodeButton({text, disabled, onPress}: CodeButtonProps) {
  const [seconds, setSeconds] = useState(0)
  const isCounting = seconds > 0

  useEffect(() => {
    if (!isCounting) return
    const timer = setInterval(() => setSeconds(left => left - 1), 1000)
    return () => clearInterval(timer)
  }, [isCounting])

  const press = useAction(
    async () => {
      if (await onPress()) setSeconds(wait)
    },
    {loading: false},
  )
  const isOff = disabled || isCounting
  return (
    <Button
      style={[styles.button, isOff && styles.offButton]}
      disabled={isOff}
      hitSlop={6}
      onPress={() => void press()}
    >
      <Text style={[styles.text, isOff && styles.off]}>
        {isCounting ? `${seconds}S后重新获取` : text}
      </Text>
    </Button>
  )
}

const styles = StyleSheet.create({
  button: {
    // Wide enough for the countdown, so that nothing beside it moves.
    minWidth: 108,
    height: 32,
    paddingHorizontal: gap.s,
    borderWidth: 1,
    borderColor: color.brand,
    borderRadius: radius.s,
    alignItems: 'center',
    justifyContent: 'center',
  },
  offButton: {borderColor: color.hint},
  text: {fontSize: font.s, color: color.brand},
  off: {color: color.hint},
})
