import {StyleSheet, Text} from 'react-native'
import {color, font} from '@/components/theme'

/** Stands in the place of an empty list of orders. */
export const NoOrders = () => <Text style={styles.text}>暂无相关订单</Text>

const styles = StyleSheet.create({
  text: {paddingTop: 120, textAlign: 'center', fontSize: font.m, color: color.faint},
})
