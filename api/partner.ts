import type {PickedPlace} from './addr'
import type {Id} from './common'
import {post} from './operation'

/** A partner who joined before, with what his role's form shows of him. */
export interface KnownPartner {
  id: Id
  [field: string]: unknown
}

/** A filled-in form. Beside these fields it carries all else that the form keeps. */
export interface PartnerApplication extends Partial<PickedPlace> {
  /** 1 the phone belongs to a partner of that role already, 2 it is new. */
  type: number
  cellphone: string
  /** The SMS code. */
  captcha?: string
  address?: string
  telephone?: string
  /** "1" 身份证, "2" 营业执照. */
  certificateType?: string
  certificateCode?: string
  merchantName?: string
  merchantImg?: string
  agentName?: string
  factoryName?: string
  chargePerson?: string
  legalPerson?: string
}

/** Stores, agents and suppliers join by the same requests under their own prefix. */
const joining = (role: string, checkUser: string) => ({
  checkUser: post<{cellphone: string}, KnownPartner | null>(`/${role}/${checkUser}`),
  sendRegisterSms: post<{cellphone: string}>(`/${role}/sendRegisterSms`),
  apply: post<PartnerApplication>(`/${role}/apply`),
})

export const partner = {
  merchant: joining('merchant', 'checkMcUser'),
  agent: joining('agent', 'checkAgentUser'),
  factory: joining('factory', 'checkFactoryUser'),
}
