import {CookerApplyStatus, type CookApplication} from '@/api/cooker'
import type {CookerApply, ReserveCook} from '@/api/reserveOrders'
import {type Account, openAccount} from '../accounts/records'
import type {DeskSection} from '../desk'
import {pick} from '../pick'
import {nearestTo} from '../places/records'
import {phoneOf, refuse, siteOf, textOf, type Wire} from '../requests'
import {newId, share, type World} from '../world'
import {cooks} from './records'

/** What somebody wrote who wants to become a chef or a member. */
interface Application extends CookApplication {
  latitude: number
  longitude: number
}

interface KeptApplication extends Application {
  /** He has handed it in himself. */
  isOwn: boolean
}

/** The last application of each. */
export const cookApplications = share(() => new Map<Account, KeptApplication>())

const isInAudit = (account: Account) => account.cookerApplyStatus === CookerApplyStatus.inAudit

const show = (cook: ReserveCook): ReserveCook => pick(cook, 'realName', 'address', 'profileImgUrl')

/** What somebody is as a chef; both are null for who is none and hasn't applied. */
export function cookOf(world: World, account: Account | undefined) {
  const cook = cooks(world).find(each => each.account === account)
  const application = account && isInAudit(account) && cookApplications(world).get(account)
  return {
    cookInfo: cook ? show(cook) : null,
    cookerApply: application ? {...show(application), userId: account.id} : null,
  }
}

export const showCookApplication = (application: KeptApplication): CookApplication => ({
  ...pick(application, 'applyType', 'realName', 'profileImgUrl'),
  ...pick(application, 'certificateCode', 'certificateImgUrl'),
  ...pick(application, 'poi', 'address', 'cityName', 'districtName', 'latitude', 'longitude'),
})

export function readApplication(form: Wire<CookApplication>): Application {
  const realName = textOf(form, 'realName')
  if (!realName) throw refuse('请填写姓名')
  return {
    applyType: Number(textOf(form, 'applyType')),
    realName,
    poi: textOf(form, 'poi'),
    address: textOf(form, 'address'),
    cityName: textOf(form, 'cityName'),
    districtName: textOf(form, 'districtName'),
    certificateCode: textOf(form, 'certificateCode'),
    certificateImgUrl: textOf(form, 'certificateImgUrl'),
    profileImgUrl: textOf(form, 'profileImgUrl'),
    ...siteOf(form, '请选择所在地区'),
  }
}

/** Takes somebody's own application; a second one replaces the first. */
export const applyAsCook = (world: World, account: Account, application: Application) =>
  keep(world, account, {...application, isOwn: true})

/** The same from a partner who knows him. It never replaces what he has handed in himself. */
export function proposeCook(world: World, form: Wire<CookApplication & {cookerCellphone: string}>) {
  const application = {...readApplication(form), isOwn: false}
  const account = openAccount(world, phoneOf(form, 'cookerCellphone'))
  const counts = isInAudit(account) || account.cookerApplyStatus === CookerApplyStatus.approved
  if (counts && cookApplications(world).get(account)?.isOwn) throw refuse('该用户已自己提交申请')
  return keep(world, account, application)
}

function keep(world: World, account: Account, application: KeptApplication): CookerApply {
  if (cooks(world).some(cook => cook.account === account)) throw refuse('该用户已经是厨师')
  cookApplications(world).set(account, application)
  account.cookerApplyStatus = CookerApplyStatus.inAudit
  return {...show(application), userId: account.id}
}

/** The last digit but one of an ID number is even for women. */
const sexOf = (certificateCode: string) => (Number(certificateCode.at(-2)) % 2 === 0 ? 2 : 1)

/** Makes an applicant what he has asked to be. */
function approve(world: World, account: Account, application: Application) {
  const isChef = application.applyType === 1
  Object.assign(account, {
    roleId: isChef ? 3 : 2,
    cookerApplyStatus: CookerApplyStatus.approved,
  })
  if (!isChef) return
  const {realName, address, latitude, longitude, profileImgUrl, certificateCode} = application
  const {province, city, district} = nearestTo(application)[0].place
  cooks(world).push({
    id: newId(),
    account,
    cellphone: account.cellphone,
    realName,
    sex: sexOf(certificateCode),
    profile: null,
    profileImgUrl,
    provinceName: province,
    cityName: application.cityName || city,
    districtName: application.districtName || district,
    address,
    latitude,
    longitude,
  })
}

export const cookDesk: DeskSection = {
  title: '厨师申请',
  items: world =>
    [...cookApplications(world)]
      .filter(([account]) => isInAudit(account))
      .map(([account, application]) => ({
        text: `${account.cellphone} ${application.realName}`,
        actions: {
          通过: () => approve(world, account, application),
          拒绝: () => void (account.cookerApplyStatus = CookerApplyStatus.rejected),
        },
      })),
}
