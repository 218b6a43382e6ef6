import type {FormPhoto, FormRow} from '@/parts/partners/PartnerFields'
import {
  addressRow,
  certificateRows,
  phoneRow,
  type Required,
  storePhotos,
  storeRequired,
  storeRows,
  telephoneRow,
} from '@/parts/partners/storeForm'
import {
  AgentBusinessScopeOptions,
  AgentServiceTypeOptions,
  SupplierServiceTypeOptions,
} from './partnerOptions'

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
  photos: [FormPhoto, FormPhoto]
  /** What a new partner must fill in, in this order, each with the message that asks for it. */
  required: Required
}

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
    rows: [...storeRows('curcity'), phoneRow('请填写负责人手机')],
    photos: storePhotos,
    required: storeRequired('请输入店铺'),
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
      addressRow,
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
      ...certificateRows,
      telephoneRow('公司座机'),
      phoneRow('请填写联系电话'),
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
      telephoneRow('公司座机'),
      {place: '地址'},
      addressRow,
      {
        pick: 'factoryType',
        label: '服务类型',
        options: SupplierServiceTypeOptions,
        wheels: 'curcity',
      },
      ...certificateRows,
      {text: 'mainBusiness', label: '主营业务', hint: '请输入主营业务', isLong: true},
      {text: 'chargePerson', label: '企业负责人', hint: '请输入企业负责人'},
      {...phoneRow('请填写联系电话'), copy: 'legalPersonCellphone'},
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
