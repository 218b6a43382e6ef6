import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {FilterBar} from '@/components/FilterBar'
import {SearchBox} from '@/components/SearchBar'
import {gap} from '@/components/theme'

interface Names {
  productName: string
  supplierName: string
}

interface ProductFilterProps {
  list: {
    filter: Names
    edit: (change: Partial<Names>) => void
    search: () => void
  }
  /** More to choose by. */
  children?: ReactNode
}

/** Looks for goods by their own name and by their supplier's. */
export function ProductFilter({list, children}: ProductFilterProps) {
  const {filter, edit} = list
  const search = () => list.search()
  return (
    <FilterBar onSearch={search}>
      <View style={styles.names}>
        <SearchBox
          value={filter.productName}
          onChange={productName => edit({productName})}
          onSearch={search}
          placeholder="请输入商品名称"
          style={styles.name}
        />
        <SearchBox
          value={filter.supplierName}
          onChange={supplierName => edit({supplierName})}
          onSearch={search}
          placeholder="请输入供应商名称"
          style={styles.name}
        />
      </View>
      {children}
    </FilterBar>
  )
}

const styles = StyleSheet.create({
  names: {flex: 1, gap: gap.s},
  name: {flex: 0},
})
