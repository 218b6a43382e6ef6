import {useState} from 'react'
import {cookManage} from '@/api/cookManage'
import {BarButton} from '@/components/BarButton'
import {FilterBar} from '@/components/FilterBar'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {SearchBox} from '@/components/SearchBar'
import {useFiltered} from '@/components/useFiltered'
import {viewPicture} from '@/parts/photos/viewPicture'
import {cookAddress} from '@/parts/places/addressText'
import type {ScreenProps} from '../../routes'
import {CustomerCard} from './CustomerCard'
import {servicePoint} from './positions'

/** The cooks around the service place, the nearest first. */
export default function AgentCookManage({
  navigation,
}: ScreenProps<'AgentCookManage' | 'AgentCookManageApplyList'>) {
  const [point] = useState(servicePoint)
  const cooks = useFiltered(
    ask => cookManage.getCookByLntLatPage({...ask, ...point}),
    {realName: ''},
    {refused: false},
  )
  const search = () => cooks.search()
  return (
    <Screen
      title="厨师管理"
      rightView={
        <BarButton text="地图模式" onPress={() => navigation.replace('AgentCookManageMap')} />
      }
    >
      <FilterBar onSearch={search}>
        <SearchBox
          value={cooks.filter.realName}
          onChange={realName => cooks.edit({realName})}
          onSearch={search}
          placeholder="请输入厨师姓名"
        />
      </FilterBar>
      <PagedList
        list={cooks}
        row={({id, realName, profileImgUrl, cellphone, distance, ...place}) => (
          <CustomerCard
            name={realName}
            imgUrl={profileImgUrl}
            facts={[
              ['电话：', cellphone],
              ['地址：', cookAddress(place)],
              ['距离', `${distance}米`],
            ]}
            onPress={() => navigation.navigate('AgentCookManageDetail', {id})}
            onPicture={viewPicture(navigation)}
          />
        )}
        empty="附近暂无厨师"
      />
    </Screen>
  )
}
