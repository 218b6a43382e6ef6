import {useState} from 'react'
import {takeBills} from '@/api/takeBills'
import {DateRange} from '@/components/DateRange'
import {FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {color} from '@/components/theme'
import {usePaged} from '@/components/usePaged'
import {thisMonth} from '@/core/dates'
import type {ScreenProps} from '../routes'

/** What the take bills of some days call for, product by product. */
export default function AgentFeastTakeBillStatistics({
  navigation,
}: ScreenProps<'AgentFeastTakeBillStatistics'>) {
  const [days, setDays] = useState(thisMonth)
  const range = {startDate: days.from, endDate: days.to}
  const products = usePaged(takeBills.sumCustFeastTakeBillPageList, range, {refused: false})
  return (
    <Screen title="提货商品统计">
      <DateRange label="下单时间：" value={days} onChange={setDays} />
      <PagedList
        list={products}
        keyExtractor={({feastProductId}) => String(feastProductId)}
        row={product => (
          <FactRow
            facts={[
              ['产品名：', product.productName],
              ['供应商：', product.supplierName],
              ['分类：', product.categoryName],
              [
                ['订单数：', `${product.count}${product.productUnitName}`],
                ['订单份数：', product.orderLogCount],
              ],
              ['订单金额：', product.orderLogItemAmount, color.price],
              [
                ['库存数量：', product.agentRepositoryProductCount],
                ['库存金额：', product.agentRepositoryProductAmount],
              ],
            ]}
            onPress={() => {
              const {feastProductId, productName} = product
              const params = {feastProductId, productName, ...range}
              navigation.navigate('AgentFeastTakeBillItemStatistics', params)
            }}
          />
        )}
      />
    </Screen>
  )
}
