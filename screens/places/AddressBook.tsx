import {type NavigationProp, useNavigation} from '@react-navigation/native'
import type {DeliveryAddress} from '@/api/addr'
import {Retry} from '@/components/Retry'
import {useRecord} from '@/components/useRecord'
import {addr} from '@/models/addr'
import {run} from '@/models/run'
import {useModel} from '@/models/store'
import type {Routes} from '../routes'
import {AddressPage} from './AddressPage'
import {SavedAddress} from './SavedAddress'

const quiet = {loading: false, refused: false, lost: false} as const

/**
 * The signed-in user's own addresses. A tap edits one, or picks it where a screen asks for that.
 * The list of an earlier visit shows until the new one has come.
 */
export function AddressBook({onPick}: {onPick?: (address: DeliveryAddress) => void}) {
  const navigation = useNavigation<NavigationProp<Routes>>()
  const addrList = useModel('addr', addr => addr.addrList)
  const {data, loadAnew, retry} = useRecord(
    () => run(addr).listAddr(),
    onPick ? quiet : {loading: '加载中....'},
  )

  const callback = () => void loadAnew()
  const add = () => navigation.navigate('EditAddress', {title: '新增地址', callback})
  const edit = (data: DeliveryAddress) =>
    navigation.navigate('EditAddress', {pageType: 1, title: '修改地址', data, callback})
  return (
    <AddressPage isEmpty={data?.length === 0} onAdd={add}>
      {addrList.length === 0 && retry && <Retry again={retry} />}
      {addrList.map(address => (
        <SavedAddress
          key={address.id}
          address={address}
          onPress={() => (onPick ?? edit)(address)}
          onEdit={onPick ? undefined : () => edit(address)}
        />
      ))}
    </AddressPage>
  )
}
