import {StyleSheet, Text, View} from 'react-native'
import {MainButton} from '@/components/MainButton'
import {color, font, gap} from '@/components/theme'
import {ReserveStatus} from '@/core/codes'
import {useAgentUser} from '@/parts/people/useAgentUser'
import {type Draft, type EditorRole, isUnsubmitted} from './editorRole'
import type {useOrderSteps} from './useOrderSteps'

interface StepButtonsProps {
  role: EditorRole
  order: Draft
  steps: ReturnType<typeof useOrderSteps>
}

/** What can become of an order next, and who does it. */
export function StepButtons({role, order, steps}: StepButtonsProps) {
  const {canManageOrders} = useAgentUser()
  const isSubmittable = order.id !== '' && !role.isReadOnly(order) && isUnsubmitted(order)
  const isAuditable = role.audit && order.orderStatus === ReserveStatus.inAudit && canManageOrders
  return (
    <>
      {(isSubmittable || isAuditable || role.alwaysShowsFlow) && (
        <Text style={styles.note}>
          {'开单流程：待提交--提交审核-->审核中--审核通过-->生成宴席单'}
        </Text>
      )}
      {isSubmittable && <MainButton text="提交审核" onPress={() => void steps.submit()} />}
      {isAuditable && (
        <View style={styles.audit}>
          <MainButton text="审核拒绝" isPlain style={styles.reject} onPress={steps.reject} />
          <MainButton text="审核通过" style={styles.approve} onPress={() => void steps.approve()} />
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  note: {margin: gap.l, textAlign: 'center', fontSize: font.m, lineHeight: 20, color: color.faint},
  audit: {flexDirection: 'row'},
  reject: {flex: 1, marginRight: 0},
  approve: {flex: 1},
})
