import PickerView from '@ant-design/react-native/lib/picker-view'
import {type ReactNode, useState} from 'react'
import {Modal, StyleSheet, Text, View} from 'react-native'
import {Button} from './Button'
import type {Choice} from './choice'
import {Dialog} from './Dialog'
import {color, font, gap} from './theme'

interface WheelSheetProps {
  title?: string
  /** What stands on each wheel. */
  columns: Choice[][]
  /** The row in the middle of each wheel. */
  value: Choice['value'][]
  /** A wheel has come to rest on another row. */
  onTurn: (value: Choice['value'][]) => void
  onOpen: () => void
  /** "确定" was pressed; closing in any other way changes nothing. */
  onDone: () => void
  disabled?: boolean
  /** What opens the wheels when it is pressed. */
  children: ReactNode
}

const rowHeight = 40

/** Wheels that come up from the bottom of the window, over whatever screen or form they stand in. */
export function WheelSheet(props: WheelSheetProps) {
  const {title, columns, value, onTurn, onOpen, onDone, disabled, children} = props
  const [isOpen, setOpen] = useState(false)
  const close = () => setOpen(false)
  const open = () => {
    onOpen()
    setOpen(true)
  }
  const finish = () => {
    close()
    onDone()
  }
  const select = (column: number, row: Choice['value']) =>
    onTurn(value.map((current, index) => (index === column ? row : current)))

  return (
    <>
      <Button onPress={open} disabled={disabled}>
        {children}
      </Button>
      <Modal
        visible={isOpen}
        onRequestClose={close}
        transparent
        statusBarTranslucent
        navigationBarTranslucent
      >
        <Dialog visible={isOpen} onClose={close} position="bottom">
          <View style={styles.head}>
            <Button style={styles.button} onPress={close}>
              <Text style={styles.cancel}>取消</Text>
            </Button>
            <Text style={styles.title}>{title}</Text>
            <Button style={styles.button} onPress={finish}>
              <Text style={styles.done}>确定</Text>
            </Button>
          </View>
          <PickerView
            data={columns}
            cols={columns.length}
            cascade={false}
            value={value}
            onChange={onTurn}
            itemHeight={rowHeight}
            renderLabel={({label, value: row}, _, column) => (
              <Text
                style={[styles.row, row === value[column] && styles.current]}
                numberOfLines={1}
                onPress={() => select(column, row)}
              >
                {label}
              </Text>
            )}
            renderMaskTop={() => <View style={styles.fade} />}
            renderMaskBottom={() => <View style={styles.fade} />}
          />
        </Dialog>
      </Modal>
    </>
  )
}

const styles = StyleSheet.create({
  head: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: color.line,
  },
  button: {height: 48, paddingHorizontal: gap.l, justifyContent: 'center'},
  title: {fontSize: font.l, fontWeight: 'bold', color: color.text},
  cancel: {fontSize: font.l, color: color.soft},
  done: {fontSize: font.l, color: color.brand},
  row: {
    height: rowHeight,
    lineHeight: rowHeight,
    textAlign: 'center',
    fontSize: font.l,
    color: color.soft,
  },
  current: {color: color.text, fontWeight: 'bold'},
  fade: {flex: 1, backgroundColor: 'rgba(255,255,255,0.6)'},
})
