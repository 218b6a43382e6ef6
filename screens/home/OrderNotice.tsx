import {useNavigation} from '@react-navigation/native'
import {useEffect, useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {px2dp} from '@/components/metrics'
import {font, gap, radius} from '@/components/theme'
import {tellOfOrders} from './tellOfOrders'

/** A line near the top of the home tab that tells of others' orders. */
export function OrderNotice() {
  const navigation = useNavigation()
  const [notice, setNotice] = useState<string>()

  useEffect(() => {
    let isInFront = false
    const ends = [
      navigation.addListener('focus', () => void (isInFront = true)),
      navigation.addListener('blur', () => void (isInFront = false)),
      tellOfOrders({isInFront: () => isInFront, tell: setNotice}),
    ]
    return () => ends.forEach(end => end())
  }, [navigation])

  useEffect(() => {
    if (!notice) return
    const timer = setTimeout(() => setNotice(undefined), 3000)
    return () => clearTimeout(timer)
  }, [notice])

  if (!notice) return null
  return (
    <View style={styles.place} pointerEvents="none">
      <View style={styles.notice}>
        <Text style={styles.text}>{notice}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  place: {position: 'absolute', top: px2dp(150), left: 0, right: 0, alignItems: 'center'},
  notice: {
    paddingHorizontal: gap.l,
    paddingVertical: gap.s,
    borderRadius: radius.round,
    // Dark enough to be read over a banner.
    backgroundColor: 'rgba(0,0,0,0.75)',
  },
  text: {fontSize: font.m, color: '#fff'},
})
