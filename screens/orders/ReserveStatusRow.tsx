import {StyleSheet, Text} from 'react-native'
import {InfoRow} from '@/components/InfoCard'
import {color, font} from '@/components/theme'
import {ReserveStatus, reserveStatusMap} from '@/core/codes'

const tints: Partial<Record<number, string>> = {
  [ReserveStatus.inAudit]: color.warn,
  [ReserveStatus.approved]: color.ok,
  [ReserveStatus.rejected]: color.price,
}

/** How the audit of a reserve order stands. */
export const ReserveStatusRow = ({status = 0}: {status?: number}) => (
  <InfoRow label="订单状态：">
    <Text style={[styles.text, {color: tints[status] ?? color.text}]}>
      {reserveStatusMap[status]}
    </Text>
  </InfoRow>
)

const styles = StyleSheet.create({
  text: {fontSize: font.l, lineHeight: 22},
})
