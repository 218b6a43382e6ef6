import {Image, StyleSheet, Text, View} from 'react-native'
import {remoteImages} from './remoteImages'
import {color, font, gap} from './theme'

/** Stands in the place of a list without rows. */
export const Empty = ({text}: {text: string}) => (
  <View style={styles.place}>
    <Image source={remoteImages.noData} style={styles.picture} />
    <Text style={styles.text}>{text}</Text>
  </View>
)

const styles = StyleSheet.create({
  place: {paddingVertical: 80, alignItems: 'center', gap: gap.m},
  picture: {width: 120, height: 120},
  text: {fontSize: font.m, color: color.faint},
})
