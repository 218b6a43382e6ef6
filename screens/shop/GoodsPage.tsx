import {type NavigationProp, useNavigation} from '@react-navigation/native'
import type {ReactNode} from 'react'
import {ScrollView, StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {HtmlPage} from '@/components/HtmlPage'
import {Icon, type IconName} from '@/components/Icon'
import {bottomInset, px2dp} from '@/components/metrics'
import type {Again} from '@/components/Retry'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {useModel} from '@/models/store'
import type {Routes} from '../routes'

interface GoodsPageProps {
  title: string
  /** See `Screen`. */
  retry?: Again
  /** The description of the goods, with the styles that its pictures need. */
  html: string
  onAdd: () => void
  /** The pictures and facts above the description. */
  children: ReactNode
}

/** Goods that can be put into the banquet cart. */
export function GoodsPage({title, retry, html, onAdd, children}: GoodsPageProps) {
  const navigation = useNavigation<NavigationProp<Routes>>()
  const isLogin = useModel('user', user => user.isLogin)
  return (
    <Screen title={title} retry={retry}>
      <ScrollView style={styles.page}>
        {children}
        <View style={styles.band} />
        <Text style={styles.heading}>商品详情</Text>
        <HtmlPage html={html} />
      </ScrollView>
      <View style={styles.bar}>
        <View style={styles.ways}>
          <Way icon="md-home" text="首页" onPress={() => navigation.navigate('HomeTab')} />
          <Way
            icon="ios-cart"
            text="购物车"
            onPress={() =>
              isLogin ? navigation.navigate('BanquetCart') : navigation.navigate('LoginWithCaptcha')
            }
          />
        </View>
        <Button style={styles.add} onPress={onAdd}>
          <Text style={styles.addText}>加入预购清单</Text>
        </Button>
      </View>
    </Screen>
  )
}

function Way({icon, text, onPress}: {icon: IconName; text: string; onPress: () => void}) {
  return (
    <Button style={styles.way} onPress={onPress} aria-label={text}>
      <Icon name={icon} size={20} color={color.brand} />
      <Text style={styles.wayText}>{text}</Text>
    </Button>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: color.card},
  band: {height: 10, backgroundColor: color.page},
  heading: {padding: gap.m, fontSize: font.l, fontWeight: 'bold', color: color.text},
  bar: {
    paddingBottom: bottomInset,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
    backgroundColor: color.card,
  },
  ways: {flex: 1, flexDirection: 'row'},
  way: {flex: 1, height: px2dp(44), alignItems: 'center', justifyContent: 'center'},
  wayText: {fontSize: font.xs, lineHeight: 14, color: color.brand},
  add: {
    width: px2dp(200),
    height: px2dp(44),
    backgroundColor: color.brand,
    alignItems: 'center',
    justifyContent: 'center',
  },
  addText: {fontSize: font.l, fontWeight: 'bold', color: '#fff'},
})
