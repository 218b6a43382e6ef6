import {factoryAgentSupplier} from '@/api/suppliers'
import {FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {PopupMenu} from '@/components/PopupMenu'
import {Screen} from '@/components/Screen'
import {SwipeRow} from '@/components/SwipeRow'
import {color} from '@/components/theme'
import {usePaged} from '@/components/usePaged'
import {termFacts} from '@/parts/suppliers/termFacts'
import {useParting} from '@/parts/suppliers/useParting'
import type {ScreenProps} from '../routes'

/** To whom the supplier sells. */
export default function FactoryAgentSupplier({navigation}: ScreenProps<'factoryAgentSupplier'>) {
  const list = usePaged(factoryAgentSupplier.getPage, {}, {refused: false})
  const reload = () => void list.loadInPlace()
  const part = useParting('factory', {on: list})
  const menu = [
    {text: '申请记录', onPress: () => navigation.navigate('factoryAgentSupplierApply')},
    {text: '添加代理商', onPress: () => navigation.navigate('factoryAddAgentSupplierList')},
  ]
  return (
    <Screen title="代理商管理" rightView={<PopupMenu label="更多" items={menu} />}>
      <PagedList
        list={list}
        row={relation => (
          <SwipeRow
            key={relation.id}
            actions={[
              {
                text: '修改合约',
                tint: color.warn,
                onPress: () => navigation.navigate('factoryModifyAgentSupplier', {item: relation}),
              },
              {
                text: '解除关系',
                tint: color.price,
                onPress: () => void part(relation.id, relation.agentName),
              },
            ]}
          >
            <FactRow
              facts={[['代理商：', relation.agentName], ...termFacts(relation)]}
              onPress={() =>
                navigation.navigate('factoryAgentSupplierDetail', {
                  item: relation,
                  callback: reload,
                })
              }
            />
          </SwipeRow>
        )}
      />
    </Screen>
  )
}
