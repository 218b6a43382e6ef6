import {useState} from 'react'
import {ScrollView, StyleSheet, Text, View} from 'react-native'
import {factoryProducts, type PriceTiers, type SuppliedProduct} from '@/api/factoryProducts'
import {Chip} from '@/components/Chip'
import {closeAfter} from '@/components/closeAfter'
import {Dialog} from '@/components/Dialog'
import {Labelled} from '@/components/Labelled'
import {TextBox} from '@/components/TextBox'
import {color, font, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import type {Paged} from '@/components/usePaged'
import {timeText} from '@/core/dates'
import {toast} from '@/core/dialogs'
import {withFields} from '@/core/rows'
import {tierFields} from './tiers'

interface PriceFormProps {
  product: SuppliedProduct
  /** The list that it stands in. */
  on: Paged<SuppliedProduct>
  onClose: () => void
}

/** In which unit a product is sold, and what it costs from how many on. */
export function PriceForm({product, on, onClose}: PriceFormProps) {
  const [draft, setDraft] = useState(product)
  const {id, startBatchUnit, startBatchUnitName} = draft
  const save = useAction(
    async () => {
      if (!startBatchUnit) return toast.fail('请选择销售单位')
      const {minValue, minBatchPrice, middleValue, middleBatchPrice, maxValue, maxBatchPrice} =
        draft
      const low = {minValue, minBatchPrice}
      const tiers = {...low, middleValue, middleBatchPrice, maxValue, maxBatchPrice}
      await factoryProducts.update({factoryProductId: id, startBatchUnit, ...tiers})
      const changed = {
        ...tiers,
        startBatchUnit,
        startBatchUnitName,
        updateTime: timeText(new Date()),
      }
      on.change(rows => withFields(rows, id, changed))
    },
    {on},
  )
  const field = (name: keyof PriceTiers, label: string) => (
    <TextBox
      style={styles.field}
      value={String(draft[name] || '')}
      onChangeText={text => setDraft(now => ({...now, [name]: text}))}
      keyboardType="decimal-pad"
      aria-label={label}
    />
  )
  return (
    <Dialog
      visible
      title="编辑"
      onClose={onClose}
      actions={[{text: '保存', onPress: () => void closeAfter(save(), onClose)}]}
    >
      <ScrollView contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
        <Labelled label="销售单位：">
          <View style={styles.row}>
            {draft.units.map(unit => (
              <Chip
                key={unit.id}
                text={unit.unitName}
                isChosen={unit.id === startBatchUnit}
                onPress={() =>
                  setDraft(now => ({
                    ...now,
                    startBatchUnit: unit.id,
                    startBatchUnitName: unit.unitName,
                  }))
                }
              />
            ))}
          </View>
        </Labelled>
        <Labelled label="商品起批数：">
          {tierFields.map(([count, price], index) => (
            <View key={count} style={styles.row}>
              <Text style={styles.text}>{'>='}</Text>
              {field(count, `第${index + 1}档数量`)}
              <Text style={styles.text}>{startBatchUnitName} ￥</Text>
              {field(price, `第${index + 1}档价格`)}
            </View>
          ))}
        </Labelled>
      </ScrollView>
    </Dialog>
  )
}

const styles = StyleSheet.create({
  form: {gap: gap.l},
  row: {flexDirection: 'row', alignItems: 'center', gap: gap.s},
  field: {flex: 1},
  text: {fontSize: font.m, color: color.text},
})
