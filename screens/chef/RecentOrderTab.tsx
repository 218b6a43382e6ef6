import {StyleSheet, Text, View} from 'react-native'
import {color, font, gap} from '@/components/theme'
import {cookBook} from '@/models/cookBook'
import {run} from '@/models/run'
import type {ChefTabProps} from './chefTab'
import {CookerRows} from './CookerRows'

/** The banquets that a chef has cooked for lately. */
export const RecentOrderTab = ({cookerId}: ChefTabProps) => (
  <CookerRows
    load={run(cookBook).getFeastOrderList}
    cookerId={cookerId}
    pageSize={10}
    row={({addr, createTime}) => (
      <View style={styles.row}>
        <Text style={styles.place}>地址：{addr}</Text>
        <Text style={styles.time}>时间：{createTime}</Text>
      </View>
    )}
    empty="厨师最近暂无接单"
  />
)

const styles = StyleSheet.create({
  row: {
    padding: gap.m,
    gap: gap.xs,
    borderBottomWidth: 1,
    borderBottomColor: color.line,
    backgroundColor: color.card,
  },
  place: {fontSize: font.m, lineHeight: 20, color: color.text},
  time: {fontSize: font.s, color: color.faint},
})
