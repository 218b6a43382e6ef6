import {type ReactNode, useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {color, font, gap} from '@/components/theme'
import type {Rows} from './useRows'

interface RowsEditorProps<Row> {
  rows: Rows<Row>
  /** On the button that adds a row. */
  addText: string
  children: (row: Row, change: (patch: Partial<Row>) => void, index: number) => ReactNode
}

/** Rows to write in, with a button that adds one and a mode in which they can be taken out. */
export function RowsEditor<Row>({rows, addText, children}: RowsEditorProps<Row>) {
  const [isEditing, setEditing] = useState(false)
  return (
    <>
      {rows.list.map(({key, row}, index) => (
        <View key={key} style={styles.row}>
          {isEditing && (
            <Button onPress={() => rows.remove(key)} aria-label="删除" hitSlop={8}>
              <Icon name="ios-remove-circle" size={26} color={color.price} />
            </Button>
          )}
          <View style={styles.fields}>
            {children(row, patch => rows.change(key, patch), index)}
          </View>
        </View>
      ))}
      <View style={styles.bar}>
        <Button style={styles.button} onPress={() => setEditing(!isEditing)}>
          <Text style={styles.text}>{isEditing ? '完成' : '编辑'}</Text>
        </Button>
        <Button style={styles.button} onPress={rows.add}>
          <Text style={styles.text}>{addText}</Text>
        </Button>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  row: {paddingVertical: gap.s, flexDirection: 'row', alignItems: 'center', gap: gap.s},
  fields: {flex: 1, gap: gap.s},
  bar: {flexDirection: 'row', justifyContent: 'space-between'},
  button: {minWidth: 44, height: 44, justifyContent: 'center'},
  text: {fontSize: font.m, color: color.price},
})
