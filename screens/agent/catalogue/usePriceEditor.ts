import {useState} from 'react'
import type {Amount, EditedProduct} from '@/api/feastProducts'
import {choose, confirm, toast} from '@/core/dialogs'
import {merchantPriceOf} from '@/core/money'
import {followMargin, gpmRateOf, isPrice, merchantRateOf, setUnitPrice} from './priceRules'

export type RateField = 'gpmRate' | 'cookGpmRate' | 'merchantGpmRate'
export type EditedPrice = 'price' | 'buyingPrice' | 'merchantPrice'

/** What a dialog asks for: a margin of the product, or a price of one of its units. */
export type PriceQuestion =
  | {rate: RateField; start: Amount}
  | {price: EditedPrice; index: number; start: Amount}

const refusals: Record<EditedPrice, string> = {
  price: '请输入正确的宴席价',
  buyingPrice: '请输入正确的采购价',
  merchantPrice: '请输入正确的分销价',
}

/** Keeps the prices of a product's units and its margins in line while one of them is changed. */
export function usePriceEditor(
  product: EditedProduct,
  change: (to: Partial<EditedProduct>) => void,
) {
  const [question, setQuestion] = useState<PriceQuestion>()
  const {units, merchantGpmRate} = product

  const setPrice = async (field: 'price' | 'buyingPrice', index: number, typed: Amount) => {
    const priced = setUnitPrice(units, index, field, typed)
    change({units: priced})
    const gpmRate = gpmRateOf(priced)
    const message = '是否关联更新毛利率'
    if (gpmRate === undefined) return
    if (await confirm({title: '提示', message, verb: '更新', cancel: '不更新'})) change({gpmRate})
  }

  return {
    question,
    close: () => setQuestion(undefined),
    askRate: (rate: RateField) => setQuestion({rate, start: product[rate]}),
    askPrice(price: EditedPrice, index: number) {
      const unit = units[index]
      const merchantPrice = merchantPriceOf(unit.price, merchantGpmRate)
      setQuestion({price, index, start: {...unit, merchantPrice}[price]})
    },
    setOriginPrice(index: number, typed: string) {
      if (!isPrice(typed)) return toast.fail('请输入正确的原价')
      change({units: setUnitPrice(units, index, 'originPrice', typed)})
    },
    /** Takes what was typed for a price, unless it is none. */
    answerPrice(field: EditedPrice, index: number, typed: Amount) {
      if (!isPrice(typed)) return toast.fail(refusals[field])
      if (field !== 'merchantPrice') {
        setQuestion(undefined)
        return void setPrice(field, index, typed)
      }
      const rate = merchantRateOf(units[index], typed)
      if (rate === undefined) return toast.fail('分销价须为宴席价的1%到99%')
      setQuestion(undefined)
      change({merchantGpmRate: rate})
    },
    async answerRate(field: RateField, rate: number) {
      change({[field]: rate})
      if (field !== 'gpmRate') return
      const choice = await choose('关联更新', ['更新宴席价', '更新进货价'])
      const follower = choice === '更新宴席价' ? 'price' : 'buyingPrice'
      if (choice) change({units: followMargin(units, rate, follower)})
    },
  }
}

export type PriceEditor = ReturnType<typeof usePriceEditor>
