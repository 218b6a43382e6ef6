import {type AgentSupplier, agentSupplier} from '@/api/suppliers'
import {FilterBar, FilterChoice} from '@/components/FilterBar'
import {PagedList} from '@/components/PagedList'
import {PopupMenu} from '@/components/PopupMenu'
import {Screen} from '@/components/Screen'
import {SearchBox} from '@/components/SearchBar'
import {SwipeRow} from '@/components/SwipeRow'
import {color} from '@/components/theme'
import {useFiltered} from '@/components/useFiltered'
import {withFields} from '@/core/rows'
import {useParting} from '@/parts/suppliers/useParting'
import type {ScreenProps} from '../../routes'
import {editSupplier} from './kinds'
import {SupplierRow} from './SupplierRow'

const types = [
  {value: 0, label: '全部'},
  {value: 10, label: '普通供应商'},
  {value: 20, label: '宴席供应商'},
  {value: 30, label: '跨区供应商'},
]

/** From whom the agent buys. */
export default function AgentAgentSupplier({navigation}: ScreenProps<'agentAgentSupplier'>) {
  const list = useFiltered(
    agentSupplier.getPage,
    {supplierType: 0, supplierName: ''},
    {refused: false},
  )
  const {filter, edit, search} = list
  const reload = () => void list.loadInPlace()
  const part = useParting('agent', {on: list})

  const open = (supplier: AgentSupplier) =>
    navigation.navigate('agentAgentSupplierDetail', {
      item: supplier,
      callback(changed) {
        if (!changed) return reload()
        list.change(rows => withFields(rows, supplier.id, changed))
      },
    })

  const menu = [
    {text: '申请记录', onPress: () => navigation.navigate('agentAgentSupplierApply')},
    {text: '关联供应商', onPress: () => navigation.navigate('agentAddAgentSupplierList')},
    {
      text: '添加宴席仓库',
      onPress: () =>
        navigation.navigate('agentAddRepoSupplier', {callback: () => void list.refresh()}),
    },
  ]
  return (
    <Screen title="供应商管理" rightView={<PopupMenu label="更多" items={menu} />}>
      <FilterBar onSearch={() => search()}>
        <SearchBox
          value={filter.supplierName}
          onChange={supplierName => edit({supplierName})}
          onSearch={() => search()}
          placeholder="请输入供应商名称"
        />
        <FilterChoice
          title="类型"
          options={types}
          value={filter.supplierType}
          onChange={supplierType => edit({supplierType})}
          verb="选择"
        />
      </FilterBar>
      <PagedList
        list={list}
        row={supplier => (
          <SwipeRow
            key={supplier.id}
            actions={[
              {
                text: '修改',
                tint: color.warn,
                onPress: () => editSupplier(navigation, supplier, reload),
              },
              {
                text: '解除关系',
                tint: color.price,
                onPress: () => void part(supplier.id, supplier.factoryName),
              },
            ]}
          >
            <SupplierRow supplier={supplier} onPress={() => open(supplier)} />
          </SwipeRow>
        )}
      />
    </Screen>
  )
}
