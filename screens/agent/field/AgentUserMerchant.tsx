import {StyleSheet, View} from 'react-native'
import {userMerchant} from '@/api/merchantManage'
import {FilterBar} from '@/components/FilterBar'
import {OutlineButton} from '@/components/OutlineButton'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {SearchBox} from '@/components/SearchBar'
import {gap} from '@/components/theme'
import {tryLater} from '@/components/useChange'
import {useFiltered} from '@/components/useFiltered'
import {useRemoval} from '@/components/useRemoval'
import {merchantRankMap} from '@/core/codes'
import {alert} from '@/core/dialogs'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../../routes'
import {CustomerCard} from './CustomerCard'

/** The stores that the agent has as customers, with their salesmen. */
export default function AgentUserMerchant({navigation}: ScreenProps<'AgentUserMerchant'>) {
  const customers = useFiltered(
    userMerchant.getAgentUserMerchantPage,
    {merchantName: '', agentUserName: ''},
    {refused: false},
  )
  const {filter, edit} = customers
  const search = () => customers.search()

  const remove = useRemoval(customers, {
    ask: {title: '确认', message: '是否删除该门店客户', verb: '删除'},
    send: merchantId => userMerchant.del({merchantId}),
    done() {
      void alert('结果', '删除成功')
      return customers.loadInPlace()
    },
    lost: tryLater,
  })
  return (
    <Screen title="门店客户管理">
      <FilterBar onSearch={search}>
        <View style={styles.names}>
          <SearchBox
            style={styles.name}
            value={filter.merchantName}
            onChange={merchantName => edit({merchantName})}
            onSearch={search}
            placeholder="请输入门店名称"
          />
          <SearchBox
            style={styles.name}
            value={filter.agentUserName}
            onChange={agentUserName => edit({agentUserName})}
            onSearch={search}
            placeholder="请输业务员姓名"
          />
        </View>
      </FilterBar>
      <PagedList
        list={customers}
        keyExtractor={({merchantId}) => String(merchantId)}
        row={store => (
          <CustomerCard
            name={store.merchantName}
            imgUrl={store.merchantImgUrl}
            facts={[
              ['级别：', merchantRankMap[store.merchantRank]],
              ['电话：', store.merchantCellphone],
              ['地址：', store.merchantAddress],
              ['新增时间：', store.createTime],
              ['业务员：', store.agentUserName],
            ]}
            onPicture={viewPicture(navigation)}
            side={
              <OutlineButton
                text="删除"
                onPress={() => void remove(store.merchantId, store.merchantName)}
              />
            }
          />
        )}
        empty="暂无门店客户"
      />
    </Screen>
  )
}

const styles = StyleSheet.create({
  names: {flex: 1, gap: gap.s},
  name: {flex: 0},
})
