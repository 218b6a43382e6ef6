import {usePreventRemove} from '@react-navigation/native'
import * as SplashScreen from 'expo-splash-screen'
import {StatusBar} from 'expo-status-bar'
import {useEffect, useEffectEvent, useState} from 'react'
import {ImageBackground, ScrollView, StyleSheet, Text} from 'react-native'
import {Button} from '@/components/Button'
import {Dialog} from '@/components/Dialog'
import {color, font, gap, radius} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useBack} from '@/components/useBack'
import {exitApp} from '@/core/device/exitApp'
import {confirm} from '@/core/dialogs'
import {emit} from '@/core/events'
import {openInBrowser} from '@/core/openInBrowser'
import {StorageUtil} from '@/core/StorageUtil'
import type {ScreenProps} from '../routes'
import {documents} from './documents'

/** Asks a new user for consent, before anything else of the app runs. */
export default function AgreeLicensePage({navigation}: ScreenProps<'AgreeLicensePage'>) {
  const [showPrivateLicenseModal, setShowPrivateLicenseModal] = useState(true)
  useEffect(() => SplashScreen.hide(), [])

  const agree = async () => {
    await StorageUtil.saveString('agreeUserLicenseV6100', 'agree')
    setShowPrivateLicenseModal(false)
  }
  // An action asks one question at a time, however often Back is pressed.
  const refuse = useAction(
    async () => {
      const title = '您需要同意本隐私政策，才能继续使用筵络通'
      if (await confirm({title, message: '', cancel: '退出应用', verb: '同意'})) await agree()
      else exitApp()
    },
    {loading: false},
  )

  // Every way back is a refusal: nobody gets past this page without having agreed.
  usePreventRemove(showPrivateLicenseModal, () => void refuse())
  useBack(() => {
    void refuse()
    return true
  })

  const leave = useEffectEvent(() => {
    emit('AgreePrivateLicense')
    navigation.navigate('HomeTab')
  })
  useEffect(() => {
    if (!showPrivateLicenseModal) leave()
  }, [showPrivateLicenseModal])

  return (
    <ImageBackground source={require('@/assets/launch.jpg')} style={styles.launch}>
      <StatusBar hidden />
      <Dialog visible={showPrivateLicenseModal} title="感谢您下载筵络通">
        <ScrollView style={styles.terms}>
          <Text style={styles.text}>
            （关于注册，您可以参考
            <Document name="《筵络通用户注册协议》" url={documents.agreement} />
            ）。请您充分了解在使用本软件过程中我们可能收集、使用或共享您个人信息的情形，希望您着重关注：
            {'\n'}
            1. 为了您便捷地浏览和搜索，我们可能会收集或使用您的购买记录、浏览记录等信息；
            {'\n'}
            2.
            为了完成您订单的支付、配送或售后，我们可能会采集您订单中的信息，相关必要信息可能会需要共享给平台内店铺，支付，物流等第三方合作方。
            {'\n\n'}
            <Text style={styles.small}>
              关于您个人信息的相关问题，详见
              <Document name="《筵络通隐私政策》" url={documents.privacy} />
              全文，请您认真阅读并充分理解，如您同意我们的政策内容，请同意并继续使用本软件。我们会不断完善技术和安全管理，保护您的个人信息
            </Text>
          </Text>
        </ScrollView>
        <Button style={[styles.button, styles.agree]} onPress={() => void agree()}>
          <Text style={styles.agreeText}>同意</Text>
        </Button>
        <Button style={[styles.button, styles.refuse]} onPress={() => void refuse()}>
          <Text style={styles.refuseText}>拒绝</Text>
        </Button>
      </Dialog>
    </ImageBackground>
  )
}

function Document({name, url}: {name: string; url: string}) {
  return (
    <Text style={styles.document} role="link" onPress={() => void openInBrowser(url)}>
      {name}
    </Text>
  )
}

const styles = StyleSheet.create({
  launch: {width: '100%', height: '100%'},
  terms: {flexShrink: 1, marginBottom: gap.l},
  text: {fontSize: font.m, lineHeight: 22, color: color.text},
  small: {fontSize: font.s, lineHeight: 20, color: color.soft},
  document: {fontWeight: 'bold', color: color.brand},
  button: {
    alignSelf: 'center',
    width: '72%',
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  agree: {height: 46, backgroundColor: color.brand},
  refuse: {height: 40, marginTop: gap.m, borderWidth: 1, borderColor: color.hint},
  agreeText: {fontSize: font.l, fontWeight: 'bold', color: '#fff'},
  refuseText: {fontSize: font.m, color: color.soft},
})
