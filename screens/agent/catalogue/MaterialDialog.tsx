import {useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {type FeastProductUnit, assortment} from '@/api/assortment'
import type {ListedProduct} from '@/api/feastProducts'
import {Dialog} from '@/components/Dialog'
import {FilterLabel} from '@/components/FilterBar'
import {Picker} from '@/components/Picker'
import {noQuantity, Stepper} from '@/components/Stepper'
import {color, font, gap} from '@/components/theme'
import {useRecord} from '@/components/useRecord'
import {toast} from '@/core/dialogs'

const [least, most] = [0.01, 9999]

/** Some of a product, in one of its sales units. */
export interface PickedMaterial {
  product: ListedProduct
  unit: FeastProductUnit
  count: number
}

interface MaterialDialogProps {
  product: ListedProduct
  onClose: () => void
  /** The caller closes it, if it takes the material. */
  onDone: (material: PickedMaterial) => void
}

/** Asks how much of a product goes into a dish. */
export function MaterialDialog({product, onClose, onDone}: MaterialDialogProps) {
  const [count, setCount] = useState<number | undefined>(1)
  const [picked, setPicked] = useState<FeastProductUnit['id']>()
  const {data: units = [], loadInPlace} = useRecord(
    () => assortment.agent.getFeastProductUnits({feastProductId: product.id}),
    {loading: false, lost: '网络错误，请稍后再试'},
  )
  const unit = units.find(({id}) => id === picked) ?? units[0]

  const finish = () => {
    if (count === undefined) return toast.fail(noQuantity(least, most))
    if (!unit) return toast.fail('请选择单位')
    onDone({product, unit, count})
  }
  return (
    <Dialog visible title="添加原料" onClose={onClose} actions={[{text: '确定', onPress: finish}]}>
      <View style={styles.row}>
        <Text style={styles.text}>数量：</Text>
        <Stepper value={count} min={least} max={most} step={least} onChange={setCount} />
      </View>
      <Text style={styles.note}>可以为小数(保留两位小数)</Text>
      <View style={styles.row}>
        <Text style={styles.text}>单位：</Text>
        <Picker
          title="单位"
          options={units.map(({id, productUnitName}) => ({label: productUnitName, value: id}))}
          value={unit && [unit.id]}
          onOpen={() => units.length === 0 && void loadInPlace()}
          onPick={({value}) => setPicked(value)}
          verb="选择"
        >
          <FilterLabel>{unit?.productUnitName}</FilterLabel>
        </Picker>
      </View>
    </Dialog>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: gap.s},
  text: {fontSize: font.m, color: color.text},
  note: {marginVertical: gap.m, fontSize: font.s, lineHeight: 18, color: color.warn},
})
