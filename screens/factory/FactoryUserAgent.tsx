import {StyleSheet, View} from 'react-native'
import {Button} from '@/components/Button'
import {FactRow} from '@/components/Facts'
import {Icon} from '@/components/Icon'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {SwipeRow} from '@/components/SwipeRow'
import {color} from '@/components/theme'
import {usePaged} from '@/components/usePaged'
import {useRemoval} from '@/components/useRemoval'
import {supplierRights} from '@/core/rights'
import {cut} from '@/core/texts'
import {factoryUserAgent} from '@/models/factoryUserAgent'
import {run} from '@/models/run'
import {useModel} from '@/models/store'
import type {ScreenProps} from '../routes'

/** The agents that the supplier's people look after. */
export default function FactoryUserAgent({navigation}: ScreenProps<'FactoryUserAgent'>) {
  const user = useModel('user', ({otherLoginRes}) => otherLoginRes.fatoryUser)
  const list = usePaged(run(factoryUserAgent).myAgentPage, {}, {refused: false})
  const callback = () => void list.refresh()
  const reload = () => void list.loadInPlace()
  const remove = useRemoval(list, {
    send: id => run(factoryUserAgent).del({id}),
    done: list.loadInPlace,
  })
  const icons = (
    <View style={styles.icons}>
      <Button
        onPress={() => navigation.replace('FactoryUserAgentMap')}
        aria-label="地图"
        hitSlop={9}
      >
        <Icon name="md-map" size={26} color="#fff" />
      </Button>
      {supplierRights(user).canAddDealers && (
        <Button
          onPress={() => navigation.navigate('FactoryUserAgentAdd', {callback})}
          aria-label="新增"
          hitSlop={9}
        >
          <Icon name="ios-add" size={26} color="#fff" />
        </Button>
      )}
    </View>
  )
  return (
    <Screen title="我的经销商" rightView={icons}>
      <PagedList
        list={list}
        row={({id, agentName, subFactoryName, createTime}) => (
          <SwipeRow
            key={id}
            actions={[{text: '删除', tint: color.price, onPress: () => void remove(id, agentName)}]}
          >
            <FactRow
              facts={[
                ['客 户：', cut(agentName, 20)],
                ['办 事 处：', cut(subFactoryName, 19)],
                ['添加时间：', createTime],
              ]}
              onPress={() => navigation.navigate('FactoryUserAgentDetail', {id, callback: reload})}
            />
          </SwipeRow>
        )}
      />
    </Screen>
  )
}

const styles = StyleSheet.create({
  // A finger needs 44 for each.
  icons: {flexDirection: 'row', gap: 18},
})
