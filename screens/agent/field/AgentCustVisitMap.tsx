import {FlashList} from '@shopify/flash-list'
import {useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {CustomerType, type NearbyCustomer, visits} from '@/api/visits'
import {Empty} from '@/components/Empty'
import {FilterBar} from '@/components/FilterBar'
import {MapView} from '@/components/MapView'
import {bottomInset} from '@/components/metrics'
import {OutlineButton} from '@/components/OutlineButton'
import {Retry} from '@/components/Retry'
import {Screen} from '@/components/Screen'
import {SearchBox} from '@/components/SearchBar'
import {color, font, gap} from '@/components/theme'
import {useOpening} from '@/components/useOpening'
import {useTelling} from '@/components/useTelling'
import {mayUse} from '@/core/permissions'
import {useFix} from '@/parts/places/useFix'
import {useMapSearch} from '@/parts/places/useMapSearch'
import type {ScreenProps} from '../../routes'
import {CustomerMarker} from './CustomerMarker'
import {isGold, storeFacts} from './stores'
import {VisitRow} from './VisitRow'

const isCook = ({userType}: NearbyCustomer) => userType === CustomerType.cook

/** Everybody whom a salesman can visit from where he stands. */
export default function AgentCustVisitMap({navigation}: ScreenProps<'AgentCustVisitMap'>) {
  const [realName, setName] = useState('')
  const {rows, isLoaded, retry, search, center, moveTo, follow} = useMapSearch(
    at => visits.getAgentVistMerchantCookerList({...at, realName}),
    undefined,
    // Until it is told the fix, the phone's map may report the place that it opens on.
    {leap: 100_000},
  )

  const findFix = useFix()
  const tell = useTelling({loading: '定位中...'})
  const askToLocate = async () => {
    if (!(await mayUse('position'))) return
    await tell(async () => {
      const fix = await findFix()
      if (fix) moveTo(fix)
    })
  }
  useOpening(askToLocate)
  // A fix takes its time: what has been typed meanwhile counts.
  const searchThere = useEffectEvent(() => {
    if (center && navigation.isFocused()) void search()
  })
  useEffect(() => searchThere(), [center])
  /** Without a place to search there is nobody to find. */
  const find = () => void (center ? search() : askToLocate())

  const open = (customer: NearbyCustomer) =>
    navigation.navigate(isCook(customer) ? 'AgentCookManageDetail' : 'AgentGoldenMerchantDetail', {
      id: customer.id,
    })
  return (
    <Screen title="客户拜访">
      <FilterBar onSearch={find}>
        <SearchBox
          value={realName}
          onChange={setName}
          onSearch={find}
          placeholder="请输入门店名称"
        />
        <OutlineButton text="重新定位" style={styles.locate} onPress={() => void askToLocate()} />
      </FilterBar>
      <MapView
        center={center}
        zoomLevel={18}
        locationMode="normal"
        overlookDisabled
        onStatusChange={status => navigation.isFocused() && follow(status)}
      >
        {rows.map(customer => (
          <CustomerMarker
            key={`${customer.userType} ${customer.id}`}
            at={customer}
            look={isCook(customer) ? 'cook' : isGold(customer) ? 'goldStore' : 'store'}
            name={customer.name}
            facts={
              isCook(customer)
                ? [
                    ['', '厨师拜访'],
                    ['姓名：', customer.name],
                    ['电话：', customer.cellphone],
                    ['地址：', customer.address],
                  ]
                : [['门店：', customer.name], ...storeFacts(customer)]
            }
            onOpen={() => open(customer)}
          />
        ))}
      </MapView>
      {isLoaded && <Text style={styles.count}>{`你附近'客户'数量共${rows.length}个`}</Text>}
      <View style={styles.list}>
        <FlashList
          // Whoever else is found begins with the nearest; after a visit the list stays where it is.
          key={rows.map(({id}) => id).join()}
          contentContainerStyle={styles.rows}
          data={rows}
          keyExtractor={({userType, id}) => `${userType} ${id}`}
          maintainVisibleContentPosition={{disabled: true}}
          keyboardShouldPersistTaps="handled"
          renderItem={({item}) => (
            <VisitRow customer={item} navigation={navigation} onVisited={() => void search()} />
          )}
          ListEmptyComponent={
            retry ? <Retry again={retry} /> : isLoaded ? <Empty text="附近暂无客户" /> : null
          }
        />
      </View>
    </Screen>
  )
}

const styles = StyleSheet.create({
  locate: {height: 36},
  count: {
    paddingHorizontal: gap.m,
    paddingVertical: gap.s,
    fontSize: font.m,
    color: color.soft,
    backgroundColor: color.card,
  },
  list: {height: 240},
  rows: {paddingBottom: bottomInset},
})
