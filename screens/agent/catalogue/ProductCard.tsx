import {StyleSheet, Text} from 'react-native'
import {type EditedProduct, feastProducts} from '@/api/feastProducts'
import type {AgentSupplier} from '@/api/suppliers'
import {InfoCard, InfoRow, SettingRow} from '@/components/InfoCard'
import {OutlineButton} from '@/components/OutlineButton'
import {color, font, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import type {LoadedRecord} from '@/components/useRecord'
import {ProductType, productTypeMap} from '@/core/codes'
import {confirm} from '@/core/dialogs'
import {percent} from './priceRules'
import {SupplierPicker} from './SupplierPicker'
import type {RateField} from './usePriceEditor'

interface ProductCardProps {
  product: EditedProduct
  /** As the server holds it. */
  record: LoadedRecord<EditedProduct>
  onRate: (field: RateField) => void
  onSupplier: (supplier: AgentSupplier) => void
}

/** A product cooked by the agent's people becomes an ordinary one and back; combos stay combos. */
const switches: Partial<Record<number, {to: number; text: string; question: string}>> = {
  [ProductType.ordinary]: {
    to: ProductType.selfMade,
    text: '切换自制菜',
    question: '是否确认切换为自制菜',
  },
  [ProductType.selfMade]: {
    to: ProductType.ordinary,
    text: '切换普通商品',
    question: '是否确认切换为普通商品，将清除自制菜的原料',
  },
}

/** What a product is, what it leaves to whom, and who supplies it. */
export function ProductCard({product, record, onRate, onSupplier}: ProductCardProps) {
  const {id: feastProductId, productType, categoryCode} = product
  const change = switches[productType]
  const switchType = useAction(
    async () => {
      const {to, question} = change!
      if (!(await confirm({title: '确认切换？', message: question, verb: '切换'}))) return false
      await feastProducts.swichProductType({feastProductId, productType: to})
      await record.loadAnew()
    },
    {on: record, loading: false, lost: '网络错误，请稍后再试'},
  )
  const rateRow = (label: string, field: RateField) => (
    <SettingRow label={label} setter={<SetButton onPress={() => onRate(field)} />}>
      {percent(product[field])}
    </SettingRow>
  )
  return (
    <InfoCard>
      <InfoRow label="商品名称：">{product.name}</InfoRow>
      <InfoRow label="规格：">{product.specification}</InfoRow>
      <SettingRow
        label="产品类型："
        setter={change && <SetButton text={change.text} onPress={() => void switchType()} />}
      >
        <Text style={styles.type}>{productTypeMap[productType]}</Text>
      </SettingRow>
      <InfoRow label="排序分类：">{categoryCode || '未设置'}</InfoRow>
      <Note>注意：订单中越小越靠前</Note>
      {rateRow('毛利率：', 'gpmRate')}
      <Note>毛利率值范围：(0到1的数字); 宴席价=进货价/(1-毛利率)</Note>
      {rateRow('厨师分销：', 'cookGpmRate')}
      {rateRow('商户分销：', 'merchantGpmRate')}
      <Note>注意:商户价=宴席价*(1-分销毛利率)</Note>
      <SettingRow
        label="供货商："
        setter={
          <SupplierPicker value={product.supplierId} onPick={onSupplier}>
            <SetButton />
          </SupplierPicker>
        }
      >
        {product.supplierName}
      </SettingRow>
    </InfoCard>
  )
}

const SetButton = ({text = '修改', onPress}: {text?: string; onPress?: () => void}) => (
  <OutlineButton text={text} tint={color.link} onPress={onPress} />
)

const Note = ({children}: {children: string}) => <Text style={styles.note}>{children}</Text>

const styles = StyleSheet.create({
  type: {color: color.price},
  note: {marginBottom: gap.xs, fontSize: font.s, lineHeight: 18, color: color.warn},
})
