import type {WorkbenchFunctionIcon} from '@/api/workbench'
import {type For, UserType} from '@/core/codes'

/** Each function with its glyph and colour; one without an address opens by its name. */
type Row = [name: string, picture: string, address?: string]

const rows: For<Omit<typeof UserType, 'customer' | 'member' | 'chef'>, Row[]> = {
  [UserType.merchant]: [
    ['宴席管理', 'bowl-red'],
    ['采购管理', 'cart-orange'],
    ['门店资料', 'shop-blue', '/partner/merchant/store.html?tab=info'],
    ['会员营销', 'heart-rose'],
  ],
  [UserType.agent]: [
    ['宴席订单', 'bowl-red'],
    ['宴席管理', 'layers-orange'],
    ['供应商管理', 'truck-blue'],
    ['财务管理', 'wallet-green'],
    ['门店管理', 'shop-violet'],
    ['厨师管理', 'hat-rose'],
    ['客户拜访', 'people-green'],
    ['门店拜访', 'house-orange'],
    ['考勤打卡', 'clock-blue'],
    ['外勤考勤', 'pin-red'],
    ['仓库库存', 'box-violet', '/partner/agent/stock.html'],
  ],
  [UserType.factory]: [
    ['订单管理', 'list-red'],
    ['商品管理', 'box-orange', '/partner/factory/products.html'],
    ['结算明细', 'yuan-green'],
    ['客户管理', 'people-blue'],
    ['职员管理', 'person-violet'],
    ['我的经销商', 'truck-orange'],
    ['工作规划', 'calendar-rose'],
    ['销售作业', 'pen-green'],
    ['考勤打卡', 'clock-blue'],
    ['销售报表', 'chart-violet', '/partner/factory/sales.html'],
  ],
}

/** What the server offers a role. */
export const functionsOf = (userType: number): WorkbenchFunctionIcon[] =>
  (rows[userType] ?? []).map(([name, picture, value = '#'], index) => ({
    id: 100 * userType + index,
    name,
    imgSrc: `/pictures/function/${picture}.png`,
    value,
  }))
