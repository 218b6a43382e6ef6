import {StyleSheet, Text, View} from 'react-native'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {px2dp} from '@/components/metrics'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {color, font, gap, radius} from '@/components/theme'

const facts = [
  ['付款方式', '建设银行储蓄卡(6217)'],
  ['商品信息', '五花腊肉 柴火熏制 2 斤'],
  ['收货地址', '湖南省长沙市岳麓区桐梓坡路 138 号'],
  ['创建时间', '2018-06-08 10:26'],
] as const

/** The draft of a payment's page. */
export default function BillDetail() {
  return (
    <Screen title="账单详情">
      <Page>
        <View style={styles.payee}>
          <View style={styles.logo} />
          <Text style={styles.name}>湘味小馆</Text>
        </View>
        <View style={styles.sum}>
          <Text style={styles.amount}>-78.00</Text>
          <Text style={styles.state}>交易成功</Text>
        </View>
        <InfoCard>
          {facts.map(([label, text]) => (
            <InfoRow key={label} label={label}>
              {text}
            </InfoRow>
          ))}
        </InfoCard>
      </Page>
    </Screen>
  )
}

const styles = StyleSheet.create({
  payee: {
    height: px2dp(80),
    paddingHorizontal: gap.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.line,
    backgroundColor: color.card,
  },
  logo: {width: px2dp(46), height: px2dp(46), borderRadius: radius.s, backgroundColor: color.page},
  name: {fontSize: font.l, color: color.text},
  sum: {paddingVertical: gap.l, alignItems: 'center', gap: gap.xs, backgroundColor: color.card},
  amount: {fontSize: 32, fontWeight: 'bold', color: color.text},
  state: {fontSize: font.s, color: color.faint},
})
