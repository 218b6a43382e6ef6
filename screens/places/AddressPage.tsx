import type {ReactNode} from 'react'
import {StyleSheet, Text} from 'react-native'
import {Button} from '@/components/Button'
import {Empty} from '@/components/Empty'
import {Icon} from '@/components/Icon'
import {bottomInset} from '@/components/metrics'
import {Page} from '@/components/Page'
import {color, font, gap} from '@/components/theme'

interface AddressPageProps {
  /** The server has said that there are none. */
  isEmpty: boolean
  onAdd: () => void
  children: ReactNode
}

/** A list of addresses, and at its foot the way to a new one. */
export const AddressPage = ({isEmpty, onAdd, children}: AddressPageProps) => (
  <Page bar={<AddBar onPress={onAdd} />}>
    {children}
    {isEmpty && <Empty />}
  </Page>
)

const AddBar = ({onPress}: {onPress: () => void}) => (
  <Button style={styles.bar} onPress={onPress}>
    <Icon name="md-add-circle" size={20} color={color.link} />
    <Text style={styles.text}>新增地址</Text>
  </Button>
)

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
