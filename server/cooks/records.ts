import type {ChefProfile} from '@/api/cooker'
import type {NearCook} from '@/api/home'
import {distance} from '@/core/geo'
import type {Account} from '../accounts/records'
import {pick} from '../pick'
import type {Point} from '../places/records'
import {share, type World} from '../world'

/** An approved chef. Clients know a chef by the account's id. */
export interface Cook extends Omit<NearCook, 'userId'>, Point {
  account: Account
  cellphone: string
  /** 1 male, 2 female. */
  sex: number
  provinceName: string
  cityName: string
  districtName: string
  /** Where the chef lives. */
  address: string
}

export const cooks = share((): Cook[] => [])

/** How far a chef goes for a banquet, in metres. */
const reach = 30_000

export const cooksNear = (world: World, point: Point): Cook[] =>
  cooks(world)
    .map(cook => ({cook, metres: distance(point, cook)}))
    .filter(({metres}) => metres <= reach)
    .sort((a, b) => a.metres - b.metres)
    .map(({cook}) => cook)

/** A chef as lists show one. */
export const showCook = (cook: Cook): NearCook => ({
  ...pick(cook, 'id', 'realName', 'profile', 'profileImgUrl'),
  userId: cook.account.id,
})

/** The same with all that the chef's own page says. */
export const showProfile = (cook: Cook): ChefProfile => ({
  ...showCook(cook),
  ...pick(cook, 'cellphone', 'sex', 'provinceName', 'cityName', 'districtName'),
})
