import {StyleSheet, Text, View} from 'react-native'
import type {DeliveryAddress} from '@/api/addr'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {color, font, gap} from '@/components/theme'
import {doorAddress} from './addressText'

interface AddressChoiceProps {
  address?: DeliveryAddress
  onPress: () => void
}

/** Where an order goes, and the way to another address. */
export const AddressChoice = ({address, onPress}: AddressChoiceProps) => (
  <Button style={styles.row} onPress={onPress}>
    <View style={styles.text}>
      {address && (
        <Text style={styles.person}>
          {address.realName}
          {'    '}
          {address.cellphone}
        </Text>
      )}
      <Text style={styles.place}>{address ? doorAddress(address) : '请选择地址'}</Text>
    </View>
    <Icon name="ios-arrow-forward" size={18} color={color.hint} />
  </Button>
)

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    paddingVertical: gap.m,
    paddingHorizontal: gap.l,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.s,
    backgroundColor: color.card,
  },
  text: {flex: 1, gap: gap.xs},
  person: {fontSize: font.l, fontWeight: 'bold', color: color.text},
  place: {fontSize: font.m, lineHeight: 20, color: color.soft},
})
