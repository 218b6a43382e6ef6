import type {ReactNode} from 'react'
import {StyleSheet, Text} from 'react-native'
import {color, font, gap} from '@/components/theme'

interface SettledGoodsProps {
  title: string
  /** With its sign or unit. */
  total: string
  /** A `SettledLine` each. */
  children: ReactNode
}

/** What is being ordered, and what the server says that it comes to. */
export const SettledGoods = ({title, total, children}: SettledGoodsProps) => (
  <>
    <Text style={styles.heading}>{title}</Text>
    {children}
    <Text style={styles.total}>合计：{total}</Text>
  </>
)

const styles = StyleSheet.create({
  heading: {
    marginTop: 10,
    paddingVertical: gap.m,
    paddingHorizontal: gap.l,
    backgroundColor: color.card,
    fontSize: font.l,
    fontWeight: 'bold',
    color: color.text,
  },
  total: {
    paddingVertical: gap.m,
    paddingHorizontal: gap.l,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
    backgroundColor: color.card,
    textAlign: 'right',
    fontSize: font.l,
    fontWeight: 'bold',
    color: color.price,
  },
})
