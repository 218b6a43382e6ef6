import {useState} from 'react'
import {merchantManage} from '@/api/merchantManage'
import {BarButton} from '@/components/BarButton'
import {Field} from '@/components/Field'
import {MapView} from '@/components/MapView'
import {Screen} from '@/components/Screen'
import {Switch} from '@/components/Switch'
import {useMapSearch} from '@/parts/places/useMapSearch'
import type {ScreenProps} from '../../routes'
import {lastFix} from './positions'
import {anyStore, StoreFilter} from './StoreFilter'
import {StoreMarker, StoreRange} from './StoreMarker'
import {isGold} from './stores'

/** The stores around the phone, and how far the gold ones reach. */
export default function AgentGoldenMerchantMap({
  navigation,
}: ScreenProps<'AgentGoldenMerchantMap'>) {
  const [start] = useState(lastFix)
  const [filter, setFilter] = useState(anyStore)
  const [showsRange, setShowsRange] = useState(false)
  const {rows, search, follow} = useMapSearch(
    center => merchantManage.getMerchantByLntLat({...filter, ...center}),
    start,
  )
  return (
    <Screen
      title="门店管理"
      rightView={
        <BarButton text="列表模式" onPress={() => navigation.replace('AgentGoldenMerchant')} />
      }
    >
      <StoreFilter
        filter={filter}
        edit={change => setFilter({...filter, ...change})}
        search={() => void search()}
      />
      <Field label="显示范围">
        <Switch label="显示范围" value={showsRange} onChange={setShowsRange} />
      </Field>
      <MapView
        center={start}
        zoomLevel={20}
        locationMode="normal"
        overlookDisabled
        onStatusChange={follow}
      >
        {showsRange &&
          rows.filter(isGold).map(store => <StoreRange key={store.id} store={store} />)}
        {rows.map(store => (
          <StoreMarker
            key={store.id}
            store={store}
            look={isGold(store) ? 'goldStore' : 'store'}
            onOpen={() => navigation.navigate('AgentGoldenMerchantDetail', {id: store.id})}
          />
        ))}
      </MapView>
    </Screen>
  )
}
