import {useState} from 'react'
import type {Id} from '@/api/common'
import {factoryProducts, ShelfStatus, type SuppliedProduct} from '@/api/factoryProducts'
import {Screen} from '@/components/Screen'
import {SearchBar} from '@/components/SearchBar'
import {useAction} from '@/components/useAction'
import {useRemoval} from '@/components/useRemoval'
import {openPartnerPage} from '@/core/device/RNOldappInterface'
import {confirm} from '@/core/dialogs'
import {settings} from '@/core/settings'
import {ProductColumns} from '@/parts/goods/ProductColumns'
import {useCatalogue} from '@/parts/goods/useCatalogue'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'
import {PriceForm} from './PriceForm'
import {SuppliedRow} from './SuppliedRow'

const ask = (message: string) => ({title: '确认', message, verb: '确认'})

/** What the supplier sells to agents, and at which prices. */
export default function FactoryProdManageList({navigation}: ScreenProps<'factoryProdManageList'>) {
  const catalogue = useCatalogue(factoryProducts.categoryList, factoryProducts.getPage)
  const {products} = catalogue
  const [edited, setEdited] = useState<SuppliedProduct>()

  const setStatus = useAction(
    async (factoryProductId: Id, productStatus: number) => {
      const isWanted = productStatus === ShelfStatus.onShelf
      if (!(await confirm(ask(isWanted ? '是否上架商品' : '是否下架商品')))) return false
      await factoryProducts.updateStatus({factoryProductId, productStatus})
      await products.loadInPlace()
    },
    {on: products},
  )
  const remove = useRemoval(products, {
    ask: ask('是否确认删除商品？'),
    send: factoryProductId =>
      factoryProducts.updateStatus({factoryProductId, productStatus: ShelfStatus.deleted}),
    done: products.loadInPlace,
  })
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
            onDelete={() => void remove(product.id, product.name)}
            onEdit={() => setEdited(product)}
          />
        )}
      />
      {edited && <PriceForm product={edited} on={products} onClose={() => setEdited(undefined)} />}
    </Screen>
  )
}
