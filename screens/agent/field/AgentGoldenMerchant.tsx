import {useState} from 'react'
import {merchantManage, type NearbyMerchant} from '@/api/merchantManage'
import {BarButton} from '@/components/BarButton'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {useFiltered} from '@/components/useFiltered'
import {withFields} from '@/core/rows'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../../routes'
import {CustomerCard} from './CustomerCard'
import {servicePoint} from './positions'
import {anyStore, StoreFilter} from './StoreFilter'
import {storeFacts} from './stores'

/** The stores around the service place, the nearest first. */
export default function AgentGoldenMerchant({navigation}: ScreenProps<'AgentGoldenMerchant'>) {
  const [point] = useState(servicePoint)
  const stores = useFiltered(
    ask => merchantManage.getMerchantByLntLatPage({...ask, ...point}),
    anyStore,
    {refused: false},
  )
  const callback = (changed: NearbyMerchant) =>
    stores.change(rows => withFields(rows, changed.id, changed))
  return (
    <Screen
      title="门店管理"
      rightView={
        <BarButton text="地图模式" onPress={() => navigation.replace('AgentGoldenMerchantMap')} />
      }
    >
      <StoreFilter filter={stores.filter} edit={stores.edit} search={() => stores.search()} />
      <PagedList
        list={stores}
        row={store => (
          <CustomerCard
            name={store.merchantName}
            imgUrl={store.merchantImgUrl}
            facts={[...storeFacts(store), ['距离', `${store.distance}米`]]}
            onPress={() =>
              navigation.navigate('AgentGoldenMerchantDetail', {id: store.id, callback})
            }
            onPicture={viewPicture(navigation)}
          />
        )}
        empty="附近暂无门店"
      />
    </Screen>
  )
}
