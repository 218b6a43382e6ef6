import {StyleSheet, Text, View} from 'react-native'
import {Carousel} from '@/components/Carousel'
import {Icon} from '@/components/Icon'
import {MainButton} from '@/components/MainButton'
import {px2dp} from '@/components/metrics'
import {color, font, gap} from '@/components/theme'
import {requestPermission} from '@/core/permissions'
import type {ScreenProps} from '../routes'
import {DemoPage} from './DemoPage'

/** Three of its buttons lead to pages that no longer exist. */
const nowhere = () => {}

/** The developers' test page. */
export default function Feast({navigation}: ScreenProps<'Feast'>) {
  const naviToQrScanner = () =>
    void requestPermission(
      'camera',
      () => navigation.navigate('QrScanner'),
      '请求权限',
      '扫描二维码需请求摄像头权限',
    )
  return (
    <DemoPage>
      <View style={styles.head}>
        <View style={styles.side}>
          <Icon name="ios-pin" size={16} color={color.soft} />
          <Icon name="md-arrow-dropdown" size={16} color={color.soft} />
        </View>
        <View style={styles.side}>
          <View>
            <Text style={styles.weather}>26°</Text>
            <Text style={styles.weather}>晴</Text>
          </View>
          <Icon name="ios-flash" size={18} color={color.warn} />
        </View>
      </View>
      <Carousel style={styles.slides}>{[]}</Carousel>
      <Text style={styles.title}>首页</Text>
      <MainButton text="去测试页面" onPress={nowhere} />
      <MainButton text="去宴席页面" onPress={() => navigation.navigate('Banquet')} />
      <MainButton text="二维码" onPress={naviToQrScanner} />
      <MainButton text="登录页" onPress={() => navigation.navigate('LoginWithCaptcha')} />
      <MainButton text="产品列表" onPress={nowhere} />
      <MainButton text="购物车" onPress={nowhere} />
    </DemoPage>
  )
}

const styles = StyleSheet.create({
  head: {
    height: px2dp(28),
    paddingHorizontal: gap.m,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: color.card,
  },
  side: {flexDirection: 'row', alignItems: 'center', gap: gap.xs},
  weather: {fontSize: font.xs, lineHeight: 13, color: color.soft},
  slides: {height: px2dp(90)},
  title: {marginLeft: gap.m, fontSize: font.l, color: color.text},
})
