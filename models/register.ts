import {auth} from '@/api/auth'
import {model, sendKeys, sendPayload} from './model'

/** New accounts, new passwords, and WeChat identities that find their account. */
export const register = model({
  namespace: 'register',
  effects: {
    sendCode: sendKeys(auth.sendRegistSms, {cellphone: ''}),
    sendForgetSms: sendKeys(auth.sendForgetSms, {cellphone: ''}),
    sendSmsForWechat: sendPayload(auth.sendRegistSmsForWechat),
    checkCode: sendKeys(auth.checkCaptcha, {cellphone: '', captcha: ''}),
    registerFun: sendKeys(auth.registerWithSms, {captcha: '', cellphone: '', password: ''}),
    resetPwd: sendKeys(auth.resetPassword, {captcha: '', cellphone: '', password: ''}),
    bindWechat: sendKeys(auth.bindWechatAndLogin, {
      cellphone: '',
      captcha: '',
      wechatInfoId: '',
      password: undefined,
    }),
  },
})
