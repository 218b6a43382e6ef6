import type {Id, PlaceAsk, PointAsk} from './common'
import {post} from './operation'

/** A place that the user chose on the map or by keyword, in BD-09 degrees. */
export interface PickedPlace {
  latitude: number
  longitude: number
  /** The place's name, and its address. */
  poi: string
  addr: string
  /** The district as the map names it. */
  locationName?: string
  /** Missing when the map provider can't name the point. */
  cityName?: string
  districtName?: string
}

export interface DeliveryAddress extends Required<PickedPlace> {
  id: Id
  realName: string
  /** 0 先生, 1 女士. */
  gender: number
  cellphone: string
  /** The house number. */
  detail: string
  /** 0 家, 1 公司, 2 学校. */
  tagId: number | null
  tagName: string
  /** The tag's colour. */
  color?: string | null
  defaultAddr: string
}

/** What the address editor sends; a new address has an empty id and may lack the map's names. */
export type AddressForm = Omit<DeliveryAddress, keyof PickedPlace> & PickedPlace

/** The addresses of a customer as the service place can reach them. */
export interface SettlementAddresses {
  availableAddr: DeliveryAddress[]
  unavailableAddr: DeliveryAddress[]
  availableDistrict: {name: string}[]
}

export const addr = {
  list: post<void, DeliveryAddress[]>('/addr/list', []),
  listByDistance: post<PlaceAsk & PointAsk, SettlementAddresses>(
    '/addr/listAddrByDistanceType/v2',
    {availableAddr: [], unavailableAddr: [], availableDistrict: []},
  ),
  add: post<AddressForm>('/addr/add'),
  modify: post<AddressForm>('/addr/modify'),
  delete: post<{id: Id}>('/addr/delete'),
}

/** A customer's addresses, for the agent, store or cook who opens an order in the customer's name. */
export const custUserAddr = {
  getCustUserAddrLit: post<{userId: Id}, DeliveryAddress[]>(
    '/agent/feastReserveOrder/getCustUserAddrLit',
    [],
  ),
  addCustUserAddr: post<AddressForm & {userId: Id}>('/agent/feastReserveOrder/addCustUserAddr'),
}
