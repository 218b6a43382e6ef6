import {choicesOf} from '@/components/choice'
import {MerchantTypeOptions} from './MerchantTypeOptions'
import type {FormPhoto, FormRow, TextRow} from './PartnerFields'

/** In metres. */
const ServiceRadiusOptions = ['1500', '1000', '500'].map(value => ({
  label: `${value}米`,
  value,
}))

const CertificateTypeOptions = choicesOf({1: '身份证', 2: '营业执照'})

export const addressRow: TextRow = {
  text: 'address',
  label: '详细地址',
  hint: '请填写详细地址（如：几栋几号）',
  isKnown: true,
}

export const certificateRows: FormRow[] = [
  {
    pick: 'certificateType',
    label: '证件类型',
    options: CertificateTypeOptions,
    wheels: 'currCertiType',
  },
  {text: 'certificateCode', label: '证件号码', hint: '请输入证件号码'},
]

export const phoneRow = (hint: string): TextRow => ({
  text: 'cellphone',
  label: '负责人手机',
  hint,
  isNumeric: true,
  isKnown: true,
})

export const telephoneRow = (label: string): TextRow => ({
  text: 'telephone',
  label,
  hint: `请填写${label}`,
  isNumeric: true,
  isKnown: true,
})

/** What a store is asked for before its owner; the wheels of its type are kept in a field of that name. */
export const storeRows = (typeWheels: string): FormRow[] => [
  {text: 'merchantName', label: '店铺名称', hint: '请输入店铺名称', isKnown: true},
  {place: '店铺地址'},
  addressRow,
  {pick: 'merchantType', label: '店铺类型', options: MerchantTypeOptions, wheels: typeWheels},
  {
    pick: 'serviceRadius',
    label: '服务半径',
    options: ServiceRadiusOptions,
    wheels: 'currServRadius',
  },
  ...certificateRows,
  telephoneRow('联系电话'),
]

export const storePhotos: [FormPhoto, FormPhoto] = [
  {label: '门店拍摄', url: 'merchantImg', flag: 'hashmerchantImg'},
  {label: '营业执照', url: 'businessImg', flag: 'hashbusinessImg'},
]

/** What must be filled in, in this order, each with the message that asks for it. */
export type Required = [field: string, message: string][]

export const storeRequired = (telephoneMessage: string): Required => [
  ['merchantName', '请输入店铺名称'],
  ['hasSelectLocation', '请选择店铺坐标'],
  ['address', '请输入地址'],
  ['hashmerchantImg', '请上传门店照片'],
  ['hashbusinessImg', '请上传营业执照'],
  ['telephone', telephoneMessage],
  ['serviceRadius', '请选服务半径'],
  ['merchantType', '请选店铺类型'],
  ['certificateType', '请选证件类型'],
  ['certificateCode', '请输入证件号码'],
]

/** Asks for the first thing that is missing. */
export const missingIn = (form: object, required: Required) =>
  required.find(([field]) => !(form as never)[field])?.[1]
