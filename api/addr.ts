import type {Id, PlaceAsk, PointAsk} from './common'
import {post} from './operation'

export interface DeliveryAddress {
  id: Id
  realName: string
  /** 0 先生, 1 女士. */
  gender: number
  cellphone: string
  /** The picked place's name, and its address. */
  poi: string
  addr: string
  /** The house number. */
  detail: string
  /** 0 家, 1 公司, 2 学校. */
  tagId: number | null
  tagName: string
  /** The tag's colour. */
  color?: string | null
  latitude: number
  longitude: number
  defaultAddr: string
  cityName: string
  districtName: string
  /** The district as the map names it. */
  locationName: string
}

/** The addresses of a customer as the service place can reach them. */
export interface SettlementAddresses {
  availableAddr: DeliveryAddress[]
  unavailableAddr: DeliveryAddress[]
  availableDistrict: {name: string}[]
}

export const addr = {
  list: post<void, DeliveryAddress[]>('/addr/list'),
  listByDistance: post<PlaceAsk & PointAsk, SettlementAddresses>('/addr/listAddrByDistanceType/v2'),
  add: post<Omit<DeliveryAddress, 'id'>>('/addr/add'),
  modify: post<DeliveryAddress>('/addr/modify'),
  delete: post<{id: Id}>('/addr/delete'),
}
