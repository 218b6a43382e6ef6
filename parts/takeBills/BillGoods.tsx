import type {ReactNode} from 'react'
import {StyleSheet, Text} from 'react-native'
import type {BilledGoods} from '@/api/takeBills'
import {InfoCard} from '@/components/InfoCard'
import {color} from '@/components/theme'
import {GoodsLines, GoodsPicture, RemarkedLine} from '../goods/GoodsLine'

interface BillLine extends BilledGoods {
  /** 1: its signed quantity is settled. */
  checkFlag?: number
}

interface BillGoodsProps<Line> {
  title?: string
  /** What can be done with the bill, at the right end of the title. */
  actions?: ReactNode
  lines: Line[]
  factsOf: (line: Line) => ReactNode[]
  /** What can be done with a line. */
  controls?: (line: Line) => ReactNode
  onRemark?: (line: Line) => void
  /** Hears the address of a pressed picture. */
  onPicture: (url: string) => void
  /** Of the pictures, in design pixels. */
  size?: number
}

/** The goods of a bill, each with its quantities and its remark. */
export function BillGoods<Line extends BillLine>(props: BillGoodsProps<Line>) {
  const {title = '商品', actions, lines, factsOf, controls, onRemark, onPicture, size} = props
  return (
    <InfoCard title={title} side={actions}>
      <GoodsLines>
        {lines.map((line, index) => (
          <RemarkedLine
            key={line.id}
            isTinted={line.checkFlag === 1}
            picture={
              <GoodsPicture
                url={line.prodImgUrl}
                size={size}
                position={index + 1}
                onPress={() => onPicture(line.prodImgUrl)}
              />
            }
            name={line.productName}
            specification={line.specification}
            facts={[factsOf(line)]}
            remark={line.remark}
            onEdit={onRemark && (() => onRemark(line))}
          >
            {controls?.(line)}
          </RemarkedLine>
        ))}
      </GoodsLines>
    </InfoCard>
  )
}

/** How much of something was sent and how much signed for, as far as it is known. */
export const arrivalFacts = (sent: number | null, signed: number | null, unit: string) => [
  sent != null && `发货数：${sent} ${unit}`,
  signed != null && (
    <Text key="signed" style={styles.signed}>
      签收数：{signed} {unit}
    </Text>
  ),
]

const styles = StyleSheet.create({
  signed: {color: color.link},
})
