import {StyleSheet, View} from 'react-native'
import {MainButton} from '@/components/MainButton'
import {gap} from '@/components/theme'

export type Decision = 'approve' | 'reject'

/** What a manager can say to an application. */
export const AuditButtons = ({onDecide}: {onDecide: (decision: Decision) => void}) => (
  <View style={styles.row}>
    <MainButton text="审核拒绝" isPlain style={styles.button} onPress={() => onDecide('reject')} />
    <MainButton text="审核通过" style={styles.button} onPress={() => onDecide('approve')} />
  </View>
)

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: gap.m},
  button: {flex: 1, marginHorizontal: 0, marginVertical: 0},
})
