import {isPhone} from '@/core/texts'
import {need, refuse} from '../requests'
import type {World} from '../world'
import {smsCodes} from './records'
import {sampleSmsCode} from './samples'

export function sendSms(world: World, cellphone: string | undefined) {
  if (!isPhone(need(cellphone, 'cellphone'))) throw refuse('手机号格式错误')
  smsCodes(world).set(cellphone!, sampleSmsCode)
}

/** The code stays good: the next step of a registration sends it again. */
export function checkSms(world: World, cellphone: string | undefined, captcha: string | undefined) {
  if (!captcha || smsCodes(world).get(cellphone ?? '') !== captcha) throw refuse('短信验证码错误')
}
