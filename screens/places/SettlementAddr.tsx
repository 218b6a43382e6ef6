import {StyleSheet, Text} from 'react-native'
import type {DeliveryAddress} from '@/api/addr'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {useRecord} from '@/components/useRecord'
import {toast} from '@/core/dialogs'
import {addr} from '@/models/addr'
import {run} from '@/models/run'
import {servicePlace} from '@/models/servicePlace'
import {stateOf} from '@/models/store'
import type {ScreenProps} from '../routes'
import {AddressPage} from './AddressPage'
import {SavedAddress} from './SavedAddress'

/** Where a checkout gets its address: the server says which ones are delivered to. */
export default function SettlementAddr({navigation, route}: ScreenProps<'SettlementAddr'>) {
  const {data, loadAnew, retry} = useRecord(listSettlementAddr, {loading: '加载中....'})
  const {availableAddr = [], unavailableAddr = [], availableDistrict = []} = data ?? {}
  const callback = () => void loadAnew()

  const pick = (address: DeliveryAddress) => {
    route.params.saveAddr?.(address)
    navigation.goBack()
  }

  const add = () => navigation.navigate('EditAddress', {title: '新增地址', callback})
  const edit = (data: DeliveryAddress) =>
    navigation.navigate('EditAddress', {pageType: 1, title: '修改地址', data, callback})

  return (
    <Screen title="选择收货地址" retry={retry}>
      <AddressPage
        isEmpty={data !== undefined && availableAddr.length + unavailableAddr.length === 0}
        onAdd={add}
      >
        <Text style={styles.note}>
          销售区域：{availableDistrict.map(({name}) => name).join('，')}
        </Text>
        {availableAddr.map(address => (
          <SavedAddress
            key={address.id}
            address={address}
            onPress={() => pick(address)}
            onEdit={() => edit(address)}
          />
        ))}
        {unavailableAddr.length > 0 && <Text style={styles.note}>* 以下地址超出配送范围</Text>}
        {unavailableAddr.map(address => (
          <SavedAddress
            key={address.id}
            address={address}
            isOutOfReach
            onPress={() => toast.fail('该地址超出配送范围')}
            onEdit={() => edit(address)}
          />
        ))}
      </AddressPage>
    </Screen>
  )
}

/** Split by what the service place delivers to. */
async function listSettlementAddr() {
  const {latitude, longitude} = stateOf('addr')
  const params = {...servicePlace(), latitude, longitude}
  return await run(addr).listAddrByDistanceType({params})
}

const styles = StyleSheet.create({
  note: {
    paddingHorizontal: gap.l,
    paddingVertical: gap.m,
    fontSize: font.m,
    lineHeight: 20,
    color: color.soft,
  },
})
