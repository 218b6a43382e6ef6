import {custUserAddr, type DeliveryAddress} from '@/api/addr'
import {Screen} from '@/components/Screen'
import {useRecord} from '@/components/useRecord'
import type {ScreenProps} from '../routes'
import {AddressPage} from './AddressPage'
import {SavedAddress} from './SavedAddress'

/** The addresses of the customer for whom an agent, a store or a cook opens an order. */
export default function FeastReserveOrderAddr({
  navigation,
  route,
}: ScreenProps<'feastReserveOrderAddr'>) {
  const {userId, realName = '', cellphone = '', saveAddr} = route.params

  const {data, loadAnew, retry} = useRecord(
    () => custUserAddr.getCustUserAddrLit({userId: userId ?? ''}),
    {loading: '加载中....', refused: false},
  )

  const pick = (address: DeliveryAddress) => {
    saveAddr?.(address)
    navigation.goBack()
  }

  const add = () =>
    navigation.navigate('EditAddress', {
      title: '新增地址',
      pageType: 2,
      userId,
      realName,
      cellphone,
      callback: () => void loadAnew(),
    })

  return (
    <Screen title="选择收货地址" retry={retry}>
      <AddressPage isEmpty={data?.length === 0} onAdd={add}>
        {data?.map(address => (
          <SavedAddress key={address.id} address={address} onPress={() => pick(address)} />
        ))}
      </AddressPage>
    </Screen>
  )
}
