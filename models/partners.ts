import {common} from '@/api/common'
import {partner} from '@/api/partner'
import {model, sendFile, sendKeys, sendPayload} from './model'

/** What an application to join as a partner needs beside the check of its phone number. */
const joining = ({sendRegisterSms, apply}: (typeof partner)[keyof typeof partner]) => ({
  sendRegisterSms: sendKeys(sendRegisterSms, {cellphone: ''}),
  uploadImg: sendFile(common.uploadImg),
  apply: sendPayload(apply),
})

export const merchant = model({
  namespace: 'merchant',
  effects: {
    checkMcUserExist: sendKeys(partner.merchant.checkUser, {cellphone: ''}),
    ...joining(partner.merchant),
  },
})

export const agent = model({
  namespace: 'agent',
  effects: {
    checkAgentUserExist: sendKeys(partner.agent.checkUser, {cellphone: ''}),
    ...joining(partner.agent),
  },
})

export const factory = model({
  namespace: 'factory',
  effects: {
    checkFactoryUser: sendKeys(partner.factory.checkUser, {cellphone: ''}),
    ...joining(partner.factory),
  },
})
