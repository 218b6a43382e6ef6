import {StyleSheet, Text, View} from 'react-native'
import {px2dp} from '@/components/metrics'
import {Picture} from '@/components/Picture'
import {color, font, gap, radius} from '@/components/theme'
import {useModel} from '@/models/store'

/** The gold store that an order will belong to, where there is one. */
export function ServicePoint() {
  const {hasGoldenMerchant, goldenMerchant} = useModel('banquet')
  if (!hasGoldenMerchant) return null
  return (
    <View style={styles.store}>
      <Picture url={goldenMerchant.merchantImgUrl} isFull style={styles.picture} />
      <View style={styles.text}>
        <Text style={styles.name}>{goldenMerchant.merchantName}</Text>
        <Text style={styles.address}>地址：{goldenMerchant.address}</Text>
      </View>
    </View>
  )
}

const side = px2dp(80)

const styles = StyleSheet.create({
  store: {
    marginTop: 10,
    paddingVertical: gap.m,
    paddingHorizontal: gap.l,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.m,
    backgroundColor: color.card,
  },
  picture: {width: side, height: side, borderRadius: radius.m},
  text: {flex: 1, gap: gap.xs},
  name: {fontSize: font.l, fontWeight: 'bold', color: color.text},
  address: {fontSize: font.m, lineHeight: 20, color: color.soft},
})
