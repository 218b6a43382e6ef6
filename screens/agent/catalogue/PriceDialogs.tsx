import {AmountDialog} from '@/components/AmountDialog'
import {QuantityDialog} from '@/components/QuantityDialog'
import {leastShare, mostShare} from '@/core/money'
import type {PriceEditor, EditedPrice} from './usePriceEditor'

const names: Record<EditedPrice, string> = {
  price: '宴席价',
  buyingPrice: '进货价',
  merchantPrice: '分销价',
}

/** Asks for a price or a margin. Belongs right under `Screen`. */
export function PriceDialogs({editor}: {editor: PriceEditor}) {
  const {question, close, answerPrice, answerRate} = editor
  if (!question) return null
  if ('rate' in question) {
    return (
      <QuantityDialog
        visible
        title="编辑毛利率"
        label="毛利率："
        note="注意:毛利率大于0，小于1的小数"
        refusal="毛利率为大于0且小于1的小数"
        start={question.start}
        min={leastShare}
        max={mostShare}
        step={0.01}
        onClose={close}
        onDone={rate => void answerRate(question.rate, rate)}
      />
    )
  }
  const {price, index, start} = question
  return (
    <AmountDialog
      title={`编辑产品${names[price]}`}
      label={`${names[price]}：`}
      placeholder={`请输入${names[price]}`}
      start={start}
      onClose={close}
      onDone={typed => answerPrice(price, index, typed)}
    />
  )
}
