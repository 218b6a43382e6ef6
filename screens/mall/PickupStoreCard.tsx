import {StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {px2dp} from '@/components/metrics'
import {Picture} from '@/components/Picture'
import {color, font, gap, radius} from '@/components/theme'
import type {usePickupStores} from './usePickupStores'

interface PickupStoreCardProps {
  pickup: ReturnType<typeof usePickupStores>
  /** Opens the choice of another store. */
  onChange: () => void
}

/** The store where an order will wait. */
export function PickupStoreCard({pickup, onChange}: PickupStoreCardProps) {
  const {stores, store, retry} = pickup
  if (!store) {
    const isLost = typeof retry === 'function'
    const state = stores ? '附近暂无提货点' : '正在查找提货点...'
    return (
      <Button style={styles.card} onPress={isLost ? retry : undefined}>
        <Text style={styles.fact}>{isLost ? '加载失败，点击重试' : (retry ?? state)}</Text>
      </Button>
    )
  }
  return (
    <View style={styles.card}>
      <Picture url={store.merchantImgUrl} style={styles.picture} />
      <View style={styles.text}>
        <Text style={styles.name} numberOfLines={1}>
          {store.merchantName}
        </Text>
        <Text style={styles.fact}>服务电话 {store.cellphone}</Text>
      </View>
      <Button onPress={onChange} hitSlop={12}>
        <Text style={styles.change}>更换提货点 &gt;</Text>
      </Button>
    </View>
  )
}

const side = px2dp(55)

const styles = StyleSheet.create({
  card: {
    minHeight: side + 2 * gap.s,
    paddingVertical: gap.s,
    paddingHorizontal: gap.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.m,
    borderBottomWidth: 1,
    borderBottomColor: color.line,
    backgroundColor: color.card,
  },
  picture: {width: side, height: side, borderRadius: radius.s},
  text: {flex: 1, gap: gap.xs},
  name: {fontSize: font.m, fontWeight: 'bold', color: color.text},
  fact: {fontSize: font.s, color: color.soft},
  change: {fontSize: font.s, color: color.link},
})
