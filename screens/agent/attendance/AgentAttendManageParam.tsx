import {attendBaseParam, type AttendBaseParam} from '@/api/attendance'
import {Field, InputField, Unit} from '@/components/Field'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {alert, toast} from '@/core/dialogs'
import {pickedAddress} from '@/parts/places/addressText'
import type {ScreenProps} from '../../routes'
import {TimeField} from './TimeField'

const start: AttendBaseParam = {
  signInTime: '',
  signOutTime: '',
  address: '',
  longitude: 0,
  latitude: 0,
  distance: 30,
  repairCount: 3,
}

/** The rules by which an agent's people clock in and out. */
export default function AgentAttendManageParam({
  navigation,
}: ScreenProps<'AgentAttendManageParam'>) {
  const stored = useRecord(async () => {
    const rules = await attendBaseParam.getAgentAttendBaseParam({})
    return {...start, ...rules}
  })
  const rules = stored.data
  const change = (more: Partial<AttendBaseParam>) => stored.change(now => ({...now, ...more}))
  const save = useAction(async () => {
    if (!rules?.signInTime) return toast.fail('请先设置签到时间')
    if (!rules.signOutTime) return toast.fail('请先设置签退时间')
    if (!rules.latitude || !rules.longitude) return toast.fail('请先选择签到地址')
    const {longitude, latitude, repairCount, address, distance, signInTime, signOutTime} = rules
    const ask = {longitude, latitude, repairCount, address, distance, signInTime, signOutTime}
    await attendBaseParam.saveBaseSetting(ask)
    void alert('结果', '保存成功').then(() => navigation.goBack())
  })
  if (!rules) return <Screen title="考核参数设置" retry={stored.retry} />
  return (
    <Screen title="考核参数设置">
      <KeyboardScroll>
        <TimeField
          name="签到时间"
          value={rules.signInTime}
          onPick={signInTime => change({signInTime})}
        />
        <TimeField
          name="签退时间"
          value={rules.signOutTime}
          onPick={signOutTime => change({signOutTime})}
        />
        <Field
          label="签到地址："
          hint="暂未设置"
          onPress={() =>
            navigation.navigate('MapViewSelect', {
              type: 'addAddr',
              setAddr: ({longitude, latitude, ...place}) =>
                change({longitude, latitude, address: pickedAddress(place)}),
            })
          }
        >
          {rules.address}
        </Field>
        <InputField
          label="签到距离："
          placeholder="签到距离"
          keyboardType="number-pad"
          value={String(rules.distance)}
          onChangeText={distance => change({distance})}
        >
          <Unit text="米" />
        </InputField>
        <InputField
          label="可补签次数："
          placeholder="补签次数"
          keyboardType="number-pad"
          value={String(rules.repairCount)}
          onChangeText={repairCount => change({repairCount})}
        >
          <Unit text="次" />
        </InputField>
        <MainButton text="保存" onPress={() => void save()} />
      </KeyboardScroll>
    </Screen>
  )
}
