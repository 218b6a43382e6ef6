import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {attendInfo, attendRepairApply, type RepairAsk, RepairType} from '@/api/attendance'
import {Card} from '@/components/Card'
import {FormCard} from '@/components/FormCard'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {Labelled} from '@/components/Labelled'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {TextArea} from '@/components/TextArea'
import {gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useCreation} from '@/components/useCreation'
import {alert, toast} from '@/core/dialogs'
import {CameraSlot} from '@/parts/photos/CameraSlot'
import {viewPicture} from '@/parts/photos/viewPicture'
import {PositionBar} from '@/parts/places/PositionBar'
import {usePosition} from '@/parts/places/usePosition'
import type {ScreenProps} from '../../routes'
import {Times, TodayBar} from './SignHead'
import {TimeField} from './TimeField'
import {useWorkTimes} from './useWorkTimes'

/** Asks for a forgotten sign of a past day to count. */
export default function AgentAttendManageSignAddRepairPage({
  navigation,
  route,
}: ScreenProps<'AgentAttendManageSignAddRepairPage'>) {
  const {repairType, attendInfoId, attendDate, callback} = route.params
  const {signInTime, signOutTime} = useWorkTimes()
  const position = usePosition('定位中...')
  const [time, setTime] = useState('')
  const [imgUrl, setImgUrl] = useState('')
  const [remark, setRemark] = useState('')

  const {longitude, latitude, address} = position
  const create = useCreation(
    (written: Omit<RepairAsk, 'longitude' | 'latitude' | 'address'>) =>
      attendRepairApply.add({longitude, latitude, address, ...written}),
    {
      async list() {
        return (await attendInfo.getAgentAttendInfoDetail({attendInfoId})).repairApplies
      },
    },
  )
  const submit = useAction(
    async () => {
      if (!time) return toast.fail('请选择补签时间')
      if (!remark) return toast.fail('补签备注不能为空')
      const repairTime = `${attendDate} ${time}`
      await create({attendInfoId, repairTime, repairType, imgUrl, remark})
      void alert('结果', '补签成功').then(() => {
        navigation.goBack()
        callback?.()
      })
    },
    {on: {loadAnew: callback}, lost: '网络错误，请稍后再试'},
  )

  return (
    <Screen title={`补签(${repairType === RepairType.signIn ? '签到' : '签退'})`}>
      <KeyboardScroll>
        <TodayBar />
        <Card>
          <Times
            times={[
              {label: '上班时间', value: signInTime},
              {label: '下班时间', value: signOutTime},
            ]}
          />
        </Card>
        <PositionBar position={position} />
        <FormCard>
          <TimeField name="补签时间" value={time} onPick={setTime} />
          <View style={styles.blocks}>
            <Labelled label="场景：">
              <CameraSlot url={imgUrl} onChange={setImgUrl} onView={viewPicture(navigation)} />
            </Labelled>
            <TextArea
              label="备注："
              placeholder="请输入备注"
              value={remark}
              onChangeText={setRemark}
            />
          </View>
        </FormCard>
        <MainButton text="提交" onPress={() => void submit()} />
      </KeyboardScroll>
    </Screen>
  )
}

const styles = StyleSheet.create({
  blocks: {padding: gap.l, gap: gap.l},
})
