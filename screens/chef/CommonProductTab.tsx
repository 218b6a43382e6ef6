import {StyleSheet, Text, View} from 'react-native'
import {Picture} from '@/components/Picture'
import {color, font, gap, radius} from '@/components/theme'
import {cookBook} from '@/models/cookBook'
import {run} from '@/models/run'
import type {ChefTabProps} from './chefTab'
import {CookerRows} from './CookerRows'

/** The goods that a chef's banquets need most. */
export const CommonProductTab = ({cookerId}: ChefTabProps) => (
  <CookerRows
    load={run(cookBook).countFeastOrderProductList}
    cookerId={cookerId}
    pageSize={10}
    row={({imgUrl, productName, specification}) => (
      <View style={styles.row}>
        <Picture url={imgUrl} isFull style={styles.picture} />
        <View style={styles.column}>
          <Text style={styles.name}>{productName}</Text>
          <Text style={styles.specification}>{specification}</Text>
        </View>
      </View>
    )}
    empty="厨师最近暂无接单"
  />
)

const styles = StyleSheet.create({
  row: {
    padding: gap.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.m,
    borderBottomWidth: 1,
    borderBottomColor: color.line,
    backgroundColor: color.card,
  },
  picture: {width: 80, height: 80, borderRadius: radius.s},
  column: {flex: 1, gap: gap.s},
  name: {fontSize: font.l, lineHeight: 22, color: color.text},
  specification: {fontSize: font.s, color: color.soft},
})
