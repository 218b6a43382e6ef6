import {StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {color, font, gap} from '@/components/theme'

interface PlaceRowProps {
  name: string
  address: string
  onPress: () => void
}

export function PlaceRow({name, address, onPress}: PlaceRowProps) {
  return (
    <Button style={styles.row} onPress={onPress}>
      <Icon name="md-pin" size={20} color={color.link} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <Text style={styles.address} numberOfLines={1}>
          {address}
        </Text>
      </View>
    </Button>
  )
}

const styles = StyleSheet.create({
  row: {
    paddingLeft: gap.l,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.m,
    backgroundColor: color.card,
  },
  texts: {
    flex: 1,
    paddingVertical: gap.m,
    paddingRight: gap.l,
    gap: gap.xs,
    borderBottomWidth: 1,
    borderBottomColor: color.line,
  },
  name: {fontSize: font.l, color: color.text},
  address: {fontSize: font.s, color: color.faint},
})
