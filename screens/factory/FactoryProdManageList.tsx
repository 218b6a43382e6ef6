import {useState} from 'react'
import {factoryProducts, ShelfStatus, type SuppliedProduct} from '@/api/factoryProducts'
import {Screen} from '@/components/Screen'
import {SearchBar} from '@/components/SearchBar'
import {useAction} from '@/components/useAction'
import {openPartnerPage} from '@/core/device/RNOldappInterface'
import {confirm} from '@/core/dialogs'
import {accept} from '@/core/reply'
import {settings} from '@/core/settings'
import {ProductColumns} from '@/parts/goods/ProductColumns'
import {useCatalogue} from '@/parts/goods/useCatalogue'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'
import {PriceForm} from './PriceForm'
import {SuppliedRow} from './SuppliedRow'

const questions: Record<number, string> = {
  [ShelfStatus.deleted]: '是否确认删除商品？',
  [ShelfStatus.offShelf]: '是否下架商品',
  [ShelfStatus.onShelf]: '是否上架商品',
}

/** What the supplier sells to agents, and at which prices. */
export default function FactoryProdManageList({navigation}: ScreenProps<'factoryProdManageList'>) {
  const catalogue = useCatalogue(factoryProducts.categoryList, factoryProducts.getPage)
  const {products} = catalogue
  const [edited, setEdited] = useState<SuppliedProduct>()

  const setStatus = useAction(
    async (factoryProductId: SuppliedProduct['id'], productStatus: number) => {
      const question = {title: '确认', message: questions[productStatus], verb: '确认'}
      if (!(await confirm(question))) return false
      accept(await factoryProducts.updateStatus({factoryProductId, productStatus}))
      await products.reload()
    },
    {on: products},
  )
  const addPage = `${settings.partnerWeb.factory}/factory/productManage/addProduct4products.html`
  return (
    <Screen title="商品管理" rightIcon="ios-add" rightPress={() => openPartnerPage(addPage)}>
      <SearchBar
        value={catalogue.text}
        onChange={catalogue.setText}
        onSearch={catalogue.search}
        placeholder="搜索商品"
      />
      <ProductColumns
        catalogue={catalogue}
        row={product => (
          <SuppliedRow
            product={product}
            onPicture={viewPicture(navigation)}
            onStatus={status => void setStatus(product.id, status)}
            onEdit={() => setEdited(product)}
          />
        )}
      />
      {edited && <PriceForm product={edited} on={products} onClose={() => setEdited(undefined)} />}
    </Screen>
  )
}
