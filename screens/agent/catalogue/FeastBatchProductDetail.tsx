import {useState} from 'react'
import {type EditedProduct, feastProducts} from '@/api/feastProducts'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {type LoadedRecord, useRecord} from '@/components/useRecord'
import {ProductType} from '@/core/codes'
import {toast} from '@/core/dialogs'
import type {ScreenProps} from '../../routes'
import {MaterialsCard} from './MaterialsCard'
import {PriceDialogs} from './PriceDialogs'
import {ProductCard} from './ProductCard'
import {UnitCard} from './UnitCard'
import {usePriceEditor} from './usePriceEditor'

type Props = ScreenProps<'feastBatchProductDetail'>

/** Where the agent prices a product and says who supplies it. */
export default function FeastBatchProductDetail({navigation, route}: Props) {
  const record = useRecord(() => feastProducts.detail(route.params))
  // What the user has changed, kept apart from the record: so it survives when that loads again.
  const [changes, setChanges] = useState<Partial<EditedProduct>>({})
  return (
    <Screen title="产品详情" retry={record.retry}>
      {record.data && (
        <Editor
          navigation={navigation}
          record={record}
          product={{...record.data, ...changes}}
          change={patch => setChanges(now => ({...now, ...patch}))}
        />
      )}
    </Screen>
  )
}

interface EditorProps extends Pick<Props, 'navigation'> {
  record: LoadedRecord<EditedProduct>
  /** As it stands on the screen. */
  product: EditedProduct
  change: (patch: Partial<EditedProduct>) => void
}

function Editor({navigation, record, product, change}: EditorProps) {
  const {id: feastProductId, productType, units, materials, merchantGpmRate} = product
  const prices = usePriceEditor(product, change)
  const save = useAction(
    async (edited: EditedProduct) => {
      await feastProducts.updateProduct({...edited, feastProductId})
      toast.success('保存成功')
    },
    {on: record},
  )

  const setDefault = (main: number) =>
    change({units: units.map((unit, index) => ({...unit, defaultUnit: index === main ? 1 : 0}))})
  const setMaterials = () =>
    navigation.navigate('feastBatchMaterialList', {
      feastProductId,
      callback: () => void record.loadInPlace(),
    })
  return (
    <>
      <KeyboardScroll>
        <ProductCard
          product={product}
          record={record}
          onRate={prices.askRate}
          onSupplier={({id, factoryName}) => change({supplierId: id, supplierName: factoryName})}
        />
        {units.map((unit, index) => (
          <UnitCard
            key={unit.id}
            unit={unit}
            index={index}
            merchantGpmRate={merchantGpmRate}
            editor={prices}
            onSetDefault={() => setDefault(index)}
          />
        ))}
        {productType === ProductType.selfMade && (
          <MaterialsCard materials={materials} onReset={setMaterials} />
        )}
        <MainButton text="保存" onPress={() => void save(product)} />
      </KeyboardScroll>
      <PriceDialogs editor={prices} />
    </>
  )
}
