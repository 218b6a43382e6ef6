import {type ReactNode, useEffect, useEffectEvent, useRef, useState} from 'react'
import {Keyboard, StyleSheet, Text, View} from 'react-native'
import {Button} from './Button'
import {Dialog} from './Dialog'
import {Over} from './Over'
import {color, font, gap} from './theme'
import {Wheel} from './Wheel'

interface WheelSheetProps {
  title: string
  /** What stands on each wheel. */
  columns: string[][]
  /** The row in the middle of each wheel. */
  rows: number[]
  onTurn: (column: number, row: number) => void
  onOpen: () => void
  /** The user has picked; closing in any other way changes nothing. */
  onDone: () => void
  /** What the button says that picks. */
  verb?: string
  /** What opens the wheels when it is pressed. */
  children: ReactNode
}

/** Wheels that come up from the bottom of the window, over whatever form they are opened from. */
export function WheelSheet(props: WheelSheetProps) {
  const {title, columns, rows, onTurn, onOpen, onDone, verb = '确定', children} = props
  const [isOpen, setOpen] = useState(false)
  // What there is to choose from may still be loading.
  const isEmpty = columns.length === 0
  const middles = useRef<number[]>([])
  const close = () => setOpen(false)
  const open = () => {
    Keyboard.dismiss()
    middles.current = []
    onOpen()
    setOpen(true)
  }

  // What counts is the row that the eye sees in the middle, also of a wheel that still turns. One
  // turn can change the wheels behind it, so they are taken one by one, from the last.
  const [turns, setTurns] = useState<{column: number; row: number}[]>()
  const finish = () => {
    const current = rows.map((row, column) => ({column, row: middles.current[column] ?? row}))
    setTurns(current.filter(({column, row}) => row !== rows[column]))
  }
  const takeTurn = useEffectEvent(() => {
    const turn = turns?.at(-1)
    setTurns(turn && turns?.slice(0, -1))
    if (turn) return onTurn(turn.column, turn.row)
    close()
    onDone()
  })
  useEffect(() => {
    if (turns) takeTurn()
  }, [turns])

  return (
    <>
      <Button onPress={open}>{children}</Button>
      {isOpen && (
        <Over>
          <Dialog visible onClose={close} position="bottom">
            <View style={styles.head}>
              <Button style={styles.button} onPress={close}>
                <Text style={styles.cancel}>取消</Text>
              </Button>
              <Text style={styles.title}>{title}</Text>
              <Button style={styles.button} onPress={finish} disabled={isEmpty}>
                <Text style={[styles.done, isEmpty && styles.idle]}>{verb}</Text>
              </Button>
            </View>
            <View style={styles.wheels}>
              {columns.map((texts, column) => (
                <Wheel
                  key={column}
                  rows={texts}
                  index={rows[column]}
                  onPass={row => (middles.current[column] = row)}
                  onTurn={row => onTurn(column, row)}
                />
              ))}
            </View>
          </Dialog>
        </Over>
      )}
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
  idle: {color: color.hint},
  wheels: {flexDirection: 'row'},
})
