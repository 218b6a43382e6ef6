import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {color, font, gap} from '@/components/theme'
import {cut} from '@/core/texts'

interface CityBandProps {
  cityName: string
  onCityPress?: () => void
  /** The white box beside the city. */
  children: ReactNode
}

/** What the boxes of both place pickers say. */
export const searchHint = '选择城市、小区、写字楼、学校'

/** The band under the title of the place pickers. */
export function CityBand({cityName, onCityPress, children}: CityBandProps) {
  const city = (
    <View style={styles.city}>
      <Text style={styles.name}>{cut(cityName, 3)}</Text>
      <Icon name="md-arrow-dropdown" size={18} color="#fff" />
    </View>
  )
  return (
    <View style={styles.band}>
      {onCityPress ? <Button onPress={onCityPress}>{city}</Button> : city}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  band: {
    paddingHorizontal: gap.m,
    paddingBottom: gap.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.m,
    backgroundColor: color.brand,
  },
  city: {height: 36, flexDirection: 'row', alignItems: 'center', gap: gap.xs},
  name: {fontSize: font.l, color: '#fff'},
})
