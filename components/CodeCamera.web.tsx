import {StyleSheet, Text} from 'react-native'
import {phone} from '@/core/device/phone'
import {Button} from './Button'
import type {CodeCameraProps} from './CodeCamera'
import {font} from './theme'

/** A browser's camera is played: a tap holds the code of `phone.codeInView` before it. */
export const CodeCamera = ({onCode}: CodeCameraProps) => (
  <Button style={styles.picture} disabled={!phone} onPress={() => onCode(phone!.codeInView)}>
    <Text style={styles.text}>
      {phone ? '点击画面，模拟扫到一个二维码' : '浏览器不能扫码，请使用手机应用'}
    </Text>
  </Button>
)

const styles = StyleSheet.create({
  picture: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  text: {fontSize: font.s, color: '#fff'},
})
