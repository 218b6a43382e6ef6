import {Screen} from '@/components/Screen'
import {AddressBook} from './AddressBook'

export default function Address() {
  return (
    <Screen title="收货地址">
      <AddressBook />
    </Screen>
  )
}
