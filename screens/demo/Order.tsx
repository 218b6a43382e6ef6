import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Tabs} from '@/components/Tabs'
import {DemoPage} from './DemoPage'
import {orderMockData} from './orderMockData'
import {SampleOrders} from './SampleOrders'

const tabs = [
  {value: 'takeOut', label: '普通订单'},
  {value: 'breakfast', label: '宴席订单'},
] as const

/** Sample orders in two tabs; nothing is loaded. Each tab keeps its rows while the other shows. */
export default function Order() {
  const [tab, setTab] = useState<(typeof tabs)[number]['value']>('takeOut')
  const place = (own: typeof tab) => [styles.pane, own !== tab && styles.hidden]
  return (
    <DemoPage>
      <Tabs options={tabs} value={tab} onPress={setTab} />
      <View style={place('takeOut')}>
        <SampleOrders orders={orderMockData.orderData} loadsAtOnce />
      </View>
      <View style={place('breakfast')}>
        <SampleOrders orders={orderMockData.breakFastData} caption="早餐订单" />
      </View>
    </DemoPage>
  )
}

const styles = StyleSheet.create({
  pane: {flex: 1},
  hidden: {display: 'none'},
})
