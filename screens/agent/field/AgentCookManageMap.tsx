import {useState} from 'react'
import {cookManage} from '@/api/cookManage'
import {BarButton} from '@/components/BarButton'
import {FilterBar} from '@/components/FilterBar'
import {MapView} from '@/components/MapView'
import {Screen} from '@/components/Screen'
import {SearchBox} from '@/components/SearchBar'
import {useMapSearch} from '@/parts/places/useMapSearch'
import type {ScreenProps} from '../../routes'
import {CustomerMarker} from './CustomerMarker'
import {lastFix} from './positions'

/** The cooks around the phone. */
export default function AgentCookManageMap({navigation}: ScreenProps<'AgentCookManageMap'>) {
  const [start] = useState(lastFix)
  const [merchantName, setName] = useState('')
  const {rows, search, follow} = useMapSearch(
    center => cookManage.getCookByLntLat({...center, merchantName}),
    start,
  )
  return (
    <Screen
      title="厨师管理"
      rightView={
        <BarButton text="列表模式" onPress={() => navigation.replace('AgentCookManage')} />
      }
    >
      <FilterBar onSearch={() => void search()}>
        <SearchBox
          value={merchantName}
          onChange={setName}
          onSearch={() => void search()}
          placeholder="请输入厨师姓名"
        />
      </FilterBar>
      <MapView
        center={start}
        zoomLevel={16}
        locationMode="normal"
        overlookDisabled
        onStatusChange={follow}
      >
        {rows.map(cook => (
          <CustomerMarker
            key={cook.id}
            at={cook}
            look="cook"
            name={cook.realName}
            facts={[
              ['厨师：', cook.realName],
              ['电话：', cook.cellphone],
              ['地址：', cook.address],
            ]}
            onOpen={() => navigation.navigate('AgentCookManageDetail', {id: cook.id})}
          />
        ))}
      </MapView>
    </Screen>
  )
}
