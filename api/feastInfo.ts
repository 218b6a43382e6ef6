import type {PageAsk, PageOf} from '@/core/reply'
import type {PickedPlace} from './addr'
import type {Id} from './common'
import {post} from './operation'

/** A hint that somebody is about to hold a banquet. */
export interface FeastLead extends Omit<PickedPlace, 'poi'> {
  /** 0 红喜事, 1 白喜事. */
  feastType: number
  masterName: string
  masterCellphone: string
  /** Whether the host's place was picked on the map. */
  hasSelectLocation: boolean
  poi?: string
  /** The same as `addr`. */
  address: string
  holdDate: string
  remark?: string
}

/** As the list of one's own leads carries it. */
export interface ListedLead
  extends Pick<FeastLead, 'feastType' | 'masterName' | 'masterCellphone' | 'holdDate'> {
  id: Id
}

export const feastInfo = {
  add: post<FeastLead>('/feastInfo/add'),
  getMyInfoPage: post<PageAsk, PageOf<ListedLead>>('/feastInfo/getMyInfoPage', {list: []}),
}
