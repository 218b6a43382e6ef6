import type {Id} from './common'
import {post} from './operation'

/** The fields that all three application forms share; each adds those of its role. */
export interface PartnerApplication {
  /** 1 the phone has an account of that role already, 2 it is new. */
  type: number
  cellphone: string
  captcha: string
  telephone: string
  /** "1" 身份证, "2" 营业执照. */
  certificateType: string
  certificateCode: string
  latitude: number
  longitude: number
  poi: string
  addr: string
  address: string
  locationName: string
  cityName: string
  districtName: string
  /** The existing account; empty in a new one. */
  merchantId?: Id
  agentId?: Id
  factoryId?: Id
}

/** Stores, agents and suppliers join by the same requests under their own prefix. */
const joining = (role: string, checkUser: string) => ({
  checkUser: post<{cellphone: string}>(`/${role}/${checkUser}`),
  sendRegisterSms: post<{cellphone: string}>(`/${role}/sendRegisterSms`),
  apply: post<PartnerApplication>(`/${role}/apply`),
})

export const partner = {
  merchant: joining('merchant', 'checkMcUser'),
  agent: joining('agent', 'checkAgentUser'),
  factory: joining('factory', 'checkFactoryUser'),
}
