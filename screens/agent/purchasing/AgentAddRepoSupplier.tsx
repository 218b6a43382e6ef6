import {useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {agentSupplier} from '@/api/suppliers'
import {Field} from '@/components/Field'
import {OutlineButton} from '@/components/OutlineButton'
import {Picker} from '@/components/Picker'
import {color, font, gap} from '@/components/theme'
import {useOptions} from '@/components/useOptions'
import {toast} from '@/core/dialogs'
import type {ScreenProps} from '../../routes'
import {warehouseText} from './kinds'
import {SupplierEditor} from './SupplierEditor'

const notice = {
  text: '宴席仓库供应商仅用于宴席订单出库',
  explanation:
    '宴席供应商有如下用途：\n' +
    '主要用于宴席产品关联仓库里的商品，提货单分拣时自动生成出库单，其他情况暂未使用，请添加时注意\n',
}

/** Makes one of the agent's warehouses a supplier, or changes how to reach it. */
export default function AgentAddRepoSupplier({
  navigation,
  route,
}: ScreenProps<'agentAddRepoSupplier'>) {
  const {item, callback} = route.params ?? {}
  const [warehouse, setWarehouse] = useState(item?.agentRepository ?? null)

  const {rows: warehouses, onOpen} = useOptions(() => agentSupplier.getAgentRepositoryList({}), {
    refused: ({msg}) => toast.fail(`加载仓库错误：${msg}`),
  })
  const picker = (
    <Picker
      title="关联仓库"
      options={warehouses.map(each => ({label: warehouseText(each), value: each.id}))}
      value={warehouse ? [warehouse.id] : []}
      onOpen={onOpen}
      onPick={({value}) => setWarehouse(warehouses.find(({id}) => id === value)!)}
      verb="关联"
    >
      <OutlineButton text={warehouse ? '修改' : '关联仓库'} tint={color.link} />
    </Picker>
  )
  return (
    <SupplierEditor
      title={item ? '编辑宴席仓库' : '添加宴席仓库'}
      noun="仓库"
      notice={notice}
      supplier={item}
      more={
        <Field label="关联仓库：">
          <View style={styles.warehouse}>
            <Text style={styles.text}>{warehouseText(warehouse)}</Text>
            {!item && picker}
          </View>
        </Field>
      }
      rest={warehouse}
      send={contact =>
        item
          ? agentSupplier.updateRepositorySupplier({...contact, agentSupplierId: item.id})
          : agentSupplier.addRepositorySupplier({...contact, repositoryId: warehouse?.id ?? ''})
      }
      onSaved={contact => {
        callback?.(item && contact)
        navigation.goBack()
      }}
      onLost={() => callback?.()}
    />
  )
}

const styles = StyleSheet.create({
  warehouse: {flexDirection: 'row', alignItems: 'center', gap: gap.s},
  text: {flexShrink: 1, fontSize: font.m, color: color.text},
})
