import {StyleSheet, Text} from 'react-native'
import {Picture} from '@/components/Picture'
import {color, font, gap, radius} from '@/components/theme'

interface IllustratedProps {
  url: string | null | undefined
  text: string
}

/** A large picture with what there is to say about it. */
export const Illustrated = ({url, text}: IllustratedProps) => (
  <>
    <Picture url={url} isFull style={styles.picture} />
    {text ? <Text style={styles.text}>{text}</Text> : null}
  </>
)

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    aspectRatio: 7 / 6,
    marginVertical: gap.s,
    borderRadius: radius.m,
  },
  text: {fontSize: font.l, lineHeight: 24, color: color.text},
})
