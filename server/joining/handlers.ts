import {partner as api, type PartnerApplication} from '@/api/partner'
import type {Account} from '../accounts/records'
import {checkSms, sendSms} from '../accounts/sms'
import {partnerIn} from '../partners'
import {need, numberOf, phoneOf, refuse, type Wire} from '../requests'
import {type Handler, signedIn} from '../service'
import type {World} from '../world'
import {type Kind, kinds} from './kinds'
import {joiningApplications} from './records'

/** The phone is that of a partner, whose login the applicant gets. */
function claim({find, unknown, nameField}: Kind, world: World, cellphone: string, by: Account) {
  const found = find(world, cellphone)
  if (!found) throw refuse(unknown)
  const {partner, shown} = found
  return {name: String(shown[nameField]), approve: () => void (partner.account = by)}
}

/** The phone becomes that of a new partner; each has one of his own. */
function openNew(kind: Kind, world: World, form: Wire<PartnerApplication>, by: Account) {
  const cellphone = phoneOf(form, 'cellphone')
  const checkFree = () => {
    if (kind.find(world, cellphone)) throw refuse('该手机号已注册')
  }
  checkFree()
  need(form, 'certificateType')
  need(form, 'certificateCode')
  const add = kind.read(form, by)
  return {
    name: need(form, kind.nameField),
    approve() {
      // Somebody else may have got it since.
      checkFree()
      add(world)
    },
  }
}

const joining = (role: keyof typeof kinds): Handler[] => {
  const kind = kinds[role]
  return [
    signedIn(api[role].checkUser, (ask, _, world) => {
      const found = kind.find(world, phoneOf(ask, 'cellphone'))
      if (!found) throw refuse(kind.unknown)
      return found.shown
    }),
    signedIn(api[role].sendRegisterSms, (ask, _, world) => sendSms(world, need(ask, 'cellphone'))),
    signedIn(api[role].apply, (ask, applicant, world) => {
      const cellphone = need(ask, 'cellphone')
      checkSms(world, cellphone, ask)
      if (partnerIn[role](world, applicant)) throw refuse('您已是该类合作伙伴')
      const waiting = joiningApplications(world)
      if (waiting.some(each => each.applicant === applicant && each.role === role)) {
        throw refuse('您的申请正在审核中')
      }
      const {name, approve} =
        numberOf(ask, 'type') === 1
          ? claim(kind, world, cellphone, applicant)
          : openNew(kind, world, ask, applicant)
      waiting.push({role, applicant, cellphone, name, approve})
    }),
  ]
}

export const joiningHandlers = [...joining('merchant'), ...joining('agent'), ...joining('factory')]
