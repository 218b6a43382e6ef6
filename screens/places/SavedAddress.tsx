import {StyleSheet, Text, View} from 'react-native'
import type {DeliveryAddress} from '@/api/addr'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {color, font, gap, radius} from '@/components/theme'

interface SavedAddressProps {
  address: DeliveryAddress
  onPress: () => void
  /** What the pencil does; without it there is none. */
  onEdit?: () => void
  /** Nobody delivers there. */
  isOutOfReach?: boolean
}

/** One of the places where somebody can have goods delivered. */
export function SavedAddress({address, onPress, onEdit, isOutOfReach}: SavedAddressProps) {
  const {realName, cellphone, tagId, tagName, poi} = address
  const faded = isOutOfReach && styles.faded
  // Forms send "no tag" as an empty text, and so some servers keep it.
  const hasTag = tagId != null && String(tagId) !== ''
  const tagColor = address.color || (isOutOfReach ? color.hint : color.link)
  return (
    <View style={styles.row}>
      <Button style={styles.address} onPress={onPress}>
        <Text style={[styles.person, faded]}>{`${realName} ${cellphone}`}</Text>
        <View style={styles.place}>
          {hasTag && <Text style={[styles.tag, {backgroundColor: tagColor}]}>{tagName}</Text>}
          <Text style={[styles.poi, faded]} numberOfLines={1}>
            {poi}
          </Text>
        </View>
      </Button>
      {onEdit && (
        <Button style={styles.pencil} onPress={onEdit} aria-label={`修改${poi}`}>
          <Icon name="md-create" size={20} color={color.faint} />
        </Button>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    backgroundColor: color.card,
    borderBottomWidth: 1,
    borderBottomColor: color.line,
  },
  address: {flex: 1, minWidth: 0, paddingVertical: gap.m, paddingHorizontal: gap.l, gap: gap.s},
  person: {fontSize: font.l, color: color.text},
  place: {flexDirection: 'row', alignItems: 'center', gap: gap.s},
  tag: {
    paddingHorizontal: gap.s,
    borderRadius: radius.s,
    overflow: 'hidden',
    fontSize: font.xs,
    lineHeight: 18,
    color: '#fff',
  },
  poi: {flexShrink: 1, fontSize: font.m, color: color.soft},
  faded: {color: color.hint},
  pencil: {width: 52, alignItems: 'center', justifyContent: 'center'},
})
