import {useRef, useState} from 'react'
import {Image, Pressable, StyleSheet, Text, View} from 'react-native'
import {Button} from './Button'
import {Icon, type IconName} from './Icon'
import {px2dp, screenW} from './metrics'
import {Over} from './Over'
import {remoteImage} from './remoteImages'
import {color, font, gap, radius} from './theme'
import {useWindow} from './useWindow'

interface PopupMenuProps {
  /** `tint` colours the icon. */
  items: {text: string; icon?: IconName; tint?: string; onPress: () => void}[]
  /** What its trigger, which has no text, is called. */
  label: string
}

const width = 150

/** A small menu at the right end of a title; a tap outside closes it. */
export function PopupMenu({items, label}: PopupMenuProps) {
  const trigger = useRef<View>(null)
  const [place, setPlace] = useState<{top: number; left: number}>()
  const open = () =>
    trigger.current?.measureInWindow((x, y, triggerWidth, height) => {
      const left = Math.min(x + triggerWidth / 2 - width / 2, screenW - width - gap.s)
      setPlace({top: y + height + gap.xs, left: Math.max(gap.s, left)})
    })
  return (
    <>
      <View ref={trigger} collapsable={false}>
        <Button onPress={open} aria-label={label} aria-expanded={place !== undefined} hitSlop={8}>
          <Image source={remoteImage('switch.png')} style={styles.trigger} />
        </Button>
      </View>
      {place && (
        <Over>
          <Menu items={items} place={place} onClose={() => setPlace(undefined)} />
        </Over>
      )}
    </>
  )
}

interface MenuProps extends Pick<PopupMenuProps, 'items'> {
  place: {top: number; left: number}
  onClose: () => void
}

function Menu({items, place, onClose}: MenuProps) {
  useWindow(onClose)
  return (
    // As one thing to press it would keep its items from a screen reader.
    <Pressable style={styles.ground} onPress={onClose} accessible={false} focusable={false}>
      <View style={[styles.menu, place]} role="menu">
        {items.map(({text, icon, tint = color.soft, onPress}, index) => (
          <Button
            key={text}
            role="menuitem"
            style={[styles.item, index > 0 && styles.further]}
            onPress={() => {
              onClose()
              onPress()
            }}
          >
            {icon && <Icon name={icon} size={20} color={tint} />}
            <Text style={styles.text}>{text}</Text>
          </Button>
        ))}
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  trigger: {width: px2dp(30), height: px2dp(30)},
  ground: {position: 'absolute', inset: 0, backgroundColor: 'rgba(0,0,0,0.1)'},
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
