import {StyleSheet, Text} from 'react-native'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {bottomInset} from '@/components/metrics'
import {color, font, gap} from '@/components/theme'

/** The bar at the foot of every list of addresses. */
export function AddAddressBar({onPress}: {onPress: () => void}) {
  return (
    <Button style={styles.bar} onPress={onPress}>
      <Icon name="md-add-circle" size={20} color={color.link} />
      <Text style={styles.text}>新增地址</Text>
    </Button>
  )
}

const styles = StyleSheet.create({
  bar: {
    height: 48 + bottomInset,
    paddingBottom: bottomInset,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: gap.s,
    backgroundColor: color.card,
    borderTopWidth: 1,
    borderTopColor: color.line,
  },
  text: {fontSize: font.l, color: color.link},
})
