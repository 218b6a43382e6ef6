import type {PageAsk} from '@/core/reply'
import type {PlaceAsk, PointAsk} from './common'
import {post} from './operation'

/** A hint that somebody is about to hold a banquet. */
export interface FeastLead extends PlaceAsk, PointAsk {
  /** 0 红喜事, 1 白喜事. */
  feastType: number
  masterName: string
  masterCellphone: string
  holdDate: string
  poi: string
  addr: string
  address: string
  locationName: string
  remark: string
}

export const feastInfo = {
  add: post<FeastLead>('/feastInfo/add'),
  getMyInfoPage: post<PageAsk>('/feastInfo/getMyInfoPage'),
}
