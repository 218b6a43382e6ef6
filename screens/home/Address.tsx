import {ScrollView} from 'react-native'
import type {DeliveryAddress} from '@/api/addr'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {useOpening} from '@/components/useOpening'
import {accept} from '@/core/reply'
import {dispatch, useModel} from '@/models/store'
import type {ScreenProps} from '../routes'
import {AddAddressBar} from './AddAddressBar'
import {AddressRow} from './AddressRow'

/** The user's own delivery addresses. */
export default function Address({navigation}: ScreenProps<'Address'>) {
  const addrList = useModel('addr', addr => addr.addrList)

  const load = useAction(
    async () => accept(await dispatch({type: 'addr/listAddr', payload: {params: {}}})),
    {loading: '加载中....'},
  )
  useOpening(load)

  const edit = (data: DeliveryAddress) =>
    navigation.navigate('EditAddress', {pageType: 1, title: '修改地址', data})

  return (
    <Screen title="收货地址">
      <ScrollView>
        {addrList.map(address => (
          <AddressRow
            key={address.id}
            address={address}
            onPress={() => edit(address)}
            onEdit={() => edit(address)}
          />
        ))}
      </ScrollView>
      <AddAddressBar onPress={() => navigation.navigate('EditAddress', {title: '新增地址'})} />
    </Screen>
  )
}
