import {account} from './account'
import {addr} from './addr'
import {agentFeastOrder, agentFeastShipment, feastTakeBill} from './agentFeastOrders'
import {banquet} from './banquet'
import {banquetCart} from './banquetCart'
import {banquetOrderDetail} from './banquetOrderDetail'
import {banquetOrderList} from './banquetOrderList'
import {chef} from './chef'
import {comboDetail} from './comboDetail'
import {comboList} from './comboList'
import {cookBook} from './cookBook'
import {custPublish} from './custPublish'
import {factoryUserAgent} from './factoryUserAgent'
import {feastInfo} from './feastInfo'
import {groupBuy} from './groupBuy'
import {home} from './home'
import type {Model} from './model'
import {agent, factory, merchant} from './partners'
import {points} from './points'
import {register} from './register'
import {cookFeastOrder, merchantFeastOrder} from './servedFeastOrders'
import {settleAccount} from './settleAccount'
import {user} from './user'
import {weappshare} from './weappshare'
import {workbench} from './workbench'

export const models = [
  home,
  user,
  banquet,
  banquetCart,
  settleAccount,
  addr,
  banquetOrderList,
  banquetOrderDetail,
  comboList,
  comboDetail,
  register,
  chef,
  cookBook,
  account,
  points,
  merchant,
  agent,
  factory,
  groupBuy,
  workbench,
  feastInfo,
  weappshare,
  feastTakeBill,
  agentFeastOrder,
  agentFeastShipment,
  factoryUserAgent,
  custPublish,
  merchantFeastOrder,
  cookFeastOrder,
] as const

/** Registers every model with the store, in this order. */
export function modelRegister(store: {register(model: Model): void}) {
  for (const model of models) store.register(model as Model)
}
