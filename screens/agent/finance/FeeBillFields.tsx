import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {feeTypeMap} from '@/api/fee'
import {DatePicker} from '@/components/DatePicker'
import {Icon} from '@/components/Icon'
import {InfoCard, InfoRow, RowText} from '@/components/InfoCard'
import {px2dp} from '@/components/metrics'
import {color, font, gap, radius} from '@/components/theme'
import {dayText, parseDate} from '@/core/dates'
import {useWorkers, WorkerPicker} from '@/parts/people/WorkerPicker'
import {PhotoStrip} from '@/parts/photos/PhotoStrip'
import type {BillDraft} from './billDraft'
import {EditRow, InputRow} from './EditRow'
import type {Kind} from './kinds'

const firstDay = new Date(2021, 0, 1)

interface FeeBillFieldsProps {
  bill: BillDraft
  change: (edit: (now: BillDraft) => Partial<BillDraft>) => void
  kind: Kind
  /** Opens the viewer at one of the photos. */
  onView: (index: number) => void
}

/** All of a bill but its entries. */
export function FeeBillFields({bill, change, kind, onView}: FeeBillFieldsProps) {
  const workers = useWorkers()
  return (
    <InfoCard title="费用单信息">
      {Boolean(bill.billNo) && <InfoRow label="单号：">{bill.billNo}</InfoRow>}
      {bill.feeType && <InfoRow label="单据类型：">{feeTypeMap[bill.feeType]}</InfoRow>}
      <DatePicker
        title="费用日期"
        value={parseDate(bill.billDate)}
        min={firstDay}
        onPick={day => change(() => ({billDate: dayText(day)}))}
      >
        <Chosen label="日期：" hint="费用日期" text={bill.billDate}>
          <Icon name="ios-calendar" size={18} color={color.faint} />
        </Chosen>
      </DatePicker>
      <WorkerPicker
        title="经手人"
        from={workers}
        verb="选择"
        onPick={worker => change(() => ({empId: worker.userId, empRealName: worker.username}))}
      >
        <Chosen label="经手人：" hint="选择经手人" text={bill.empRealName} />
      </WorkerPicker>
      {kind.isSettled && (
        <WorkerPicker
          title="结算经理"
          from={workers}
          verb="选择"
          onPick={({userId, username}) =>
            change(() => ({agentUserId: userId, agentUserRealName: username}))
          }
        >
          <Chosen label="结算单位：" hint="选择结算经理" text={bill.agentUserRealName} />
        </WorkerPicker>
      )}
      <InputRow
        label="摘要："
        value={bill.remark}
        onChangeText={remark => change(() => ({remark}))}
        placeholder="请输入摘要"
      />
      <EditRow label="原始单据：">
        <View style={styles.photos}>
          <PhotoStrip
            title="上传头像"
            menu="原始凭证操作"
            urls={bill.photos}
            // One more than the hint says.
            most={10}
            side={px2dp(70)}
            onChange={photos => change(() => ({photos}))}
            onView={onView}
          />
          <Text style={styles.hint}>最多上传9张照片，如果超出则请删除替换</Text>
        </View>
      </EditRow>
    </InfoCard>
  )
}

interface ChosenProps {
  label: string
  text: string | null | undefined
  /** Stands there while nothing has been chosen. */
  hint: string
  /** An icon in place of the tag. */
  children?: ReactNode
}

/** A row that opens a picker. */
const Chosen = ({label, text, hint, children}: ChosenProps) => (
  <EditRow label={label}>
    <View style={styles.chosen}>
      <RowText style={[styles.text, !text && styles.empty]}>{text || hint}</RowText>
      {children ?? <Text style={styles.tag}>修改</Text>}
    </View>
  </EditRow>
)

const styles = StyleSheet.create({
  chosen: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  text: {flexShrink: 1},
  empty: {color: color.hint},
  tag: {
    paddingHorizontal: gap.s,
    borderWidth: 1,
    borderColor: color.hint,
    borderRadius: radius.s,
    fontSize: font.s,
    lineHeight: 20,
    color: color.soft,
  },
  photos: {flex: 1, gap: gap.s},
  hint: {fontSize: font.s, color: color.faint},
})
