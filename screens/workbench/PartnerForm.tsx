import {type ReactNode, useRef, useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import type {KnownPartner, PartnerApplication} from '@/api/partner'
import {Button} from '@/components/Button'
import type {Choice} from '@/components/choice'
import {CodeButton} from '@/components/CodeButton'
import {AreaField, Field, InputField} from '@/components/Field'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {px2dp} from '@/components/metrics'
import {Picker, type PickerOption} from '@/components/Picker'
import {Screen} from '@/components/Screen'
import {color, font, gap, radius} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useOpening} from '@/components/useOpening'
import {dial} from '@/core/device/links'
import {toast} from '@/core/dialogs'
import {accept, Code, type Envelope} from '@/core/reply'
import {settings} from '@/core/settings'
import {isPhone} from '@/core/texts'
import {PhotoSlot} from '@/parts/photos/PhotoSlot'
import type {Applicant, ScreenProps} from '../routes'
import type {FormRow, PartnerKind} from './partnerKinds'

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
  sendSms: (payload: {cellphone: string}) => Promise<Envelope>
  apply: (payload: PartnerApplication) => Promise<Envelope>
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
  const textOf = (field: string) => String(form[field] ?? '')
  useOpening(() =>
    toast.info(
      isNew ? `${kind.name}不存在，请提交信息申请` : `${kind.name}已存在，请提交验证码申请`,
    ),
  )

  const codeSentAt = useRef<number>(undefined)
  const requestCode = async () => {
    const {cellphone} = form
    if (!isPhone(cellphone)) {
      toast.fail('手机号格式错误')
      return false
    }
    const {code, msg} = await sendSms({cellphone})
    if (code !== Code.ok) {
      toast.fail(msg, 2)
      return false
    }
    codeSentAt.current = Date.now()
    return true
  }

  const send = useAction(
    async () => {
      accept(await apply({...form, ...countdown(codeSentAt.current)}))
      // The check of the phone number lies below.
      navigation.pop(2)
    },
    {refused: ({msg}) => toast.fail(msg, 3)},
  )
  const submit = () => {
    const missing = isNew && kind.required.find(([field]) => !form[field])
    if (missing) toast.fail(missing[1])
    else if (!isPhone(form.cellphone)) toast.fail('手机号格式错误')
    else if (!form.captcha) toast.fail('请输入验证码')
    else void send()
  }

  function drawRow(row: FormRow): ReactNode {
    if ('text' in row) {
      const {text, label, hint, copy} = row
      const input = {
        label,
        placeholder: hint,
        value: textOf(text),
        onChangeText: (value: string) => change({[text]: value, ...(copy && {[copy]: value})}),
      }
      return row.isLong ? (
        <AreaField key={text} {...input} />
      ) : (
        <InputField
          key={text}
          editable={isNew}
          keyboardType={row.isNumeric ? 'number-pad' : 'default'}
          autoCapitalize="none"
          {...input}
        />
      )
    }
    if ('pick' in row) {
      const picked = form[row.wheels] as Choice['value'][] | undefined
      return (
        <Picker
          key={row.pick}
          title={row.label}
          options={row.options}
          value={picked}
          onPick={(...wheels) => {
            const values = wheels.map(({value}) => value)
            change({[row.wheels]: values, [row.pick]: values.at(-1)})
          }}
        >
          <Field label={row.label} hint="请选择" isOpener>
            {labelsOf(row.options, picked)}
          </Field>
        </Picker>
      )
    }
    if ('place' in row) {
      return (
        <Field
          key="place"
          label={row.place}
          hint="点击选择"
          onPress={() =>
            navigation.navigate('MapViewSelect', {
              type: 'addAddr',
              setAddr: place => change({...place, address: place.addr, hasSelectLocation: true}),
            })
          }
        >
          {textOf('poi')}
        </Field>
      )
    }
    return (
      <InputField
        key="code"
        label="验证码"
        placeholder="请输入验证码"
        value={textOf('captcha')}
        onChangeText={captcha => change({captcha})}
      >
        <CodeButton
          text="获取验证码"
          disabled={form.cellphone.length !== 11}
          onPress={requestCode}
        />
      </InputField>
    )
  }

  const rows = kind.rows.filter(row => isNew || 'code' in row || ('text' in row && row.isKnown))
  return (
    <Screen title={kind.formTitle}>
      <KeyboardScroll>
        <Hotline title={kind.hotline} />
        <View style={styles.card}>
          {rows.map(drawRow)}
          {isNew && (
            <View style={styles.photos}>
              {kind.photos.map(({label, url, flag}) => (
                <PhotoSlot
                  key={url}
                  label={label}
                  style={styles.photo}
                  url={textOf(url)}
                  onChange={(address = '') => change({[url]: address, [flag]: address !== ''})}
                  onView={address =>
                    navigation.navigate('ImageViewer', {images: [{url: address}], index: 0})
                  }
                />
              ))}
            </View>
          )}
          <MainButton text="提交" onPress={submit} />
        </View>
      </KeyboardScroll>
    </Screen>
  )
}

/** How far the minute is after which another code can be asked for: the server has always been told. */
function countdown(sentAt: number | undefined) {
  if (sentAt === undefined) return {codeState: {isSend: false, second: 60}}
  const left = 60 - Math.floor((Date.now() - sentAt) / 1000)
  const codeState = left > 0 ? {isSend: true, second: left} : {isSend: false, second: 60}
  return {codeState, ...codeState}
}

function labelsOf(options: PickerOption[], values: Choice['value'][] = []): string {
  const [first, ...others] = values
  const option = options.find(({value}) => value === first)
  if (!option) return ''
  return [option.label, labelsOf(option.children ?? [], others)].filter(Boolean).join(' ')
}

const Hotline = ({title}: {title: string}) => (
  <View style={styles.hotline}>
    <Text style={styles.hotlineText}>{title}</Text>
    <Text style={styles.number}>{settings.servicePhone.replaceAll('-', ' - ')}</Text>
    <Button style={styles.call} onPress={() => dial(settings.servicePhone)}>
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
  photos: {padding: gap.m, flexDirection: 'row', justifyContent: 'space-between'},
  photo: {width: px2dp(158), height: px2dp(100)},
})
