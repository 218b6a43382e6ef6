import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Card} from './Card'
import {color, font, gap} from './theme'

interface FormCardProps {
  title?: string
  /** `Field`s and the like. */
  children: ReactNode
}

/** A card with the rows of a form, whose texts begin where those of other cards do. */
export const FormCard = ({title, children}: FormCardProps) => (
  <Card>
    <View style={styles.rows}>
      {title && <Text style={styles.title}>{title}</Text>}
      {children}
    </View>
  </Card>
)

const styles = StyleSheet.create({
  // Rows of a form are made to reach from edge to edge, and stand further in.
  rows: {marginHorizontal: gap.m - gap.l},
  title: {
    paddingTop: gap.m,
    paddingHorizontal: gap.l,
    fontSize: font.l,
    fontWeight: 'bold',
    color: color.text,
  },
})
