import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {OutlineButton} from '@/components/OutlineButton'
import {color, font, gap} from '@/components/theme'
import type {Board} from './useWorkbench'

interface BoardHeadProps {
  name: string | null | undefined
  /** Who works there, and as what. */
  line?: string
  /** Missing where there is no role to give up. */
  onCancel?: () => void
  /** A button beside the name. */
  children?: ReactNode
}

/** Whose workbench it is. */
export const BoardHead = ({name, line, onCancel, children}: BoardHeadProps) => (
  <View>
    <View style={styles.row}>
      <Text style={styles.name} numberOfLines={1}>
        {name}
      </Text>
      {children}
      <View style={styles.space} />
      {onCancel && (
        <Button onPress={onCancel} hitSlop={10}>
          <Text style={styles.cancel}>申请注销</Text>
        </Button>
      )}
    </View>
    {line ? <Text style={styles.line}>{line}</Text> : null}
  </View>
)

interface EarningsProps {
  board: Board
  onPress: () => void
  /** Asks for what was lost. */
  onRetry: () => void
}

/** What the role has earned, and the way to what it was earned by. */
export const Earnings = ({board, onPress, onRetry}: EarningsProps) => (
  <View style={styles.earnings}>
    <Text style={styles.label}>我的业绩（元）</Text>
    <View style={styles.row}>
      {board.isLost && board.totalAmount === undefined ? (
        <OutlineButton text="加载失败，点击重试" onPress={onRetry} />
      ) : (
        <Text style={styles.amount}>{board.totalAmount}</Text>
      )}
      <View style={styles.space} />
      <Button style={styles.more} onPress={onPress} hitSlop={6}>
        <Text style={styles.moreText}>我的业绩明细</Text>
      </Button>
    </View>
  </View>
)

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: gap.s},
  space: {flexGrow: 1},
  name: {flexShrink: 1, fontSize: font.xl, lineHeight: 26, fontWeight: 'bold', color: color.text},
  cancel: {fontSize: font.s, color: color.faint},
  line: {fontSize: font.s, lineHeight: 20, color: color.faint},
  earnings: {marginTop: gap.m, gap: gap.xs},
  label: {fontSize: font.s, color: color.soft},
  amount: {fontSize: 28, lineHeight: 34, fontWeight: 'bold', color: color.price},
  more: {
    height: 32,
    paddingHorizontal: gap.m,
    borderRadius: 16,
    backgroundColor: color.brand,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  moreText: {fontSize: font.s, color: '#fff'},
})
