import type {Tint} from '@/components/Badge'
import {color} from '@/components/theme'

/** One colour for one meaning, and for each word one colour, whatever it is about. */
const wordsOf: Readonly<Record<Tint, string>> = {
  // Nothing goes on until somebody has done his part.
  [color.warn]: '待审核 审核中 待支付 待付款 待采购 待发货 未发货 未提货 待分润 待结算 供应商确认',
  // Goods, money or a bill are on their way.
  [color.link]: '待提货 已发货 已发货(待签收) 待收货 退款中 提交确认 待确认收款',
  // All went as it should.
  [color.ok]:
    '审核通过 审批通过 已签收 已收货 确认收货 已提货 已完成 已结算 分润完成 退款成功 已发布 已上架 在职',
  // It was refused or failed.
  [color.price]: '审核拒绝 审核退回 审核失败 审批拒绝 退款失败 结算异议',
  // It rests: it hasn't been handed in yet, or is over.
  [color.soft]: '待提交 草稿 已取消 已撤销 已撤消 已撤回 已退款 已退货 已下架 离职',
}

const tints = new Map(
  Object.entries(wordsOf).flatMap(([tint, words]) =>
    words.split(' ').map(word => [word, tint as Tint] as const),
  ),
)

export const tintOf = (word: string | undefined) => (word ? tints.get(word) : undefined)
