import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {PickedPlace} from '@/api/addr'
import type {CookApplication} from '@/api/cooker'
import {Field, InputField} from '@/components/Field'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {px2dp} from '@/components/metrics'
import {color, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {toast} from '@/core/dialogs'
import {PhotoSlot} from '../photos/PhotoSlot'

type Application = CookApplication & {cookerCellphone: string}

interface CookApplicationFormProps<Reply> {
  /** 1 to become a chef, anything else a member. */
  applyType?: number
  /** The applicant's number. */
  cellphone?: string
  /** Shows the number, and asks for it while there is none. */
  hasPhone?: boolean
  send: (application: Application) => Promise<Reply>
  /** The server has taken it. */
  onDone: (reply: Reply) => void
  /** Nobody knows whether it has. */
  onLost?: () => Promise<unknown>
  /** Opens the map. */
  onPickPlace: (take: (place: PickedPlace) => void) => void
  /** Opens the viewer. */
  onPicture: (url: string) => void
}

const blank = {
  realName: '',
  poi: '',
  addr: '',
  latitude: 0,
  longitude: 0,
  cityName: '',
  districtName: '',
  idcard: '',
  idcardurl: '',
  headurl: '',
}

/** Lets somebody apply as a chef, or do it for another, such as the host's neighbour who will cook. */
export function CookApplicationForm<Reply>(props: CookApplicationFormProps<Reply>) {
  const {applyType = 1, cellphone = '', hasPhone, send} = props
  const {onDone, onLost, onPickPlace, onPicture} = props
  const [form, setForm] = useState({...blank, cookerCellphone: cellphone})
  const change = (patch: Partial<typeof form>) => setForm(now => ({...now, ...patch}))

  const submit = useAction(
    async () => {
      if (hasPhone && form.cookerCellphone.length !== 11) return toast.fail('请输入11位手机号码')
      const {addr, idcard, idcardurl, headurl, ...rest} = form
      const application = {
        applyType,
        address: addr,
        certificateCode: idcard,
        certificateImgUrl: idcardurl,
        profileImgUrl: headurl,
        ...rest,
      }
      onDone(await send(application))
    },
    {on: {loadAnew: onLost}},
  )
  return (
    <KeyboardScroll>
      <InputField
        label="姓名"
        placeholder="请输入姓名"
        value={form.realName}
        onChangeText={realName => change({realName})}
      />
      {hasPhone && (
        <InputField
          label="手机"
          placeholder="请输入手机号码"
          keyboardType="number-pad"
          editable={!cellphone}
          value={form.cookerCellphone}
          onChangeText={cookerCellphone => change({cookerCellphone})}
        />
      )}
      <Field
        label="所在地区"
        hint="点击选择"
        onPress={() =>
          onPickPlace(({latitude, longitude, poi, addr, cityName = '', districtName = ''}) =>
            change({latitude, longitude, poi, addr, cityName, districtName}),
          )
        }
      >
        {form.poi}
      </Field>
      <InputField
        label="详细地址"
        placeholder="街道、门牌号等"
        value={form.addr}
        onChangeText={addr => change({addr})}
      />
      <InputField
        label="身份证号"
        placeholder="身份证号"
        // Some end in an X, which a keyboard for numbers lacks.
        autoCapitalize="characters"
        value={form.idcard}
        onChangeText={idcard => change({idcard})}
      />
      <View style={styles.photos}>
        <PhotoSlot
          label="点击上传身份证照片"
          style={styles.card}
          url={form.idcardurl}
          onChange={idcardurl => change({idcardurl})}
          onView={onPicture}
        />
        <PhotoSlot
          label="点击上传厨师头像"
          style={styles.portrait}
          url={form.headurl}
          onChange={headurl => change({headurl})}
          onView={onPicture}
        />
      </View>
      <MainButton text="确定" onPress={() => void submit()} />
    </KeyboardScroll>
  )
}

const styles = StyleSheet.create({
  photos: {padding: gap.l, gap: gap.l, alignItems: 'center', backgroundColor: color.card},
  card: {width: px2dp(330), height: px2dp(230)},
  portrait: {width: 150, height: 150},
})
