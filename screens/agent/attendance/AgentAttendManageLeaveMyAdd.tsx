import {StyleSheet, View} from 'react-native'
import {attendLeave, LeaveTypeArr, LeaveTypeMap} from '@/api/attendance'
import {DatePicker} from '@/components/DatePicker'
import {Field, Unit} from '@/components/Field'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {Labelled} from '@/components/Labelled'
import {MainButton} from '@/components/MainButton'
import {Picker} from '@/components/Picker'
import {Screen} from '@/components/Screen'
import {Stepper} from '@/components/Stepper'
import {TextArea} from '@/components/TextArea'
import {color, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useCreation} from '@/components/useCreation'
import {useRecord} from '@/components/useRecord'
import {dayText, parseDate} from '@/core/dates'
import {alert, confirm, toast} from '@/core/dialogs'
import {useAgentUser} from '@/parts/people/useAgentUser'
import {CameraSlot} from '@/parts/photos/CameraSlot'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../../routes'
import {draftOf, emptyLeave, formOf, type LeaveDraft, type LeaveForm, problemOf} from './leaveDraft'
import {TimeField} from './TimeField'

/** Asks for leave, or changes what was asked for. */
export default function AgentAttendManageLeaveMyAdd({
  navigation,
  route,
}: ScreenProps<'AgentAttendManageLeaveMyAdd'>) {
  const {leaveId, callback} = route.params
  const stored = useRecord(
    async () => {
      if (!leaveId) return emptyLeave
      return draftOf(await attendLeave.getAgentAttendLeaveDetail({leaveId}))
    },
    {lost: '网络错误，请稍后再试', loading: leaveId ? undefined : false},
  )
  const draft = stored.data ?? emptyLeave
  const change = (patch: Partial<LeaveDraft>) => stored.change(now => ({...now, ...patch}))

  const {isOwn} = useAgentUser()
  const create = useCreation((leave: LeaveForm) => attendLeave.add({applyId: '', ...leave}), {
    async list() {
      const ask = {realName: '', page: 1, pageSize: 30}
      return (await attendLeave.getAgentOrderPage(ask)).list
    },
    isMadeOf: isOwn,
    about: !leaveId,
  })
  const submit = useAction(
    async () => {
      const problem = problemOf(draft)
      if (problem) return toast.fail(problem)
      if (!(await confirm({title: '提示', message: '是否确认', verb: '提交'}))) return false
      const leave = formOf(draft)
      if (leaveId) await attendLeave.modify({applyId: leaveId, ...leave})
      else await create(leave)
      void alert('结果', '请假提交成功').then(() => {
        navigation.goBack()
        callback?.()
      })
    },
    {on: {loadAnew: callback}, lost: '网络错误，请稍后重试'},
  )

  if (!stored.data) return <Screen title="请假申请" retry={stored.retry} />
  return (
    <Screen title="请假申请">
      <KeyboardScroll>
        <DateField
          name="开始日期"
          value={draft.beginDate}
          onPick={beginDate => change({beginDate})}
        />
        <TimeField
          name="开始时间"
          value={draft.beginTime}
          onPick={beginTime => change({beginTime})}
        />
        <DateField name="结束日期" value={draft.endDate} onPick={endDate => change({endDate})} />
        <TimeField name="结束时间" value={draft.endTime} onPick={endTime => change({endTime})} />
        <Field label="请假天数：">
          <View style={styles.days}>
            <Stepper
              value={draft.leaveDays}
              min={0}
              max={150}
              step={0.1}
              onChange={(days, most = 0) => change({leaveDays: Number((days ?? most).toFixed(1))})}
            />
            <Unit text="天" />
          </View>
        </Field>
        <Picker
          title="请假类型"
          options={LeaveTypeArr}
          value={[draft.leaveType]}
          onPick={({value}) => change({leaveType: Number(value)})}
        >
          <Field label="请假类型：" isOpener>
            {LeaveTypeMap[draft.leaveType]}
          </Field>
        </Picker>
        <View style={styles.blocks}>
          <Labelled label="场景图片：">
            <CameraSlot
              url={draft.imgUrl}
              onChange={imgUrl => change({imgUrl})}
              onView={viewPicture(navigation)}
            />
          </Labelled>
          <TextArea
            label="备注："
            placeholder="备注"
            value={draft.reason}
            onChangeText={reason => change({reason})}
          />
        </View>
        <MainButton text="提交" onPress={() => void submit()} />
      </KeyboardScroll>
    </Screen>
  )
}

interface DateFieldProps {
  name: string
  value: string
  onPick: (day: string) => void
}

const DateField = ({name, value, onPick}: DateFieldProps) => (
  <DatePicker title={name} value={parseDate(value)} onPick={day => onPick(dayText(day))}>
    <Field label={`${name}：`} hint={name} isOpener>
      {value}
    </Field>
  </DatePicker>
)

const styles = StyleSheet.create({
  days: {flexDirection: 'row', alignItems: 'center', gap: gap.s},
  blocks: {padding: gap.l, gap: gap.l, backgroundColor: color.card},
})
