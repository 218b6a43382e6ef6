import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import type {FeastOrderAddCartItem} from '@/api/addOnCart'
import {InfoCard} from '@/components/InfoCard'
import {OutlineButton} from '@/components/OutlineButton'
import {color, font, gap} from '@/components/theme'
import {SalesType} from '@/core/codes'
import {totalOf} from '@/core/money'
import {EditedLine} from './EditedLine'
import {GoodsLines} from './GoodsLine'
import {LineSum} from './LineSum'
import type {LineEditor} from './useLineEditor'

/** What all lines have that are, or will be, part of an order. */
interface OrderLine extends FeastOrderAddCartItem {
  checkStatus?: number
}

/** What each button opens to add goods; `reload` follows each product added there. */
export type GoodsPickers = Record<string, (reload: () => void) => void>

interface EditedGoodsProps {
  lines: OrderLine[]
  /** Without it the lines can only be read. */
  editor?: LineEditor
  pickers?: GoodsPickers
  reload: () => Promise<void>
  /** Gifts are marked and summed apart. */
  hasGifts?: boolean
  /** Stands there instead of lines. */
  empty?: string
  onPicture: (url: string) => void
  /** Between the heading and the sums. */
  children?: ReactNode
}

/** The goods of an order, what they come to, and what can be changed of them. */
export function EditedGoods(props: EditedGoodsProps) {
  const {lines, editor, pickers = {}, reload, hasGifts, empty, onPicture, children} = props
  const ofType = (type: number) => lines.filter(({salesType}) => salesType === type)
  return (
    <InfoCard
      title="订单商品"
      side={
        <View style={styles.pickers}>
          {Object.entries(pickers).map(([text, open]) => (
            <OutlineButton
              key={text}
              text={text}
              tint={color.brand}
              onPress={() => open(() => void reload())}
            />
          ))}
        </View>
      }
    >
      {children}
      <View style={styles.totals}>
        <Total label="总计：" lines={hasGifts ? ofType(SalesType.goods) : lines} />
        {hasGifts && <Total label="赠品总计：" lines={ofType(SalesType.gift)} />}
      </View>
      {lines.length === 0 && empty && <Text style={styles.empty}>{empty}</Text>}
      <GoodsLines>
        {lines.map((line, index) => (
          <EditedLine
            key={line.id}
            line={{
              ...line,
              name: line.productName,
              imgUrl: line.prodImgUrl,
              unitName: line.productUnitName,
              isGift: hasGifts && line.salesType === SalesType.gift,
            }}
            position={index + 1}
            facts={[`价格：￥${line.price}`, <LineSum key="sum" {...line} />]}
            editor={editor}
            onPicture={onPicture}
          />
        ))}
      </GoodsLines>
    </InfoCard>
  )
}

const Total = ({label, lines}: {label: string; lines: OrderLine[]}) => (
  <Text style={styles.total}>
    {label}
    <Text style={styles.amount}>{totalOf(lines).toFixed(2)}</Text> 元
  </Text>
)

const styles = StyleSheet.create({
  pickers: {flexDirection: 'row', gap: gap.s},
  totals: {marginBottom: gap.s, flexDirection: 'row', flexWrap: 'wrap', columnGap: gap.l},
  total: {fontSize: font.m, lineHeight: 24, color: color.soft},
  amount: {fontSize: font.l, fontWeight: 'bold', color: color.price},
  empty: {paddingVertical: gap.xl, textAlign: 'center', fontSize: font.m, color: color.faint},
})
