import {Image, type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {color, font, gap, radius} from '@/components/theme'

interface PhotoSquareProps {
  url: string | null | undefined
  /** What belongs here while there is no photo. */
  label: string
  /** The photo keeps it, where several would look alike. */
  keepsLabel?: boolean
  /** Its size, where it isn't a small square. */
  style?: StyleProp<ViewStyle>
  onPress: () => void
}

/** How a place for one photo looks, with the photo and without. */
export const PhotoSquare = ({url, label, keepsLabel, style, onPress}: PhotoSquareProps) => (
  <Button style={[styles.slot, style]} onPress={onPress} aria-label={label}>
    {url ? (
      <>
        <Image source={{uri: url}} style={styles.photo} />
        {keepsLabel && <Text style={styles.name}>{label}</Text>}
      </>
    ) : (
      <View style={styles.empty}>
        <Icon name="ios-camera" size={28} color={color.hint} />
        <Text style={styles.label}>{label}</Text>
      </View>
    )}
  </Button>
)

const styles = StyleSheet.create({
  slot: {
    width: 80,
    height: 80,
    borderRadius: radius.m,
    backgroundColor: color.page,
    overflow: 'hidden',
  },
  photo: {width: '100%', height: '100%'},
  name: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: color.veil,
    textAlign: 'center',
    fontSize: font.s,
    lineHeight: 24,
    color: '#fff',
  },
  empty: {
    flex: 1,
    gap: gap.xs,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: color.hint,
    borderRadius: radius.m,
  },
  label: {fontSize: font.xs, color: color.faint},
})
