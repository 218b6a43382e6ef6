import {useEffect, useRef, useState} from 'react'
import {Image, ScrollView, StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {Card} from '@/components/Card'
import {Empty} from '@/components/Empty'
import {RefreshControl} from '@/components/RefreshControl'
import {color, font, gap, radius} from '@/components/theme'
import type {MockOrder} from './orderMockData'

interface SampleOrdersProps {
  orders: MockOrder[]
  /** Stands above the rows. */
  caption?: string
  /** Else the rows come with the first pull. */
  loadsAtOnce?: boolean
}

const loadingTime = 1500

/** A list that plays being loaded. */
export function SampleOrders({orders, caption, loadsAtOnce = false}: SampleOrdersProps) {
  const [data, setData] = useState<MockOrder[]>([])
  const [isRefreshing, setRefreshing] = useState(loadsAtOnce)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  useEffect(() => {
    if (!isRefreshing) return
    timer.current = setTimeout(() => {
      setData(orders)
      setRefreshing(false)
    }, loadingTime)
    return () => clearTimeout(timer.current)
  }, [isRefreshing, orders])

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={
        <RefreshControl refreshing={isRefreshing} onRefresh={() => setRefreshing(true)} />
      }
    >
      {data.length === 0 && !loadsAtOnce && <Empty text="无订单记录" />}
      {data.length > 0 && caption && <Text style={styles.caption}>{caption}</Text>}
      {data.map((order, index) => (
        <Item key={index} order={order} />
      ))}
    </ScrollView>
  )
}

function Item({order: {logo, title, state, time, info, price}}: {order: MockOrder}) {
  return (
    <Card>
      <Button style={styles.row} onPress={() => {}}>
        <Image source={logo} style={styles.logo} />
        <View style={styles.facts}>
          <View style={styles.line}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.state}>{state}</Text>
          </View>
          <Text style={styles.time}>{time}</Text>
          <View style={styles.line}>
            <Text style={styles.info}>{info}</Text>
            <Text style={styles.price}>{price}</Text>
          </View>
        </View>
      </Button>
    </Card>
  )
}

const styles = StyleSheet.create({
  caption: {marginTop: gap.m, textAlign: 'center', fontSize: font.s, color: color.faint},
  row: {padding: gap.m, flexDirection: 'row', gap: gap.m},
  logo: {width: 40, height: 40, borderRadius: radius.s},
  facts: {flex: 1, gap: gap.xs},
  line: {flexDirection: 'row', justifyContent: 'space-between'},
  title: {fontSize: font.m, fontWeight: 'bold', color: color.text},
  state: {fontSize: font.s, color: color.soft},
  time: {fontSize: font.s, color: color.faint},
  info: {fontSize: font.s, color: color.soft},
  price: {fontSize: font.m, color: color.text},
})
