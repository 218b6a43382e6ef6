import {StyleSheet, Text, View} from 'react-native'
import {Item} from '@/components/Item'
import {px2dp} from '@/components/metrics'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {money} from '@/core/money'
import {useModel} from '@/models/store'
import type {ScreenProps} from '../routes'

export default function MyWallet({navigation}: ScreenProps<'MyWallet'>) {
  const amount = useModel('user', user => user.custUser.amount)
  return (
    <Screen title="余额">
      <View style={styles.band}>
        <Text style={styles.caption}>账户余额</Text>
        <Text style={styles.amount}>{money(amount, {decimals: null, missing: '￥'})}</Text>
      </View>
      <Item name="账单明细" icon="ios-paper" first onPress={() => navigation.navigate('Bill')} />
      <Item
        name="银行卡"
        icon="ios-card"
        color={color.warn}
        first
        onPress={() => navigation.navigate('BankInfo')}
      />
      <Item
        name="提现"
        icon="ios-help-buoy"
        color={color.ok}
        first
        onPress={() => navigation.navigate('Withdraw')}
      />
    </Screen>
  )
}

const styles = StyleSheet.create({
  band: {
    paddingTop: gap.l,
    paddingBottom: gap.xl * 1.5,
    alignItems: 'center',
    gap: gap.s,
    backgroundColor: color.brand,
  },
  caption: {fontSize: font.m, color: '#fff'},
  amount: {fontSize: px2dp(36), fontWeight: 'bold', color: '#fff'},
})
