import type {CookApplication} from '@/api/cooker'
import type {CookerApply, ReserveCook} from '@/api/reserveOrders'
import {type Account, openAccount} from '../accounts/records'
import type {DeskSection} from '../desk'
import {pointOf, refuse, textOf, type Wire} from '../requests'
import {share, takeOut, type World} from '../world'
import {type Cook, cooks} from './records'

/** Somebody who wants to become a chef, until the platform has decided. */
interface KeptApplication extends Omit<Cook, 'id'> {
  certificateCode: string
  certificateImgUrl: string
}

const applications = share((): KeptApplication[] => [])

const among = <Each extends {account: Account}>(list: Each[], account: Account | undefined) =>
  list.find(each => each.account === account)

const show = ({realName, address, profileImgUrl}: ReserveCook): ReserveCook => ({
  realName,
  address,
  profileImgUrl,
})

const showApplication = (application: KeptApplication): CookerApply => ({
  ...show(application),
  userId: application.account.id,
})

/** What somebody is as a chef; both are null for who is none and hasn't applied. */
export function cookOf(world: World, account: Account | undefined) {
  const cook = among(cooks(world), account)
  const application = among(applications(world), account)
  return {
    cookInfo: cook ? show(cook) : null,
    cookerApply: application ? showApplication(application) : null,
  }
}

/** Takes the application of whoever answers to that number; a second one replaces the first. */
export function applyAsCook(
  world: World,
  cellphone: string,
  form: Wire<CookApplication>,
): CookerApply {
  const account = openAccount(world, cellphone)
  if (among(cooks(world), account)) throw refuse('该用户已经是厨师')
  const realName = textOf(form, 'realName')
  if (!realName) throw refuse('请填写厨师姓名')
  const point = pointOf(form)
  if (!point.latitude) throw refuse('请选择所在地区')
  const application = {
    account,
    cellphone,
    realName,
    sex: 1,
    profile: null,
    profileImgUrl: textOf(form, 'profileImgUrl'),
    provinceName: '湖南省',
    cityName: textOf(form, 'cityName'),
    districtName: textOf(form, 'districtName'),
    address: textOf(form, 'address'),
    certificateCode: textOf(form, 'certificateCode'),
    certificateImgUrl: textOf(form, 'certificateImgUrl'),
    ...point,
  }
  takeOut(
    applications(world),
    applications(world).filter(known => known.account === account),
  )
  applications(world).push(application)
  account.cookerApplyStatus = 1
  return showApplication(application)
}

export const cookDesk: DeskSection = {
  title: '厨师申请',
  items: world =>
    applications(world).map(application => {
      const {account, cellphone, realName} = application
      const decide = (cookerApplyStatus: number) => {
        takeOut(applications(world), [application])
        account.cookerApplyStatus = cookerApplyStatus
      }
      return {
        text: `${cellphone} ${realName}`,
        actions: {
          通过() {
            decide(2)
            account.roleId = 3
            cooks(world).push({id: 601 + cooks(world).length, ...application})
          },
          拒绝: () => decide(3),
        },
      }
    }),
}
