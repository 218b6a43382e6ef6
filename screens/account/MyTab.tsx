import {type ReactNode, useEffect, useEffectEvent, useState} from 'react'
import {ScrollView, StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {Icon, type IconName} from '@/components/Icon'
import {Item} from '@/components/Item'
import {RefreshControl} from '@/components/RefreshControl'
import {storedImage} from '@/components/remoteImages'
import {Screen} from '@/components/Screen'
import {color, font, gap, radius} from '@/components/theme'
import {useOpening} from '@/components/useOpening'
import {useWechatInstalled} from '@/components/useWechatInstalled'
import {OrderStatus} from '@/core/codes'
import {dial} from '@/core/device/links'
import {RNPhoneNumberAuth} from '@/core/device/phoneNumberAuth'
import {hasWeChat, wechat} from '@/core/device/wechat'
import {choose, networkError, toast} from '@/core/dialogs'
import {emit} from '@/core/events'
import {settings} from '@/core/settings'
import {restoreLogin} from '@/models/restoreLogin'
import {useModel} from '@/models/store'
import {useWhenSignedIn} from '@/parts/people/useWhenSignedIn'
import type {ScreenProps} from '../routes'
import {ProfileCard} from './ProfileCard'
import {useLogout} from './useLogout'
import {useOneKeyLogin} from './useOneKeyLogin'
import {useWechatLogin} from './useWechatLogin'

export default function MyTab({navigation: {navigate}}: ScreenProps<'MyTab'>) {
  const {isLogin, custUser} = useModel('user')
  const [isRefreshing, setRefreshing] = useState(!isLogin)
  const [phoneNumAuth, setPhoneNumAuth] = useState(false)
  const isWechatInstalled = useWechatInstalled()
  const logOut = useLogout()

  const openOneKeyPage = useOneKeyLogin({
    onLogin: () => emit('LoginSuccessEvent'),
    onWechat: useWechatLogin(),
    onOtherWay: () => navigate('LoginWithCaptcha'),
  })
  const prepareOneKey = useEffectEvent(() => {
    RNPhoneNumberAuth.init('', answer => setPhoneNumAuth(answer === 'true'))
    RNPhoneNumberAuth.accelerateLoginPage()
  })
  // Also after the server has ended the session.
  useEffect(() => {
    if (isLogin === false) prepareOneKey()
  }, [isLogin])

  const refresh = async () => {
    if (isLogin) return
    setRefreshing(true)
    if (!(await restoreLogin())) toast.fail(networkError)
    setRefreshing(false)
  }

  useOpening(refresh)

  const openLogin = () =>
    phoneNumAuth ? openOneKeyPage(isWechatInstalled) : navigate('LoginWithCaptcha')
  const whenSignedIn = useWhenSignedIn(openLogin)
  const own = (open: () => void) => () => whenSignedIn(open)
  const openOrders = (status: number) => own(() => navigate('BanquetOrderList', {status}))

  return (
    <Screen
      title="我的"
      leftIcon={undefined}
      rightIcon="ios-settings"
      rightPress={() => navigate('Setting')}
    >
      <ScrollView
        refreshControl={
          <RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />
        }
        contentContainerStyle={styles.content}
      >
        <ProfileCard
          custUser={isLogin ? custUser : undefined}
          invitation={isLogin === false ? '登录' : isRefreshing ? '' : '加载失败，点击重试'}
          onPress={
            isLogin === undefined ? () => void refresh() : own(() => navigate('UserProfile'))
          }
        />
        <Shortcuts caption="宴席订单">
          <Shortcut icon="ios-list-box" name="全部订单" onPress={openOrders(0)} />
          <Shortcut icon="ios-wallet" name="待付款" onPress={openOrders(OrderStatus.unpaid)} />
          <Shortcut icon="ios-cube" name="待收货" onPress={openOrders(OrderStatus.shipped)} />
          <Shortcut
            icon="ios-checkmark-circle"
            name="已完成"
            onPress={openOrders(OrderStatus.signed)}
          />
        </Shortcuts>

        <Item
          name="草稿单"
          icon="ios-paper"
          first
          onPress={own(() => navigate('BanquetReserveOrderList'))}
        />
        <Item
          name="收货地址"
          icon="ios-pin"
          color={color.warn}
          onPress={own(() => navigate('Address'))}
        />
        <Item
          name="我的时尚菜单"
          icon="ios-restaurant"
          color="#eb5a8c"
          onPress={own(() => navigate('MyCookMenuList'))}
        />
        <Item
          name="我的潮流新菜"
          icon="ios-flame"
          color={color.price}
          first
          onPress={own(() => navigate('MyCookBookList'))}
        />
        <Item
          name="我的钱包"
          icon="ios-cash"
          color={color.ok}
          subName={isLogin ? `${custUser.amount} 元` : undefined}
          first
          onPress={own(() => navigate('MyWallet'))}
        />
        <Item
          name="我的积分"
          icon="ios-ribbon"
          color={color.warn}
          subName={isLogin ? `${custUser.integralCount} 分` : undefined}
          onPress={own(() => navigate('PointsMall'))}
        />
        <Item
          name="服务信息"
          icon="ios-megaphone"
          subName="发布服务信息"
          first
          onPress={own(() => navigate('CustPublish', {type: 'my'}))}
        />

        <Item name="分享app" icon="ios-share-alt" first onPress={() => void shareApp()} />
        <Item
          name="联系我们"
          icon="ios-call"
          color={color.ok}
          onPress={() => dial(settings.servicePhone)}
        />
        {isLogin && <Item.Button name="退出登录" first onPress={() => void logOut()} />}
      </ScrollView>
    </Screen>
  )
}

async function shareApp() {
  if (!(await hasWeChat())) return
  const way = await choose('分享', ['分享给微信好友', '分享到微信朋友圈'])
  if (!way) return
  // WeChat itself tells the user what went wrong there.
  await wechat
    .shareImage({
      title: '筵络通',
      description: '宴席一站式采购平台',
      imageUrl: storedImage('launch.jpg').uri,
      scene: way === '分享给微信好友' ? 'session' : 'timeline',
    })
    .catch(() => {})
}

function Shortcuts({caption, children}: {caption: string; children: ReactNode}) {
  return (
    <View style={styles.shortcuts}>
      <Text style={styles.caption}>{caption}</Text>
      <View style={styles.row}>{children}</View>
    </View>
  )
}

function Shortcut({icon, name, onPress}: {icon: IconName; name: string; onPress: () => void}) {
  return (
    <Button style={styles.shortcut} onPress={onPress}>
      <Icon name={icon} size={28} color={color.brand} />
      <Text style={styles.name}>{name}</Text>
    </Button>
  )
}

const styles = StyleSheet.create({
  content: {paddingBottom: gap.xl},
  shortcuts: {
    marginTop: -gap.xl,
    marginHorizontal: gap.m,
    borderRadius: radius.l,
    backgroundColor: color.card,
  },
  caption: {
    padding: gap.l,
    paddingBottom: gap.xs,
    fontSize: font.m,
    fontWeight: 'bold',
    color: color.text,
  },
  row: {flexDirection: 'row', paddingBottom: gap.s},
  shortcut: {flex: 1, alignItems: 'center', paddingVertical: gap.m, gap: gap.xs},
  name: {fontSize: font.s, color: color.soft},
})
