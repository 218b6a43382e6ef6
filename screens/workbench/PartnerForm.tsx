import {useRef, useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import type {KnownPartner, PartnerApplication} from '@/api/partner'
import {Button} from '@/components/Button'
import {CodeButton} from '@/components/CodeButton'
import {InputField} from '@/components/Field'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {color, font, gap, radius} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useOpening} from '@/components/useOpening'
import {dial} from '@/core/device/links'
import {toast} from '@/core/dialogs'
import {settings} from '@/core/settings'
import {isPhone} from '@/core/texts'
import {PartnerPhotos, PartnerRows} from '@/parts/partners/PartnerFields'
import {missingIn} from '@/parts/partners/storeForm'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {Applicant, ScreenProps} from '../routes'
import type {PartnerKind} from './partnerKinds'

/** Its rows name the fields that they fill in. */
type Form = PartnerApplication & Record<string, unknown>

interface PartnerFormProps {
  navigation: Pick<
    ScreenProps<'EnterPage' | 'Agent' | 'Supplier'>['navigation'],
    'navigate' | 'pop'
  >
  kind: PartnerKind
  applicant: Applicant
  partner: KnownPartner | null
  sendSms: (payload: {cellphone: string}) => Promise<void>
  apply: (payload: PartnerApplication) => Promise<void>
}

/** Takes in a new partner; one who joined before only proves that the phone is his. */
export function PartnerForm(props: PartnerFormProps) {
  const {navigation, kind, applicant, partner, sendSms, apply} = props
  const isNew = applicant.type === 2
  // All of it goes out as it stands here.
  const [form, setForm] = useState<Form>(() => ({
    ...Object.fromEntries(kind.empty.map(field => [field, ''])),
    hasSelectLocation: false,
    ...Object.fromEntries(
      kind.photos.flatMap(({url, flag}) => [
        [url, ''],
        [flag, false],
      ]),
    ),
    ...partner,
    [kind.idField]: partner?.id ?? '',
    ...applicant,
  }))
  const change = (fields: Partial<Form>) => setForm(now => ({...now, ...fields}))
  useOpening(() =>
    toast.info(
      isNew ? `${kind.name}不存在，请提交信息申请` : `${kind.name}已存在，请提交验证码申请`,
    ),
  )

  const codeSentAt = useRef<number>(undefined)
  const requestCode = async () => {
    const {cellphone} = form
    if (!isPhone(cellphone)) return toast.fail('手机号格式错误')
    await sendSms({cellphone})
    codeSentAt.current = Date.now()
    return true
  }

  const submit = useAction(
    async () => {
      const missing = isNew && missingIn(form, kind.required)
      if (missing) return toast.fail(missing)
      if (!isPhone(form.cellphone)) return toast.fail('手机号格式错误')
      if (!form.captcha) return toast.fail('请输入验证码')
      await apply({...form, ...countdown(codeSentAt.current)})
      // The check of the phone number lies below.
      navigation.pop(2)
    },
    {
      refused: ({msg}) => toast.fail(msg, 3),
      // No request tells whether he has applied.
      lost: '网络异常，申请可能已经提交',
    },
  )

  const rows = kind.rows.filter(row => isNew || ('text' in row && row.isKnown))
  return (
    <Screen title={kind.formTitle}>
      <KeyboardScroll>
        <Hotline title={kind.hotline} />
        <View style={styles.card}>
          <PartnerRows
            rows={rows}
            form={form}
            change={change}
            isFixed={!isNew}
            onPickPlace={setAddr =>
              navigation.navigate('MapViewSelect', {type: 'addAddr', setAddr})
            }
          />
          <InputField
            label="验证码"
            placeholder="请输入验证码"
            value={form.captcha ?? ''}
            onChangeText={captcha => change({captcha})}
          >
            <CodeButton
              text="获取验证码"
              disabled={form.cellphone.length !== 11}
              onPress={requestCode}
            />
          </InputField>
          {isNew && (
            <PartnerPhotos
              photos={kind.photos}
              form={form}
              change={change}
              onView={viewPicture(navigation)}
            />
          )}
          <MainButton text="提交" onPress={() => void submit()} />
        </View>
      </KeyboardScroll>
    </Screen>
  )
}

/**
 * The state of the minute after which another code can be asked for; the server expects it in the
 * form.
 */
function countdown(sentAt: number | undefined) {
  if (sentAt === undefined) return {codeState: {isSend: false, second: 60}}
  const left = 60 - Math.floor((Date.now() - sentAt) / 1000)
  const codeState = left > 0 ? {isSend: true, second: left} : {isSend: false, second: 60}
  return {codeState, ...codeState}
}

const Hotline = ({title}: {title: string}) => (
  <View style={styles.hotline}>
    <Text style={styles.hotlineText}>{title}</Text>
    <Text style={styles.number}>{settings.servicePhone.replaceAll('-', ' - ')}</Text>
    <Button style={styles.call} onPress={() => dial(settings.servicePhone)} hitSlop={8}>
      <Text style={styles.callText}>点击拨打</Text>
    </Button>
    <Text style={styles.hotlineText}>花更少的钱，办更体面的宴席！</Text>
  </View>
)

const styles = StyleSheet.create({
  hotline: {
    paddingTop: gap.l,
    paddingBottom: gap.xl + gap.l,
    alignItems: 'center',
    gap: gap.s,
    backgroundColor: color.brand,
  },
  hotlineText: {fontSize: font.m, color: '#fff'},
  number: {fontSize: 26, fontWeight: 'bold', color: '#fff'},
  call: {
    paddingHorizontal: gap.m,
    height: 26,
    borderRadius: 13,
    backgroundColor: '#fff',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  callText: {fontSize: font.s, color: color.brand},
  card: {
    marginHorizontal: gap.m,
    marginTop: -gap.xl,
    marginBottom: gap.xl,
    borderRadius: radius.l,
    backgroundColor: color.card,
    overflow: 'hidden',
  },
})
