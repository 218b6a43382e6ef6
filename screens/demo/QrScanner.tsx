import {useEffect, useState} from 'react'
import {Animated, Easing, StyleSheet, Text, View} from 'react-native'
import {type Code, CodeCamera} from '@/components/CodeCamera'
import {bottomInset, px2dp} from '@/components/metrics'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {alert} from '@/core/dialogs'

const barcodeReceived = ({type, data}: Code) => void alert(`类型：${type}, 条码：${data}`, '')

/** Shows what the codes say that the camera sees. */
export default function QrScanner() {
  return (
    <Screen title="扫描二维码">
      <View style={styles.camera}>
        <CodeCamera onCode={barcodeReceived} />
        <Text style={styles.caption}>Title</Text>
        <ScanFrame />
        <Text style={styles.caption}>Menu</Text>
      </View>
    </Screen>
  )
}

const side = px2dp(240)

function ScanFrame() {
  const [place] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const sweep = (toValue: number) =>
      Animated.timing(place, {
        toValue,
        duration: 2000,
        easing: Easing.linear,
        useNativeDriver: true,
      })
    const run = Animated.loop(Animated.sequence([sweep(side), sweep(0)]))
    run.start()
    return () => run.stop()
  }, [place])
  return (
    <View style={styles.frame} pointerEvents="none">
      <Animated.View style={[styles.line, {transform: [{translateY: place}]}]} />
    </View>
  )
}

const styles = StyleSheet.create({
  camera: {
    flex: 1,
    paddingVertical: gap.xl,
    paddingBottom: gap.xl + bottomInset,
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: '#000',
  },
  caption: {fontSize: font.l, color: '#fff'},
  frame: {width: side, height: side, borderWidth: 2, borderColor: color.brand, overflow: 'hidden'},
  line: {height: 2, backgroundColor: color.brand},
})
