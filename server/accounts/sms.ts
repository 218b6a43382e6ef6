import {isPhone} from '@/core/texts'
import {refuse, textOf, type Wire} from '../requests'
import type {World} from '../world'
import {smsCodes} from './records'
import {sampleSmsCode} from './samples'

export function sendSms(world: World, cellphone: string) {
  if (!isPhone(cellphone)) throw refuse('手机号格式错误')
  smsCodes(world).set(cellphone, sampleSmsCode)
}

/** The code stays good: the next step of a registration sends it again. */
export function checkSms(world: World, cellphone: string, ask: Wire<{captcha: string}>) {
  const captcha = textOf(ask, 'captcha')
  if (!captcha || smsCodes(world).get(cellphone) !== captcha) throw refuse('短信验证码错误')
}
