import {StyleSheet, Text} from 'react-native'
import {color} from '@/components/theme'
import {lineTotal} from '@/core/money'

interface LineSumProps {
  label?: string
  count: number
  price: number
}

/** What a line of goods comes to. */
export const LineSum = ({label = '小计：', count, price}: LineSumProps) => (
  <Text style={styles.sum}>
    {label}￥ {lineTotal(count, price)}
  </Text>
)

const styles = StyleSheet.create({
  sum: {fontWeight: 'bold', color: color.price},
})
