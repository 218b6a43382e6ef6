import {factoryAgentOrder} from '@/api/purchaseOrders'
import {FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {color} from '@/components/theme'
import {useAside} from '@/components/useAside'
import {usePaged} from '@/components/usePaged'
import {withFields} from '@/core/rows'
import {LockSign} from '@/parts/goods/LineSign'
import type {ScreenProps} from '../routes'

/** Where a product has gone, order by order. A locked line changes no more. */
export default function FactoryAgentOrderItemStatistics({
  route,
}: ScreenProps<'factoryAgentOrderItemStatistics'>) {
  const {factoryProductId} = route.params
  const items = usePaged(factoryAgentOrder.getShippedItems, {factoryProductId}, {refused: false})
  const setFlag = useAside<number>({
    // Who works his way down the list stays where he is, also after a lost answer.
    on: {loadAnew: items.loadInPlace, loadInPlace: items.loadInPlace},
    show: (id, checkFlag) => items.change(rows => withFields(rows, id, {checkFlag})),
    async send(orderItemId, checkFlag) {
      await factoryAgentOrder.updateCheckFlag({orderItemId, checkFlag})
    },
  })
  return (
    <Screen title="发货商品统计-明细">
      <PagedList
        list={items}
        row={({id, orderNo, productName, checkFlag, ...item}) => {
          const isLocked = checkFlag === 1
          return (
            <FactRow
              facts={[
                ['订单号：', orderNo],
                ['产品名：', productName],
                [
                  ['数量：', `${item.count}${item.factoryProductUnitName}`],
                  ['金额：', item.amount, color.ok],
                ],
                ['主家名：', item.realName],
                ['提货时间：', item.pickUpTime],
              ]}
              isTinted={isLocked}
            >
              <LockSign
                isLocked={isLocked}
                showsAction
                name={orderNo}
                onPress={() => void setFlag(id, isLocked ? 0 : 1, checkFlag)}
              />
            </FactRow>
          )
        }}
      />
    </Screen>
  )
}
