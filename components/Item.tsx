import type {ReactElement, ReactNode} from 'react'
import {Image, type ImageSourcePropType, StyleSheet, Text, View} from 'react-native'
import {Button} from './Button'
import {Icon, type IconName} from './Icon'
import {px2dp} from './metrics'
import {color as theme, font} from './theme'

interface ItemProps {
  name: string
  /** An icon's name, or a mark that no icon shows. */
  icon?: IconName | ReactElement
  iconSize?: number
  color?: string
  /** A grey note on the right. */
  subName?: string
  /** A round picture on the right. */
  avatar?: ImageSourcePropType
  /** Opens a group: space above the row and no rule. */
  first?: boolean
  disable?: boolean
  onPress?: () => void
  /** A control at the right end, such as a switch. */
  children?: ReactNode
}

/** A row of a settings-style list. */
export function Item(props: ItemProps) {
  const {name, icon, iconSize = 20, color = theme.link} = props
  const {subName, avatar, first, disable, onPress} = props
  const row = (
    <View style={styles.row}>
      {icon && (
        <View style={styles.icon}>
          {typeof icon === 'string' ? (
            <Icon name={icon} size={px2dp(iconSize)} color={color} />
          ) : (
            icon
          )}
        </View>
      )}
      <View style={[styles.info, first && styles.firstInfo]}>
        <Text style={styles.name}>{name}</Text>
        {subName ? (
          <Text style={styles.note} numberOfLines={2}>
            {subName}
          </Text>
        ) : null}
        {avatar && <Image source={avatar} style={styles.avatar} />}
        {props.children}
        {!disable && (
          <View style={styles.chevron}>
            <Icon name="ios-arrow-forward" size={px2dp(18)} color={theme.hint} />
          </View>
        )}
      </View>
    </View>
  )
  return (
    <Button onPress={disable ? undefined : onPress} style={first && styles.first}>
      {row}
    </Button>
  )
}

interface ItemButtonProps {
  name: string
  color?: string
  first?: boolean
  onPress?: () => void
}

/** A centred text as wide as the screen, such as the row that logs out. */
Item.Button = function ItemButton({name, color = theme.brand, first, onPress}: ItemButtonProps) {
  return (
    <Button onPress={onPress} style={first && styles.first}>
      <View style={styles.button}>
        <Text style={{color}}>{name}</Text>
      </View>
    </Button>
  )
}

const height = px2dp(45)

const styles = StyleSheet.create({
  first: {marginTop: 10},
  row: {
    height,
    paddingLeft: 16,
    backgroundColor: theme.card,
    flexDirection: 'row',
    alignItems: 'center',
  },
  icon: {width: px2dp(22), marginRight: 5, alignItems: 'center'},
  info: {
    flex: 1,
    height,
    paddingRight: 16,
    borderTopWidth: 1,
    borderTopColor: theme.line,
    flexDirection: 'row',
    alignItems: 'center',
  },
  firstInfo: {borderTopWidth: 0},
  name: {flexGrow: 1, flexShrink: 0, fontSize: font.m, color: theme.text},
  note: {
    flexShrink: 1,
    maxWidth: '75%',
    marginLeft: 10,
    textAlign: 'right',
    fontSize: font.s,
    color: theme.faint,
  },
  avatar: {width: 36, height: 36, borderRadius: 18},
  chevron: {marginLeft: 10},
  button: {height, backgroundColor: theme.card, alignItems: 'center', justifyContent: 'center'},
})
