import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {px2dp, topInset} from '@/components/metrics'
import {color, gap, radius} from '@/components/theme'
import {ZoomPager} from '@/components/ZoomPager'
import type {ScreenProps} from '../routes'

/** Pictures over the whole screen. */
export default function ImageViewer({navigation, route}: ScreenProps<'ImageViewer'>) {
  // What the screen was opened with stays, even when its parameters change.
  const [{images = [], index = 0}] = useState(route.params)
  const close = () => navigation.goBack()
  return (
    <View style={styles.screen}>
      <View style={styles.statusBar} />
      <ZoomPager urls={images.map(({url}) => url)} first={index} onSwipeDown={close} />
      <Button style={styles.back} accessibilityLabel="返回" onPress={close}>
        <Icon name="md-arrow-back" size={px2dp(20)} color="#fff" />
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: '#000'},
  statusBar: {height: topInset, backgroundColor: color.brand},
  back: {
    position: 'absolute',
    left: gap.s,
    top: Math.max(px2dp(30), topInset + gap.s),
    width: 40,
    height: 40,
    borderRadius: radius.round,
    // Unseen on black; on a white picture it keeps the arrow visible.
    backgroundColor: 'rgba(0,0,0,0.25)',
    alignItems: 'center',
    justifyContent: 'center',
  },
})
