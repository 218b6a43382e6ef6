import {StyleSheet, Text, View} from 'react-native'
import type {Amount, PricedUnit} from '@/api/feastProducts'
import {InfoCard, InfoRow, RowText, SettingRow} from '@/components/InfoCard'
import {OutlineButton} from '@/components/OutlineButton'
import {TextBox} from '@/components/TextBox'
import {color, font, gap} from '@/components/theme'
import {merchantPriceOf} from '@/core/money'
import type {PriceEditor, EditedPrice} from './usePriceEditor'

interface UnitCardProps {
  unit: PricedUnit
  /** Its place among the product's units. */
  index: number
  merchantGpmRate: Amount
  editor: PriceEditor
  onSetDefault: () => void
}

/** A sales unit with its prices. */
export function UnitCard({unit, index, merchantGpmRate, editor, onSetDefault}: UnitCardProps) {
  const priceRow = (label: string, field: EditedPrice, price: Amount) => (
    <SettingRow
      label={label}
      setter={
        <OutlineButton
          text="修改"
          tint={color.link}
          onPress={() => editor.askPrice(field, index)}
        />
      }
    >
      {price} 元
    </SettingRow>
  )
  return (
    <InfoCard
      title={`产品单位${index + 1}`}
      side={
        unit.defaultUnit === 1 ? (
          <Text style={styles.isDefault}>默认单位</Text>
        ) : (
          <OutlineButton text="设为默认单位" tint={color.link} onPress={onSetDefault} />
        )
      }
    >
      <InfoRow label="单位：">
        <RowText>{unit.productUnitName}</RowText>
        <Text style={styles.rate}>转换率 {unit.convertRate}</Text>
      </InfoRow>
      <View style={styles.origin}>
        <InfoRow label="原价：">
          <TextBox
            style={styles.field}
            value={String(unit.originPrice)}
            onChangeText={typed => editor.setOriginPrice(index, typed)}
            placeholder="请输入原价"
            aria-label={`${unit.productUnitName}的原价`}
            keyboardType="decimal-pad"
            // It can't be emptied, so that it is easier written anew.
            selectTextOnFocus
          />
          <RowText>元</RowText>
        </InfoRow>
      </View>
      {priceRow('宴席价：', 'price', unit.price)}
      {priceRow('进货价：', 'buyingPrice', unit.buyingPrice)}
      {priceRow(
        '分销价：',
        'merchantPrice',
        merchantPriceOf(unit.price, merchantGpmRate).toFixed(2),
      )}
    </InfoCard>
  )
}

const styles = StyleSheet.create({
  isDefault: {fontSize: font.m, color: color.price},
  rate: {marginLeft: gap.xl, fontSize: font.m, lineHeight: 22, color: color.soft},
  // The field is higher than a line of text.
  origin: {marginVertical: gap.xs},
  field: {width: 120, height: 36, marginVertical: -7, marginRight: gap.s},
})
