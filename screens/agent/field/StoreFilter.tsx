import {FilterBar, FilterChoice} from '@/components/FilterBar'
import {SearchBox} from '@/components/SearchBar'
import {merchantRankArr} from './stores'

export interface StoreSearch {
  merchantName: string
  /** Empty: of every rank. */
  merchantRank: string
}

export const anyStore: StoreSearch = {merchantName: '', merchantRank: ''}

interface StoreFilterProps {
  filter: StoreSearch
  edit: (change: Partial<StoreSearch>) => void
  search: () => void
}

/** Narrows down the stores around, on their list and on their map. */
export const StoreFilter = ({filter, edit, search}: StoreFilterProps) => (
  <FilterBar onSearch={search}>
    <SearchBox
      value={filter.merchantName}
      onChange={merchantName => edit({merchantName})}
      onSearch={search}
      placeholder="请输入门店名称"
    />
    <FilterChoice
      title="级别"
      options={merchantRankArr}
      value={filter.merchantRank}
      onChange={merchantRank => edit({merchantRank})}
      verb="设置"
    />
  </FilterBar>
)
