import {StyleSheet, Text, View} from 'react-native'
import type {AccountTrade} from '@/api/account'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {usePaged} from '@/components/usePaged'
import {money} from '@/core/money'
import {account} from '@/models/account'
import {run} from '@/models/run'
import {tradeStatusText} from './tradeStatusText'

export default function Bill() {
  const trades = usePaged(run(account).getAccountList, {}, {refused: false})
  return (
    <Screen title="账单明细">
      <PagedList
        list={trades}
        row={trade => <TradeRow trade={trade} />}
        keyExtractor={trade => String(trade.tradeId)}
        empty="暂无账单"
      />
    </Screen>
  )
}

function TradeRow({trade}: {trade: AccountTrade}) {
  const isIncome = trade.ioType === 0
  return (
    <View style={styles.row}>
      <View style={styles.what}>
        <Text style={styles.title}>{trade.tradeTypeName}</Text>
        <Text style={styles.note}>{trade.tradeTime}</Text>
      </View>
      <View style={styles.sum}>
        <Text style={[styles.amount, isIncome && styles.income]}>
          {money(trade.tradeAmount, {sign: isIncome ? '' : '-'})}
        </Text>
        <Text style={styles.note}>{tradeStatusText(trade)}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: gap.l,
    paddingVertical: gap.m,
    flexDirection: 'row',
    gap: gap.m,
    backgroundColor: color.card,
    borderBottomWidth: 1,
    borderBottomColor: color.line,
  },
  what: {flex: 1, gap: gap.xs},
  sum: {alignItems: 'flex-end', gap: gap.xs},
  title: {fontSize: font.l, color: color.text},
  amount: {fontSize: font.l, fontWeight: 'bold', color: color.text},
  income: {color: color.price},
  note: {fontSize: font.s, color: color.faint},
})
