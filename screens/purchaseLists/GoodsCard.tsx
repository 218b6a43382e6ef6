import type {ReactNode} from 'react'
import {StyleSheet, Text} from 'react-native'
import type {ListSum} from '@/api/purchaseLists'
import {InfoCard, InfoRow, RowText} from '@/components/InfoCard'
import {color, font, gap} from '@/components/theme'
import {EditedLine} from '@/parts/goods/EditedLine'
import {GoodsLines} from '@/parts/goods/GoodsLine'
import {LineSum} from '@/parts/goods/LineSum'
import type {LineEditor} from '@/parts/goods/useLineEditor'
import type {Gathered, GatheredLine} from './gathered'

interface GoodsCardProps extends Pick<Gathered, 'lines'> {
  title?: string
  /** A button at the right end of the title. */
  side?: ReactNode
  /** Without it the lines can only be read. */
  editor?: LineEditor
  onPicture?: (url: string) => void
  /** They can no longer be ordered: what they would cost doesn't matter. */
  areInvalid?: boolean
  /** How a screen writes what is earned by a line. */
  profitText?: (profit: number) => string
}

/** Gathered goods, and what can be changed of them. */
export function GoodsCard(props: GoodsCardProps) {
  const {title = '商品列表', side, lines, editor, onPicture, areInvalid} = props
  const {profitText = profit => `利润小计：￥ ${profit}`} = props
  return (
    <InfoCard title={title} side={side}>
      {lines.length === 0 && <Text style={styles.empty}>暂无商品</Text>}
      <GoodsLines>
        {lines.map(
          (line, index) =>
            line && (
              <EditedLine
                key={line.id}
                line={line}
                position={index + 1}
                facts={areInvalid ? [] : pricesOf(line, profitText)}
                editor={editor}
                onPicture={onPicture}
                isTinted={areInvalid}
              />
            ),
        )}
      </GoodsLines>
    </InfoCard>
  )
}

const pricesOf = (
  {count, price, profit}: GatheredLine,
  profitText: (profit: number) => string,
): ReactNode[] => [
  <Text key="price" style={profit === undefined && styles.price}>
    价格：￥{price}
  </Text>,
  <LineSum key="sum" count={count} price={price} />,
  profit != null && profitText(profit),
]

interface SumCardProps {
  sum: ListSum
  /** A platinum store buys for itself. */
  isPlatinum?: boolean
}

/** What gathered goods come to, and what is earned by them. */
export const SumCard = ({sum, isPlatinum}: SumCardProps) => {
  const {totalAmount, totalProfitAmount} = sum
  return (
    <InfoCard title="汇总信息">
      {isPlatinum ? (
        <Amount label="总金额：">{(totalAmount - totalProfitAmount).toFixed(2)}</Amount>
      ) : (
        <>
          <Amount label="整单利润：">{totalProfitAmount}</Amount>
          <Amount label="订单金额：">{totalAmount}</Amount>
        </>
      )}
    </InfoCard>
  )
}

const Amount = ({label, children}: {label: string; children: ReactNode}) => (
  <InfoRow label={label}>
    <RowText style={styles.amount}>{children}</RowText>
  </InfoRow>
)

const styles = StyleSheet.create({
  price: {color: color.price},
  amount: {fontWeight: 'bold', color: color.price},
  empty: {paddingVertical: gap.xl, textAlign: 'center', fontSize: font.m, color: color.faint},
})
