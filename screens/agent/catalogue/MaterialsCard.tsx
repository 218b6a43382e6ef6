import type {Material} from '@/api/feastProducts'
import {InfoCard} from '@/components/InfoCard'
import {OutlineButton} from '@/components/OutlineButton'
import {color} from '@/components/theme'
import {money} from '@/core/money'
import {cut} from '@/core/texts'
import {GoodsLine, GoodsPicture} from '@/parts/goods/GoodsLine'

interface MaterialsCardProps {
  materials: Material[]
  onReset: () => void
}

/** What a self-made dish is cooked from. */
export const MaterialsCard = ({materials, onReset}: MaterialsCardProps) => (
  <InfoCard
    title="自制菜原料"
    side={<OutlineButton text="重新设置原料" tint={color.link} onPress={onReset} />}
  >
    {materials.map(material => {
      const {id, imgUrl, specification, price, count, subFeastProductUnitName: unit} = material
      return (
        <GoodsLine
          key={id}
          picture={<GoodsPicture url={imgUrl} />}
          name={cut(material.subFeastProductName, 20)}
          facts={[
            `规格：${specification}`,
            [`宴席价格：${money(price, {sign: '¥ '})} / ${unit}`, `用量：${count}${unit}`],
          ]}
        />
      )
    })}
  </InfoCard>
)
