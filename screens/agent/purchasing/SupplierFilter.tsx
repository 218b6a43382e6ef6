import type {RegisteredSupplier} from '@/api/suppliers'
import {FilterBar, FilterLabel} from '@/components/FilterBar'
import {Picker} from '@/components/Picker'
import {SearchBox} from '@/components/SearchBar'

export interface SupplierSearch {
  factoryName: string
  /** Empty while none is chosen. */
  supplierType: number | ''
}

export const anySupplier: SupplierSearch = {factoryName: '', supplierType: ''}

const types = [
  {value: 10, label: '传统供应商'},
  {value: 20, label: '宴席供应商'},
  {value: 30, label: '传统+宴席'},
]

/** Lists and maps word the last type in another way. */
export const typeText = ({supplierType}: RegisteredSupplier) =>
  supplierType === 30 ? '传统+宴席供应商' : types.find(({value}) => value === supplierType)?.label

interface SupplierFilterProps {
  filter: SupplierSearch
  edit: (change: Partial<SupplierSearch>) => void
  search: () => void
}

/** Narrows down the suppliers of the platform. */
export const SupplierFilter = ({filter, edit, search}: SupplierFilterProps) => (
  <FilterBar onSearch={search}>
    <Picker
      title="类型"
      options={types}
      value={[filter.supplierType]}
      onPick={({value}) => edit({supplierType: Number(value)})}
    >
      <FilterLabel>
        {`类型:${types.find(({value}) => value === filter.supplierType)?.label ?? ''}`}
      </FilterLabel>
    </Picker>
    <SearchBox
      value={filter.factoryName}
      onChange={factoryName => edit({factoryName})}
      onSearch={search}
      placeholder="请输入供应商名称"
    />
  </FilterBar>
)
