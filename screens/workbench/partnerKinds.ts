import type {PickerOption} from '@/components/Picker'
import {MerchantTypeOptions} from '@/parts/partners/MerchantTypeOptions'
import {
  AgentBusinessScopeOptions,
  AgentServiceTypeOptions,
  CertificateTypeOptions,
  ServiceRadiusOptions,
  SupplierServiceTypeOptions,
} from './partnerOptions'

interface TextRow {
  /** The field of the application that it fills in. */
  text: string
  label: string
  hint: string
  isNumeric?: boolean
  isLong?: boolean
  /** Also shows for a partner who joined before, who can't change it. */
  isKnown?: boolean
  /** Another field that takes over what is typed. */
  copy?: string
}

interface PickRow {
  /** The field that gets the value of the last wheel. */
  pick: string
  label: string
  options: PickerOption[]
  /** The field that keeps what every wheel shows. */
  wheels: string
}

/** `place` asks for a point on the map, `code` for the SMS code. */
export type FormRow = TextRow | PickRow | {place: string} | {code: true}

interface Photo {
  label: string
  /** The field for its address, and the one that says that there is one. */
  url: string
  flag: string
}

/** How stores, agents and suppliers differ when they join. */
export interface PartnerKind {
  title: string
  formTitle: string
  hotline: string
  /** What an applicant is called in messages. */
  name: string
  /** The server's message when a phone belongs to no partner of this kind. */
  unknown: string
  idField: string
  /** Fields that go out empty until something fills them in. */
  empty: string[]
  rows: FormRow[]
  photos: [Photo, Photo]
  /** What a new partner must fill in, in this order, each with the message that asks for it. */
  required: [field: string, message: string][]
}

const address: TextRow = {
  text: 'address',
  label: '详细地址',
  hint: '请填写详细地址（如：几栋几号）',
  isKnown: true,
}
const certificate: FormRow[] = [
  {
    pick: 'certificateType',
    label: '证件类型',
    options: CertificateTypeOptions,
    wheels: 'currCertiType',
  },
  {text: 'certificateCode', label: '证件号码', hint: '请输入证件号码'},
]
const phone = (hint: string): TextRow => ({
  text: 'cellphone',
  label: '负责人手机',
  hint,
  isNumeric: true,
  isKnown: true,
})
const telephone = (label: string): TextRow => ({
  text: 'telephone',
  label,
  hint: `请填写${label}`,
  isNumeric: true,
  isKnown: true,
})
const ownPhotos = (label: string): PartnerKind['photos'] => [
  {label, url: 'cover', flag: 'hashcover'},
  {label: '营业执照', url: 'buss', flag: 'hashbuss'},
]

