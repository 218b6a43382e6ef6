import {reserveOrders} from '@/api/reserveOrders'
import {FactRow} from '@/components/Facts'
import {FilterBar} from '@/components/FilterBar'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {SearchBox} from '@/components/SearchBar'
import {useFiltered} from '@/components/useFiltered'
import {merchantRankMap} from '@/core/codes'
import type {ScreenProps} from '../routes'

/** Picks one of the agent's stores of a rank. */
export default function FeastReserveOrderSelectMerchant({
  navigation,
  route,
}: ScreenProps<'feastReserveOrderSelectMerchant'>) {
  const {merchantRank, callback} = route.params
  const stores = useFiltered(
    reserveOrders.agent.merchantList,
    {keyword: '', merchantRank},
    {refused: false},
  )
  const search = () => stores.search()
  return (
    <Screen title="宴席开单-选择店铺">
      <FilterBar onSearch={search}>
        <SearchBox
          value={stores.filter.keyword}
          onChange={keyword => stores.edit({keyword})}
          onSearch={search}
          placeholder="请输入商户名称电话"
          maxLength={11}
        />
      </FilterBar>
      <PagedList
        list={stores}
        row={store => (
          <FactRow
            facts={[
              ['名称：', store.merchantName],
              ['电话：', store.cellphone],
              ['地址：', store.address],
              ['级别：', merchantRankMap[store.merchantRank]],
            ]}
            onPress={() => {
              callback?.(store)
              navigation.goBack()
            }}
          />
        )}
      />
    </Screen>
  )
}
