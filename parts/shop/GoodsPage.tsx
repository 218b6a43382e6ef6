import {useNavigation} from '@react-navigation/native'
import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {px2dp} from '@/components/metrics'
import {MyWebView} from '@/components/MyWebView'
import type {Again} from '@/components/Retry'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'

interface GoodsPageProps {
  /** Without one the pictures reach up to the edge, and the way back stands on them. */
  title?: string
  /** See `Screen`. */
  retry?: Again
  /** The description of the goods, with the styles that its pictures need. */
  html: string
  /** What can be done with the goods: a `BuyBar`. */
  bar: ReactNode
  /** The pictures and facts above the description. */
  children: ReactNode
}

/** All about one kind of goods. */
export const GoodsPage = ({title, retry, html, bar, children}: GoodsPageProps) => (
  <Screen
    title={title}
    retry={retry}
    {...(title === undefined && {leftIcon: undefined, leftView: <RoundBack />, style: styles.over})}
  >
    <KeyboardScroll style={styles.page} bar={bar}>
      {children}
      <View style={styles.band} />
      <Text style={styles.heading}>商品详情</Text>
      <MyWebView source={{html}} defaultHeight={px2dp(300)} />
    </KeyboardScroll>
  </Screen>
)

function RoundBack() {
  const navigation = useNavigation()
  return (
    <Button style={styles.back} onPress={() => navigation.goBack()} aria-label="返回" hitSlop={4}>
      <Icon name="ios-arrow-back" size={22} color="#fff" />
    </Button>
  )
}

const styles = StyleSheet.create({
  over: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    pointerEvents: 'box-none',
    backgroundColor: 'transparent',
  },
  back: {
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: 'rgba(0,0,0,0.4)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  page: {backgroundColor: color.card},
  band: {height: 10, backgroundColor: color.page},
  heading: {padding: gap.m, fontSize: font.l, fontWeight: 'bold', color: color.text},
})
