import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native'
import {Button} from './Button'
import {Icon, type IconName} from './Icon'
import {px2dp, topbarHeight, topInset} from './metrics'
import {color} from './theme'

export interface NavBarProps {
  title?: string
  leftIcon?: IconName
  leftPress?: () => void
  leftView?: ReactNode
  rightIcon?: IconName
  rightPress?: () => void
  /** Drawn where there is no right icon: short white texts, mostly. */
  rightView?: ReactNode
  style?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
}

/** The red title bar of a screen; it reaches up behind the phone's status bar. */
export function NavBar(props: NavBarProps) {
  const {title, style, titleStyle} = props
  return (
    <View style={[styles.bar, style]}>
      <Slot icon={props.leftIcon} onPress={props.leftPress} view={props.leftView} />
      <Text style={[styles.title, titleStyle]} numberOfLines={1} accessibilityRole="header">
        {title}
      </Text>
      <Slot icon={props.rightIcon} onPress={props.rightPress} view={props.rightView} />
    </View>
  )
}

const labels: Partial<Record<IconName, string>> = {
  'md-arrow-back': '返回',
  'ios-add': '新增',
  'ios-cart': '购物车',
  'md-map': '地图',
  'ios-list': '列表',
  'ios-git-network': '提货单',
  'ios-settings': '设置',
  'ios-trash': '删除',
  'md-share': '分享',
}

// On a tablet the bar is no higher than on a phone.
const iconSize = Math.min(px2dp(26), 36)
const titleSize = Math.min(px2dp(16), 22)

function Slot({icon, onPress, view}: {icon?: IconName; onPress?: () => void; view?: ReactNode}) {
  if (icon) {
    return (
      <Button style={styles.icon} onPress={onPress} accessibilityLabel={labels[icon]}>
        <Icon name={icon} size={iconSize} color="#fff" />
      </Button>
    )
  }
  return <View style={[styles.icon, Boolean(view) && styles.view]}>{view}</View>
}

const styles = StyleSheet.create({
  bar: {
    height: topbarHeight,
    paddingTop: topInset,
    paddingHorizontal: px2dp(10),
    backgroundColor: color.brand,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
  },
  title: {
    flexShrink: 1,
    marginLeft: px2dp(5),
    color: '#fff',
    fontSize: titleSize,
    fontWeight: 'bold',
  },
  icon: {width: 40, height: 40, alignItems: 'center', justifyContent: 'center'},
  view: {width: 'auto', minWidth: 60},
})