export const partnerKinds = {
  merchant: {
    title: '村级服务点加盟',
    formTitle: '村级服务点申请',
    hotline: '筵络通村级服务点加盟热线',
    name: '店铺',
    unknown: '商户不存在',
    idField: 'merchantId',
    empty: ['merchantName', 'poi', 'address', 'merchantType', 'telephone', 'phone', 'legalPerson'],
    rows: [
      {text: 'merchantName', label: '店铺名称', hint: '请输入店铺名称', isKnown: true},
      {place: '店铺地址'},
      address,
      {pick: 'merchantType', label: '店铺类型', options: MerchantTypeOptions, wheels: 'curcity'},
      {
        pick: 'serviceRadius',
        label: '服务半径',
        options: ServiceRadiusOptions,
        wheels: 'currServRadius',
      },
      ...certificate,
      telephone('联系电话'),
      phone('请填写负责人手机'),
      {code: true},
    ],
    photos: [
      {label: '门店拍摄', url: 'merchantImg', flag: 'hashmerchantImg'},
      {label: '营业执照', url: 'businessImg', flag: 'hashbusinessImg'},
    ],
    required: [
      ['merchantName', '请输入店铺名称'],
      ['hasSelectLocation', '请选择店铺坐标'],
      ['address', '请输入地址'],
      ['hashmerchantImg', '请上传门店照片'],
      ['hashbusinessImg', '请上传营业执照'],
      ['telephone', '请输入店铺'],
      ['serviceRadius', '请选服务半径'],
      ['merchantType', '请选店铺类型'],
      ['certificateType', '请选证件类型'],
      ['certificateCode', '请输入证件号码'],
    ],
  },
  agent: {
    title: '县级服务中心加盟',
    formTitle: '县级服务中心加盟',
    hotline: '筵络通县级服务点加盟热线',
    name: '代理商',
    unknown: '代理商不存在',
    idField: 'agentId',
    empty: [
      'agentName',
      'chargePerson',
      'poi',
      'address',
      'agentType',
      'telephone',
      'phone',
      'legalPerson',
    ],
    rows: [
      {text: 'agentName', label: '代理商名称', hint: '请输入代理商名称', isKnown: true},
      {text: 'chargePerson', label: '负责人姓名', hint: '请输入负责人姓名', isKnown: true},
      {place: '地址'},
      address,
      {
        pick: 'bussArea',
        label: '经营范围',
        options: AgentBusinessScopeOptions,
        wheels: 'curcity',
      },
      {
        pick: 'agentType',
        label: '服务类型',
        options: AgentServiceTypeOptions,
        wheels: 'currServRadius',
      },
      ...certificate,
      telephone('公司座机'),
      phone('请填写联系电话'),
      {code: true},
    ],
    photos: ownPhotos('门店拍摄'),
    required: [
      ['agentName', '请输入代理商名称'],
      ['chargePerson', '请输入负责姓名'],
      ['hasSelectLocation', '请选择代理商坐标'],
      ['address', '请输入地址'],
      ['hashcover', '请上传代理商照片'],
      ['hashbuss', '请上传营业执照'],
      ['telephone', '请输入店铺联系电话'],
      ['agentType', '请选服务类型'],
      ['bussArea', '请经营范围'],
      ['certificateType', '请选证件类型'],
      ['certificateCode', '请输入证件号码'],
    ],
  },
  factory: {
    title: '供应商加盟',
    formTitle: '供应商加盟',
    hotline: '筵络通供应商加盟热线',
    name: '供应商',
    unknown: '厂商不存在',
    idField: 'factoryId',
    empty: [
      'factoryName',
      'legalPerson',
      'poi',
      'address',
      'chargePerson',
      'telephone',
      'phone',
      'agentType',
    ],
    rows: [
      {text: 'factoryName', label: '厂商名称', hint: '请输入厂商名称', isKnown: true},
      {text: 'legalPerson', label: '法人代表', hint: '请输入法人代表姓名', isKnown: true},
      telephone('公司座机'),
      {place: '地址'},
      address,
      {
        pick: 'factoryType',
        label: '服务类型',
        options: SupplierServiceTypeOptions,
        wheels: 'curcity',
      },
      ...certificate,
      {text: 'mainBusiness', label: '主营业务', hint: '请输入主营业务', isLong: true},
      {text: 'chargePerson', label: '企业负责人', hint: '请输入企业负责人'},
      {...phone('请填写联系电话'), copy: 'legalPersonCellphone'},
      {code: true},
    ],
    photos: ownPhotos('供应商拍摄'),
    required: [
      ['factoryName', '请输入供应商名称'],
      ['legalPerson', '请输入法人代表'],
      ['telephone', '请输入供应商联系电话'],
      ['hasSelectLocation', '请选择供应商坐标'],
      ['address', '请输入地址'],
      ['factoryType', '请选服务类型'],
      ['certificateType', '请选证件类型'],
      ['certificateCode', '请输入证件号码'],
      ['mainBusiness', '请输入主营业务'],
      ['chargePerson', '请输入供应商负责人姓名'],
      ['hashcover', '请上传供应商照片'],
      ['hashbuss', '请上传营业执照'],
    ],
  },
} satisfies Record<string, PartnerKind>
