import {BottomTabBarHeightContext} from '@react-navigation/bottom-tabs'
import {type ReactNode, useContext, useEffect, useState} from 'react'
import {
  Animated,
  DeviceEventEmitter,
  Keyboard,
  KeyboardAvoidingView,
  Pressable,
  StyleSheet,
  Text,
  TextInput,
  View,
} from 'react-native'
import {isAndroid} from '@/core/platform'
import {Button} from './Button'
import {Icon} from './Icon'
import {bottomInset} from './metrics'
import {Over} from './Over'
import {color, font, gap, radius} from './theme'
import {useWindow} from './useWindow'

export interface DialogProps {
  visible: boolean
  /**
   * Closes it: by a tap outside, by Back, and by a cross where no button of `actions` says
   * "cancel". Without it only `actions` lead out; Back takes the first.
   */
  onClose?: () => void
  title?: string
  /** Buttons under the content; the last one is the one that does it. */
  actions?: {text: string; onPress: () => void}[]
  position?: 'center' | 'bottom'
  children?: ReactNode
}

/**
 * A window drawn inside its screen, so that a page opened on top covers it. Belongs right under
 * `Screen`, beside a scroll view and not in it. What may be higher than the room over a keyboard
 * stands in a scroll view of its own: so the buttons stay in reach.
 */
export function Dialog({visible, ...rest}: DialogProps) {
  return visible ? <Panel {...rest} /> : null
}

function Panel({
  onClose,
  title,
  actions = [],
  position = 'center',
  children,
}: Omit<DialogProps, 'visible'>) {
  const [shown] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.timing(shown, {toValue: 1, duration: 150, useNativeDriver: true}).start()
  }, [shown])
  // Who opens it may be writing: a keyboard that is up already doesn't tell of itself again.
  useEffect(() => {
    if (!Keyboard.isVisible() || !TextInput.State.currentlyFocusedInput()) return
    const event = isAndroid ? 'keyboardDidShow' : 'keyboardWillShow'
    DeviceEventEmitter.emit(event, {endCoordinates: Keyboard.metrics()})
  }, [])
  useWindow(onClose ?? actions[0]?.onPress)

  const tabBarHeight = useContext(BottomTabBarHeightContext)
  const isBottom = position === 'bottom'
  const veil = <Pressable style={styles.veil} onPress={onClose} focusable={false} aria-hidden />
  const rise = shown.interpolate({inputRange: [0, 1], outputRange: [isBottom ? 240 : 12, 0]})
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.window, {opacity: shown}]}>
      {veil}
      {tabBarHeight && (
        <Over>
          <Animated.View style={[styles.tabBar, {height: tabBarHeight, opacity: shown}]}>
            {veil}
          </Animated.View>
        </Over>
      )}
      <KeyboardAvoidingView
        style={[styles.frame, isBottom && styles.bottomFrame]}
        behavior="padding"
        pointerEvents="box-none"
      >
        <Animated.View
          role="dialog"
          aria-modal
          aria-label={title}
          style={[isBottom ? styles.sheet : styles.card, {transform: [{translateY: rise}]}]}
        >
          {title ? (
            <Text style={[styles.title, isBottom && styles.sheetTitle]}>{title}</Text>
          ) : null}
          {onClose && !isBottom && actions.length < 2 && (
            <Button style={styles.close} onPress={onClose} aria-label="关闭" hitSlop={10}>
              <Icon name="md-close" size={20} color={color.faint} />
            </Button>
          )}
          {children}
          {actions.length > 0 && (
            <View style={[styles.actions, isBottom && styles.sheetActions]}>
              {actions.map(({text, onPress}, index) => {
                const isMain = index === actions.length - 1
                return (
                  <Button
                    key={text}
                    style={[styles.action, isMain && styles.mainAction]}
                    onPress={onPress}
                  >
                    <Text style={[styles.actionText, isMain && styles.mainText]}>{text}</Text>
                  </Button>
                )
              })}
            </View>
          )}
        </Animated.View>
      </KeyboardAvoidingView>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  window: {zIndex: 10},
  tabBar: {position: 'absolute', left: 0, right: 0, bottom: 0},
  veil: {position: 'absolute', inset: 0, backgroundColor: color.veil},
  frame: {flex: 1, justifyContent: 'center', alignItems: 'center'},
  bottomFrame: {justifyContent: 'flex-end', alignItems: 'stretch'},
  card: {
    width: '84%',
    maxWidth: 360,
    maxHeight: '86%',
    padding: gap.l,
    borderRadius: radius.l,
    backgroundColor: color.card,
  },
  sheet: {
    maxHeight: '86%',
    paddingBottom: bottomInset,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    backgroundColor: color.card,
    overflow: 'hidden',
  },
  title: {
    marginBottom: gap.m,
    paddingHorizontal: gap.xl,
    textAlign: 'center',
    fontSize: font.l,
    fontWeight: 'bold',
    color: color.text,
  },
  sheetTitle: {marginTop: gap.l},
  close: {position: 'absolute', top: gap.m, right: gap.m, padding: gap.xs},
  actions: {flexDirection: 'row', gap: gap.m, marginTop: gap.l},
  sheetActions: {marginTop: 0, padding: gap.m},
  action: {
    flex: 1,
    height: 42,
    borderRadius: radius.m,
    backgroundColor: color.page,
    alignItems: 'center',
    justifyContent: 'center',
  },
  mainAction: {backgroundColor: color.brand},
  actionText: {fontSize: font.l, color: color.text},
  mainText: {color: '#fff'},
})
