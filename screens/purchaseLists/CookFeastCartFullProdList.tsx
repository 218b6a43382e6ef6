import {purchaseLists} from '@/api/purchaseLists'
import {useEvent} from '@/core/events'
import {purchaseList} from '@/parts/goods/baskets'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'
import {CookPicker, useSums} from './CookPicker'

const basket = purchaseList(purchaseLists.cook)

/** Fills a cook's purchase list. */
export default function CookFeastCartFullProdList({
  navigation,
}: ScreenProps<'CookFeastCartFullProdList'>) {
  const sums = useSums(purchaseLists.cook.sumFeastCart)
  useEvent('cook_feast_cart_modify_event', () => void sums.loadAnew())
  return (
    <CookPicker
      sums={sums}
      basket={basket}
      onPicture={viewPicture(navigation)}
      onList={() => navigation.navigate('CookFeastCartProdList')}
    />
  )
}
