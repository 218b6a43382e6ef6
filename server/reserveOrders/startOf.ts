/*
 * Gives the fields of an order that follow from who opens it: the centre that `centreOf` finds,
 * the source and, for a store or a cook, the partner who serves it.
 */
import {MerchantRank, OrderSource} from '@/core/codes'
import {centreOf} from '../agents/records'
import type {Partners} from '../partners'
import type {World} from '../world'
import type {KeptReserveOrder} from './records'

/** Those who open orders for a host. */
export type Opener = 'agent' | 'merchant' | 'cook'

type Start = Pick<KeptReserveOrder, 'agent' | 'orderSource'> & Partial<KeptReserveOrder>

/** What an order is from its start on, by who opens it. */
export const startOf: {[Each in Opener]: (world: World, partner: Partners[Each]) => Start} = {
  agent: (world, worker) => ({
    agent: centreOf(world, worker),
    orderSource: OrderSource.agent,
  }),
  // The rank decides two fields together: a platinum store is kept as `platinumStore` with source
  // merchant, any other rank as `store` with source goldStore.
  merchant: (world, store) => ({
    agent: centreOf(world, store),
    ...(store.merchantRank === MerchantRank.platinum
      ? {orderSource: OrderSource.merchant, platinumStore: store}
      : {orderSource: OrderSource.goldStore, store}),
  }),
  cook: (world, cook) => ({
    agent: centreOf(world, cook),
    orderSource: OrderSource.cook,
    cook: cook.account,
    cookerCellphone: cook.cellphone,
  }),
}
