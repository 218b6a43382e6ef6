import type {ImageSourcePropType} from 'react-native'
import {remoteImages} from '@/components/remoteImages'

export interface FlashSale {
  id: number
  name: string
  gimg: ImageSourcePropType
  unit: string
  starttime: string
  endtime: string
  /** How many one buyer may take. */
  limitbuy: number
  speprice: number
  originalprice: number
  /** How many there are in all. */
  limitnum: number
}

const {h0, h1, h3, h5, h10, h12} = remoteImages
const june = {starttime: '2018-06-01 08:00', endtime: '2018-06-30 20:00'}
const weekend = {starttime: '2018-06-09 09:00', endtime: '2018-06-10 21:00'}

// prettier-ignore
const list: FlashSale[] = [
  {id: 1, name: '农家土鸡 现宰现发', gimg: h1, unit: '只', ...june, limitbuy: 5, speprice: 68, originalprice: 98, limitnum: 200},
  {id: 2, name: '水库鳙鱼头', gimg: h0, unit: '个', ...weekend, limitbuy: 2, speprice: 29.9, originalprice: 45, limitnum: 80},
  {id: 3, name: '五花腊肉 柴火熏制', gimg: h3, unit: '斤', ...june, limitbuy: 10, speprice: 39, originalprice: 52, limitnum: 300},
  {id: 4, name: '手打牛肉丸', gimg: h5, unit: '袋', ...weekend, limitbuy: 3, speprice: 25.8, originalprice: 36, limitnum: 120},
  {id: 5, name: '排骨藕汤 加热即食', gimg: h10, unit: '份', ...june, limitbuy: 4, speprice: 49, originalprice: 66, limitnum: 150},
  {id: 6, name: '红糖糍粑 一桌装', gimg: h12, unit: '份', ...weekend, limitbuy: 6, speprice: 18, originalprice: 26, limitnum: 260},
]

export const flashSaleMockData = {list}
