import {Image, StyleSheet, Text} from 'react-native'
import {color, font, gap, radius} from '@/components/theme'

interface IllustratedProps {
  /** Its place stays, empty, where there is no picture. */
  url: string | null | undefined
  text: string
}

/** A large picture with what there is to say about it. */
export const Illustrated = ({url, text}: IllustratedProps) => (
  <>
    <Image source={{uri: url || undefined}} style={styles.picture} />
    {text ? <Text style={styles.text}>{text}</Text> : null}
  </>
)

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    aspectRatio: 7 / 6,
    marginVertical: gap.s,
    borderRadius: radius.m,
    backgroundColor: color.page,
  },
  text: {fontSize: font.l, lineHeight: 24, color: color.text},
})
