import type {ReactNode} from 'react'
import {Image, StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {remoteImages} from '@/components/remoteImages'
import {Screen} from '@/components/Screen'
import {color, font, gap, radius} from '@/components/theme'
import {useWechatInstalled} from '@/components/useWechatInstalled'
import {settings} from '@/core/settings'

interface LoginFrameProps {
  title: string
  onWechat: () => void
  /** The way in that the page is for. */
  children: ReactNode
  /** A last line. */
  footnote?: ReactNode
}

/** What the login pages share: the name of the house at the top, WeChat and help at the bottom. */
export function LoginFrame({title, onWechat, children, footnote}: LoginFrameProps) {
  const isWechatInstalled = useWechatInstalled()
  return (
    <Screen title={title}>
      <KeyboardScroll style={styles.page} contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <Image source={remoteImages.logo} style={styles.logo} />
          <Image source={remoteImages.tit} style={styles.name} aria-label="筵络通" />
          <Text style={styles.slogan}>—— 宴席一站式采购</Text>
        </View>
        {children}
        <View style={styles.foot}>
          {isWechatInstalled && (
            <>
              <View style={styles.caption}>
                <View style={styles.rule} />
                <Text style={styles.note}>其他登录方式</Text>
                <View style={styles.rule} />
              </View>
              <Button onPress={onWechat} aria-label="微信登录" style={styles.wechat}>
                <Image source={remoteImages.wechat} style={styles.wechatIcon} />
              </Button>
            </>
          )}
          <Text style={styles.note}>如果您遇到无法处理的问题</Text>
          <Text style={styles.note}>可以拔打筵络通全国客服电话：{settings.servicePhone}</Text>
          {footnote}
        </View>
      </KeyboardScroll>
    </Screen>
  )
}

const styles = StyleSheet.create({
  page: {backgroundColor: color.card},
  content: {flexGrow: 1},
  head: {alignItems: 'center', paddingTop: gap.xl, paddingBottom: gap.m},
  logo: {width: 76, height: 76},
  name: {width: 150, height: 50, marginTop: gap.s},
  slogan: {fontSize: font.s, letterSpacing: 1, color: color.faint},
  foot: {flexGrow: 1, justifyContent: 'flex-end', alignItems: 'center', paddingVertical: gap.xl},
  caption: {flexDirection: 'row', alignItems: 'center', gap: gap.m},
  rule: {width: 56, height: 1, backgroundColor: color.line},
  wechat: {marginVertical: gap.l, borderRadius: radius.l, overflow: 'hidden'},
  wechatIcon: {width: 44, height: 44},
  note: {fontSize: font.s, lineHeight: 20, color: color.faint},
})
