import {useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import type {Id} from '@/api/common'
import {feastProducts} from '@/api/feastProducts'
import type {AgentSupplier} from '@/api/suppliers'
import {BarButton} from '@/components/BarButton'
import {CheckBox} from '@/components/CheckBox'
import {FilterChoice} from '@/components/FilterBar'
import {OutlineButton} from '@/components/OutlineButton'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useAside} from '@/components/useAside'
import {useFiltered} from '@/components/useFiltered'
import {ProductStatus} from '@/core/codes'
import {confirm} from '@/core/dialogs'
import {withFields} from '@/core/rows'
import {SumBar} from '@/parts/goods/SumBar'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../../routes'
import {ListedProductRow} from './ListedProductRow'
import {ProductFilter} from './ProductFilter'
import {supplierLabel, SupplierPicker} from './SupplierPicker'

const {offShelf, onShelf} = ProductStatus

const statuses = [
  {label: '全部', value: 0},
  {label: '下架', value: offShelf},
  {label: '上架', value: onShelf},
]

const start = {productName: '', supplierName: '', productStatus: 0}

/** Everything that the agent sells: on the shelf or off it, and from whom. */
export default function FeastBatchProductList({navigation}: ScreenProps<'feastBatchProductList'>) {
  const list = useFiltered(feastProducts.page, start)
  const {rows, isLoaded, filter, change} = list
  const [isSelecting, setSelecting] = useState(false)
  // Apart from the rows: they outlive a reload that the user didn't ask for.
  const [ticks, setTicks] = useState<Id[]>([])
  const products: typeof list = {
    ...list,
    search(wanted) {
      setTicks([])
      list.search(wanted)
    },
    refresh() {
      setTicks([])
      return list.refresh()
    },
  }
  const ticked = rows.map(({id}) => id).filter(id => ticks.includes(id))

  const toggleSelecting = () => {
    setSelecting(!isSelecting)
    setTicks([])
  }

  const setStatus = useAside<number>({
    on: products,
    show: (id, productStatus) => change(all => withFields(all, id, {productStatus})),
    async send(feastProductId, productStatus) {
      await feastProducts.updateStatus({feastProductId, productStatus})
    },
  })
  const assign = useAction(
    async (supplier: AgentSupplier) => {
      const message = `是否将[${ticked.length}]种商品配给：${supplierLabel(supplier)}`
      if (!(await confirm({title: '分配供应商', message, verb: '分配'}))) return false
      const {id: supplierId, factoryName: supplierName} = supplier
      await feastProducts.updateBatchSupplier({supplierId, feastProductIdList: ticked})
      change(all => all.map(row => (ticked.includes(row.id) ? {...row, supplierName} : row)))
      toggleSelecting()
    },
    {on: products},
  )
  const assignButton = (
    <OutlineButton
      text="分配供应商"
      tint={ticked.length > 0 ? color.brand : color.hint}
      style={styles.assign}
    />
  )

  return (
    <Screen
      title="宴席商品管理"
      rightView={<BarButton text={isSelecting ? '取消' : '管理'} onPress={toggleSelecting} />}
    >
      <ProductFilter list={products}>
        <FilterChoice
          title="状态"
          options={statuses}
          value={filter.productStatus}
          onChange={productStatus => products.edit({productStatus})}
        />
      </ProductFilter>
      <PagedList
        list={products}
        extraData={isSelecting && ticks}
        row={product => {
          const {id, name, imgUrl, productStatus} = product
          const isTicked = ticks.includes(id)
          const toggle = () =>
            setTicks(now => (isTicked ? now.filter(each => each !== id) : [...now, id]))
          const open = () => navigation.navigate('feastBatchProductDetail', {feastProductId: id})
          const view = () => viewPicture(navigation)(imgUrl)
          const isOff = productStatus === offShelf
          return (
            <ListedProductRow
              product={product}
              tick={
                isSelecting && (
                  <CheckBox checked={isTicked} onChange={toggle} label={name} style={styles.tick} />
                )
              }
              onPress={isSelecting ? toggle : open}
              onPicture={isSelecting ? toggle : view}
            >
              <OutlineButton
                text={isOff ? '上架' : '下架'}
                tint={isOff ? color.link : color.price}
                onPress={() => void setStatus(id, isOff ? onShelf : offShelf, productStatus)}
              />
            </ListedProductRow>
          )
        }}
      />
      {isSelecting && (
        <SumBar>
          <CheckBox
            checked={isLoaded && ticked.length === rows.length}
            onChange={isAll => setTicks(isAll ? rows.map(({id}) => id) : [])}
            style={styles.all}
          >
            <Text style={styles.count}>{isLoaded && `(${ticked.length}/${rows.length}) `}全选</Text>
          </CheckBox>
          {ticked.length > 0 ? (
            <SupplierPicker onPick={supplier => void assign(supplier)}>
              {assignButton}
            </SupplierPicker>
          ) : (
            assignButton
          )}
        </SumBar>
      )}
    </Screen>
  )
}

const styles = StyleSheet.create({
  tick: {marginRight: -gap.xs},
  all: {marginRight: 'auto'},
  assign: {marginRight: gap.m},
  count: {fontSize: font.m, color: color.text},
})
