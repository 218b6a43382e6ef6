import {ScrollView, StyleSheet} from 'react-native'
import {Dialog} from '@/components/Dialog'
import {OutlineButton} from '@/components/OutlineButton'
import {color} from '@/components/theme'
import {money} from '@/core/money'
import {cut} from '@/core/texts'
import {GoodsLine, GoodsPicture} from '@/parts/goods/GoodsLine'
import type {PickedMaterial} from './MaterialDialog'

interface PickedMaterialsProps {
  visible: boolean
  materials: PickedMaterial[]
  onClose: () => void
  onRemove: (material: PickedMaterial) => void
  onSubmit: () => void
}

/** What has been picked so far, to be looked over before it is submitted. */
export function PickedMaterials(props: PickedMaterialsProps) {
  const {visible, materials, onClose, onRemove, onSubmit} = props
  return (
    <Dialog
      visible={visible}
      title="材料列表"
      onClose={onClose}
      actions={[
        {text: '取消', onPress: onClose},
        {text: '提交', onPress: onSubmit},
      ]}
    >
      <ScrollView style={styles.list} keyboardShouldPersistTaps="handled">
        {materials.map(material => {
          const {product, unit, count} = material
          return (
            <GoodsLine
              key={product.id}
              picture={<GoodsPicture url={product.imgUrl} size={60} />}
              name={cut(product.name, 15)}
              facts={[
                `规格：${product.specification}`,
                `供应商：${product.supplierName ?? ''}`,
                [
                  `价格：${money(unit.price, {sign: '￥ '})}`,
                  `数量：${count}${unit.productUnitName}`,
                ],
              ]}
              foot={
                <OutlineButton
                  text="删除"
                  tint={color.price}
                  onPress={() => onRemove(material)}
                  style={styles.remove}
                />
              }
            />
          )
        })}
      </ScrollView>
    </Dialog>
  )
}

const styles = StyleSheet.create({
  list: {flexGrow: 0},
  remove: {alignSelf: 'flex-end'},
})
