import {Image, StyleSheet, Text} from 'react-native'
import {Button} from '@/components/Button'
import {px2dp} from '@/components/metrics'
import {color, font, gap, radius} from '@/components/theme'
import {EntryField} from './EntryField'
import type {usePictureCaptcha} from './usePictureCaptcha'

/** Where the picture captcha is read and typed. */
export function PictureField({captcha}: {captcha: ReturnType<typeof usePictureCaptcha>}) {
  return (
    <EntryField
      placeholder="请输入验证码"
      maxLength={8}
      autoCapitalize="none"
      autoCorrect={false}
      value={captcha.typed}
      onChangeText={captcha.setTyped}
    >
      <Image source={{uri: captcha.image}} style={styles.picture} aria-label="图片验证码" />
      <Button style={styles.reload} hitSlop={12} onPress={() => void captcha.reload()}>
        <Text style={styles.text}>刷新图片</Text>
      </Button>
    </EntryField>
  )
}

const styles = StyleSheet.create({
  picture: {width: px2dp(96), height: 32, borderRadius: radius.s, backgroundColor: color.line},
  reload: {paddingHorizontal: gap.xs},
  text: {fontSize: font.s, color: color.link},
})
