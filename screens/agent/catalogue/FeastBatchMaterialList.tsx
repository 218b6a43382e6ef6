import {useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import {feastProducts, type ListedProduct} from '@/api/feastProducts'
import {OutlineButton} from '@/components/OutlineButton'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {color, font} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useFiltered} from '@/components/useFiltered'
import {ProductType} from '@/core/codes'
import {alert, confirm, toast} from '@/core/dialogs'
import type {PageAsk} from '@/core/reply'
import {SumBar} from '@/parts/goods/SumBar'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../../routes'
import {ListedProductRow} from './ListedProductRow'
import {MaterialDialog, type PickedMaterial} from './MaterialDialog'
import {PickedMaterials} from './PickedMaterials'
import {ProductFilter} from './ProductFilter'

const start = {productName: '', supplierName: ''}

const load = (ask: typeof start & PageAsk) =>
  feastProducts.page({...ask, productType: ProductType.ordinary})

/** Gathers what a self-made dish is cooked from. The pick takes the place of what the dish had. */
export default function FeastBatchMaterialList({
  navigation,
  route,
}: ScreenProps<'feastBatchMaterialList'>) {
  const {feastProductId, callback} = route.params
  const products = useFiltered(load, start)
  const [materials, setMaterials] = useState<PickedMaterial[]>([])
  const [added, setAdded] = useState<ListedProduct>()
  const [isListing, setListing] = useState(false)

  const take = (material: PickedMaterial) => {
    if (materials.some(({product}) => product.id === material.product.id)) {
      return toast.fail('产品已添加，请删除后重新添加')
    }
    setMaterials([...materials, material])
    setAdded(undefined)
  }

  const save = useAction(
    async () => {
      const message = '提交后将覆盖原料为最新设置的原料'
      if (!(await confirm({title: '确认提交？', message, verb: '提交'}))) return false
      const rows = materials.map(({unit, count}) => ({
        subFeastProductId: unit.feastProductId,
        subFeastProductUnitId: unit.id,
        count,
      }))
      await feastProducts.saveFeastProductMaterial({id: feastProductId, materials: rows})
      void alert('添加成功', '').then(() => {
        navigation.goBack()
        callback?.()
      })
    },
    // The dish below may have them though the answer was lost.
    {on: {loadAnew: callback}, loading: false, lost: '网络错误，请稍后重试'},
  )

  return (
    <Screen title="添加自制菜原料">
      <ProductFilter list={products} />
      <PagedList
        list={products}
        row={product => (
          <ListedProductRow
            product={{...product, supplierName: product.supplierName?.slice(0, 15) ?? null}}
            onPicture={() => viewPicture(navigation)(product.imgUrl)}
          >
            <OutlineButton text="添加" tint={color.brand} onPress={() => setAdded(product)} />
          </ListedProductRow>
        )}
      />
      <SumBar button="查看列表" onPress={() => setListing(true)}>
        <Text style={styles.count}>原料：{materials.length}种</Text>
      </SumBar>
      {added && (
        <MaterialDialog product={added} onClose={() => setAdded(undefined)} onDone={take} />
      )}
      <PickedMaterials
        visible={isListing}
        materials={materials}
        onClose={() => setListing(false)}
        onRemove={gone => setMaterials(materials.filter(material => material !== gone))}
        onSubmit={() => void save()}
      />
    </Screen>
  )
}

const styles = StyleSheet.create({
  count: {fontSize: font.m, color: color.text},
})
