import {type ReactNode, useRef, useState} from 'react'
import {Modal, Pressable, StyleSheet, Text, View} from 'react-native'
import {Button} from './Button'
import {Icon, type IconName} from './Icon'
import {screenW} from './metrics'
import {color, font, gap, radius} from './theme'

interface PopupMenuProps {
  /** `tint` colours the icon. */
  items: {text: string; icon?: IconName; tint?: string; onPress: () => void}[]
  /** What the trigger is called where it has no text. */
  label?: string
  /** What opens the menu when it is pressed. */
  children: ReactNode
}

const width = 150

/** A small menu under its trigger; a tap outside closes it. */
export function PopupMenu({items, label, children}: PopupMenuProps) {
  const trigger = useRef<View>(null)
  const [place, setPlace] = useState<{top: number; left: number}>()
  const close = () => setPlace(undefined)
  const open = () =>
    trigger.current?.measureInWindow((x, y, triggerWidth, height) => {
      const left = Math.min(x + triggerWidth / 2 - width / 2, screenW - width - gap.s)
      setPlace({top: y + height + gap.xs, left: Math.max(gap.s, left)})
    })
  return (
    <>
      <View ref={trigger} collapsable={false}>
        <Button onPress={open} aria-label={label} aria-expanded={place !== undefined}>
          {children}
        </Button>
      </View>
      <Modal
        visible={place !== undefined}
        onRequestClose={close}
        animationType="fade"
        transparent
        statusBarTranslucent
        navigationBarTranslucent
      >
        <Pressable style={styles.ground} onPress={close} focusable={false}>
          <View style={[styles.menu, place]} role="menu">
            {items.map(({text, icon, tint = color.soft, onPress}, index) => (
              <Button
                key={text}
                role="menuitem"
                style={[styles.item, index > 0 && styles.further]}
                onPress={() => {
                  close()
                  onPress()
                }}
              >
                {icon && <Icon name={icon} size={20} color={tint} />}
                <Text style={styles.text}>{text}</Text>
              </Button>
            ))}
          </View>
        </Pressable>
      </Modal>
    </>
  )
}

const styles = StyleSheet.create({
  ground: {flex: 1, backgroundColor: 'rgba(0,0,0,0.1)'},
  menu: {
    position: 'absolute',
    width,
    borderRadius: radius.m,
    backgroundColor: color.card,
    boxShadow: '0 4px 16px rgba(0,0,0,0.2)',
  },
  item: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: gap.s,
  },
  further: {borderTopWidth: 1, borderTopColor: color.line},
  text: {fontSize: font.m, color: color.text},
})
