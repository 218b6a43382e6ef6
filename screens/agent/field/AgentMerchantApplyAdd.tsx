import {useState} from 'react'
import {merchantManage, type StoreRegistration} from '@/api/merchantManage'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {useCreation} from '@/components/useCreation'
import {alert, toast} from '@/core/dialogs'
import {isPhone} from '@/core/texts'
import {type FormRow, PartnerPhotos, PartnerRows} from '@/parts/partners/PartnerFields'
import {
  missingIn,
  phoneRow,
  type Required,
  storePhotos,
  storeRequired,
  storeRows,
} from '@/parts/partners/storeForm'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../../routes'
import {anyStore} from './StoreFilter'

const blank: StoreRegistration = {
  merchantName: '',
  poi: '',
  address: '',
  hasSelectLocation: false,
  merchantType: '',
  telephone: '',
  legalPersonName: '',
  cellphone: '',
  merchantImg: '',
  hashmerchantImg: false,
  businessImg: '',
  hashbusinessImg: false,
  merchantId: '',
  legalPerson: '',
  type: 2,
}

const rows: FormRow[] = [
  ...storeRows('curMerchantTypeData'),
  {text: 'legalPersonName', label: '负责人姓名', hint: '请输入负责人姓名'},
  phoneRow('请填写负责人手机'),
]

const required: Required = [
  ...storeRequired('请输入联系电话'),
  ['legalPersonName', '请输入负责人姓名'],
]

/** Signs up a store that the platform doesn't know yet. */
export default function AgentMerchantApplyAdd({navigation}: ScreenProps<'AgentMerchantApplyAdd'>) {
  const [form, setForm] = useState(blank)
  const change = (fields: Partial<StoreRegistration>) => setForm(now => ({...now, ...fields}))

  const create = useCreation(merchantManage.apply, {
    async list() {
      const {longitude = 0, latitude = 0} = form
      const ask = {...anyStore, longitude, latitude}
      return await merchantManage.getMerchantByLntLat(ask)
    },
    isMadeOf: ({cellphone}, ask) => cellphone === ask.cellphone,
  })
  const submit = useAction(
    async () => {
      const missing = missingIn(form, required)
      if (missing) return toast.fail(missing)
      if (!isPhone(form.cellphone)) return toast.fail('手机号格式错误')
      const {form: registered} = await create(form)
      // The store can't be changed here any more: what has been corrected since stays in view.
      if (registered !== form) return false
      void alert('结果', '提交成功').then(() => navigation.goBack())
    },
    {loading: '提交中....', refused: ({msg}) => toast.fail(msg, 3)},
  )
  return (
    <Screen title="门店注册">
      <KeyboardScroll>
        <PartnerRows
          rows={rows}
          form={form}
          change={change}
          onPickPlace={setAddr => navigation.navigate('MapViewSelect', {type: 'addAddr', setAddr})}
        />
        <PartnerPhotos
          photos={storePhotos}
          form={form}
          change={change}
          onView={viewPicture(navigation)}
          loading="上传中..."
        />
        <MainButton text="提交" onPress={() => void submit()} />
      </KeyboardScroll>
    </Screen>
  )
}
