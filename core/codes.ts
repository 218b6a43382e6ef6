/**
 * Something for each code of a table: one that is forgotten doesn't compile. A code that only the
 * server knows has nothing.
 */
export type For<Codes, Value> = Readonly<
  Record<Codes[keyof Codes] & number, Value> & Record<number, Value | undefined>
>

/** What codes are called. */
export type Texts<Codes = object> = For<Codes, string>

/** A feast order: what the platform's approval makes of a reserve order. */
export const OrderStatus = {
  unpaid: 10,
  toPickUp: 11,
  toShip: 20,
  shipped: 30,
  signed: 40,
  cancelled: 50,
  refunded: 60,
  done: 70,
  settled: 75,
  returned: 80,
} as const

const {unpaid, toPickUp, toShip, shipped, signed, done, settled, returned} = OrderStatus

/*
 * What can still be done with a feast order, by how it stands. Its codes are no scale: cancelled and
 * refunded orders lie between signed and done ones.
 */

/** The family can call it off. */
export const cancellable: ReadonlySet<number> = new Set([unpaid, toPickUp, toShip])

/** Its goods are audited, bought, moved and sent. */
export const workable: ReadonlySet<number> = new Set([
  ...cancellable,
  shipped,
  signed,
  done,
  settled,
  returned,
])

/** Goods can be added to it. */
export const extendable: ReadonlySet<number> = new Set(
  [...workable].filter(status => status !== done),
)

/** Goods that nobody has bought yet can be taken off it. */
export const reducible: ReadonlySet<number> = new Set([...cancellable, shipped, signed])

/** Goods can be taken back. */
export const returnable: ReadonlySet<number> = new Set([signed, returned])

/** Whoever brings the goods can collect its money, also once the platform has `settled` its sum. */
export const settleable: ReadonlySet<number> = new Set([...cancellable, shipped, settled])

/** What the family has paid ahead: the deposit, once the order no longer waits for it. */
export const paidDepositOf = (order: {orderStatus: number; depositAmount: number | null}) =>
  workable.has(order.orderStatus) && order.orderStatus !== unpaid ? (order.depositAmount ?? 0) : 0

/** The texts for those who only follow an order: 已结算 is for the agent alone. */
export const followedOrderStatusMap: Texts<Omit<typeof OrderStatus, 'settled'>> = {
  10: '待支付',
  11: '待提货',
  20: '待发货',
  30: '已发货',
  40: '已签收',
  50: '已取消',
  60: '已退款',
  70: '已完成',
  80: '已退货',
}

export const orderStatusMap: Texts<typeof OrderStatus> = {...followedOrderStatusMap, 75: '已结算'}

/** A reserve order: goods and a day that wait for the platform's approval. */
export const ReserveStatus = {draft: 10, inAudit: 20, approved: 30, rejected: 40} as const

export const reserveStatusMap: Texts<typeof ReserveStatus> = {
  10: '待提交',
  20: '审核中',
  30: '审核通过',
  40: '审核拒绝',
}

/** An order of group-buy goods, which the customer fetches at a store. */
export const GroupOrderStatus = {unpaid: 10, toFetch: 30, done: 40, cancelled: 50} as const

/**
 * The texts for customers' own orders that are paid in money; the other statuses of a feast order
 * have none here.
 */
export const ownOrderStatusMap: Texts<typeof GroupOrderStatus> = {
  10: '待支付',
  30: '待收货',
  40: '已完成',
  50: '已取消',
}

/** A parcel that was paid for in points. */
export const PointsOrderStatus = {toShip: 10, shipped: 30, signed: 40, cancelled: 50} as const

export const pointsOrderStatusMap: Texts<typeof PointsOrderStatus> = {
  10: '待发货',
  30: '已发货',
  40: '已签收',
  50: '已取消',
}

/**
 * The role in which the workbench shows a user. Up to the chef it is one less than the account's
 * `roleId`.
 */
export const UserType = {
  customer: 0,
  member: 1,
  chef: 2,
  merchant: 3,
  agent: 4,
  factory: 5,
} as const

/** A store's rank: gold ones serve banquets, platinum ones also order for themselves. */
export const MerchantRank = {bronze: 1, silver: 2, gold: 3, platinum: 4} as const

export const merchantRankMap: Texts<typeof MerchantRank> &
  Readonly<Record<string, string | undefined>> = {
  1: '铜牌',
  2: '银牌',
  3: '金牌',
  4: '白金',
}

/** Who opened an order. */
export const OrderSource = {agent: 10, customer: 20, goldStore: 30, cook: 40, merchant: 50} as const

export const orderSourceMap: Texts<typeof OrderSource> = {
  10: '代理商代客下单',
  20: '用户下单',
  30: '金牌商户代开单',
  40: '厨师代开单',
  50: '商户订单',
}

/** A sub-order: one operation on the goods of a feast order. */
export const LogType = {added: 10, reduced: 20, returned: 30, initial: 40} as const

/** Those that bring goods; the others take some off the order again. */
export const deliveryTypes: ReadonlySet<number> = new Set([LogType.added, LogType.initial])

export const logTypeNameMap: Texts<typeof LogType> = {
  10: '加购',
  20: '减购',
  30: '退货',
  40: '初始订单',
}

type LogIcon = 'ios-add' | 'ios-cut' | 'ios-backspace' | 'ios-list'

export const logTypeIcoMap: For<typeof LogType, LogIcon> = {
  10: 'ios-add',
  20: 'ios-cut',
  30: 'ios-backspace',
  40: 'ios-list',
}

export const LogStatus = {inAudit: 10, approved: 20, rejected: 30} as const

export const logStatusNameMap: Texts<typeof LogStatus> = {
  10: '待审核',
  20: '审核通过',
  30: '审核失败',
}

/** A take bill passes through 10, 30 and 40 to 20; at 0 it is a preview without a text. */
export const TakeStatus = {preview: 0, toBuy: 10, toShip: 30, toPickUp: 40, taken: 20} as const

export const takeStatusMap: Texts<Omit<typeof TakeStatus, 'preview'>> = {
  10: '待采购',
  30: '待发货',
  40: '待提货',
  20: '已提货',
}

/** How far all take bills of a sub-order are; it has none until each of them has been confirmed. */
export const SubOrderTakeStatus = {open: 10, taken: 20} as const

/** The goods of a sub-order that go to the family at once, without take bills. */
export const ShipmentStatus = {sent: 10, signed: 20} as const

export const shipmentStatusMap: Texts<typeof ShipmentStatus> = {10: '已发货(待签收)', 20: '已签收'}

/** How goods reach the buyer: they are sent, or change hands at an agreed place. */
export const DistributionWay = {sent: 10, pickedUp: 20, delivered: 30} as const

export const distributionWayMap: Texts<typeof DistributionWay> = {
  10: '物流',
  20: '指定地点提货',
  30: '指定地点接货',
}

export const hasMeetingPlace = (distributionWay: number) =>
  distributionWay === DistributionWay.pickedUp || distributionWay === DistributionWay.delivered

/** Whether a line of goods is paid for. */
export const SalesType = {goods: 10, gift: 20} as const

/** Goods of an agent. A combo is several products sold as one, a self-made dish is cooked from some. */
export const ProductType = {ordinary: 10, combo: 20, selfMade: 30} as const

export const productTypeMap: Texts<typeof ProductType> = {
  10: '普通产品',
  20: '套餐产品',
  30: '自制菜',
}

export const ProductStatus = {offShelf: 10, onShelf: 20} as const
