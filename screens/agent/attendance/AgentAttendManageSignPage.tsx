import {useState} from 'react'
import {Image, StyleSheet, Text, View} from 'react-native'
import {attendInfo, type DayPart, type SignAsk, SignResult, SignType} from '@/api/attendance'
import {BarButton} from '@/components/BarButton'
import {Button} from '@/components/Button'
import {px2dp} from '@/components/metrics'
import {OutlineButton} from '@/components/OutlineButton'
import {Page} from '@/components/Page'
import {remoteImage} from '@/components/remoteImages'
import {Screen} from '@/components/Screen'
import {color, font, gap, radius} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useCreation} from '@/components/useCreation'
import {useRecord} from '@/components/useRecord'
import {dayText} from '@/core/dates'
import {alert, choose} from '@/core/dialogs'
import {useAgentUser} from '@/parts/people/useAgentUser'
import {viewPicture} from '@/parts/photos/viewPicture'
import {PositionBar} from '@/parts/places/PositionBar'
import {usePosition} from '@/parts/places/usePosition'
import type {ScreenProps} from '../../routes'
import {SignDialog, type SignNote} from './SignDialog'
import {Times, TodayBar} from './SignHead'
import {dayParts, signOf, wording} from './signs'
import {useNewDay} from './useNewDay'
import {useWorkTimes} from './useWorkTimes'

const pictures = {
  signIn: {source: remoteImage('sign_am.png'), label: '上午签到'},
  signOut: {source: remoteImage('sign_pm.png'), label: '下午签退'},
}

const noNote: SignNote = {imgUrl: '', description: ''}

interface Signing {
  part: DayPart
  signType: number
}

/** Where somebody clocks in and out, each day anew. */
export default function AgentAttendManageSignPage({
  navigation,
}: ScreenProps<'AgentAttendManageSignPage'>) {
  const {id} = useAgentUser()
  const workTimes = useWorkTimes()
  const position = usePosition()
  const readToday = async () => {
    const ask = {userId: id, workDate: dayText(new Date())}
    return (await attendInfo.getAgentAttendInfo(ask)) ?? {}
  }
  const today = useRecord(readToday)
  useNewDay(today.loadAnew)
  const [signing, setSigning] = useState<Signing>()
  const [note, setNote] = useState(noNote)

  const timesOf = (part: DayPart) => {
    const {name, due} = wording[part]
    const {result, time} = signOf(today.data ?? {}, part)
    const isSigned = Boolean(result && result !== SignResult.missing)
    const none = today.data ? `暂未${name}` : ''
    return [
      {label: due, value: workTimes[`${part}Time`]},
      {
        label: `${name}时间`,
        value: isSigned ? (time?.slice(11) ?? '') : none,
        isMissing: !isSigned,
      },
    ]
  }

  const askForOutside = async () => {
    const way = await choose('外出人员签到签退', ['签到', '签退'])
    const part = dayParts.find(each => wording[each].name === way)
    if (part) setSigning({part, signType: SignType.outside})
  }
  const create = useCreation(
    ({part, ...sign}: SignAsk & {part: DayPart}) => attendInfo[part](sign),
    {
      async list() {
        const day = await readToday()
        return dayParts.map(part => ({id: `${part} ${signOf(day, part).time}`}))
      },
      isMadeOf: (sign, {part}) => sign.id.startsWith(part),
      about: signing?.part ?? false,
    },
  )
  const submit = useAction(
    async ({part, signType}: Signing) => {
      const {longitude, latitude, address} = position
      const wanted = {part, longitude, latitude, address, ...note, signType}
      const isTaken = (await create(wanted)).form === wanted
      if (isTaken) {
        setNote(noNote)
        void alert('结果', `${wording[part].name}成功`)
      }
      await today.loadInPlace()
      return isTaken
    },
    {on: today, lost: '网络错误，请稍后再试'},
  )

  return (
    <Screen
      title="签到"
      retry={today.retry}
      rightView={
        <BarButton
          text="签到记录"
          onPress={() => navigation.navigate('AgentAttendManageSignListPage')}
        />
      }
    >
      <Page>
        <TodayBar>
          <OutlineButton
            text="请假"
            tint={color.brand}
            onPress={() => navigation.navigate('AgentAttendManageMyLeave')}
          />
        </TodayBar>
        <View style={styles.card}>
          <Times times={timesOf('signIn')} />
          <Times times={timesOf('signOut')} isFurther />
        </View>
        <PositionBar position={position} />
        <View style={styles.signs}>
          {dayParts.map(part => (
            <Button
              key={part}
              style={styles.sign}
              onPress={() => setSigning({part, signType: SignType.company})}
            >
              <Image source={pictures[part].source} style={styles.picture} />
              <Text style={styles.label}>{pictures[part].label}</Text>
            </Button>
          ))}
        </View>
        <OutlineButton
          text="外出签到签退"
          tint={color.brand}
          style={styles.outside}
          onPress={() => void askForOutside()}
        />
      </Page>
      {signing && (
        <SignDialog
          title={
            (signing.signType === SignType.company ? '公司' : '外出') + wording[signing.part].name
          }
          note={note}
          onChange={change => setNote(now => ({...now, ...change}))}
          onView={viewPicture(navigation)}
          onClose={() => setSigning(undefined)}
          onSubmit={() => submit(signing)}
        />
      )}
    </Screen>
  )
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: gap.m,
    marginTop: gap.m,
    borderRadius: radius.m,
    backgroundColor: color.card,
  },
  signs: {marginVertical: gap.xl, flexDirection: 'row', justifyContent: 'space-evenly'},
  sign: {alignItems: 'center', gap: gap.m},
  picture: {width: px2dp(110), height: px2dp(110)},
  label: {fontSize: font.l, fontWeight: 'bold', color: color.text},
  outside: {height: 44, marginHorizontal: gap.xl},
})
