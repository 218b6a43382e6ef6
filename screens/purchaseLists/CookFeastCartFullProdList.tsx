import {purchaseLists} from '@/api/purchaseLists'
import {useEvent} from '@/core/events'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'
import {CookPicker, useSums} from './CookPicker'

/** Fills a cook's purchase list. */
export default function CookFeastCartFullProdList({
  navigation,
}: ScreenProps<'CookFeastCartFullProdList'>) {
  const sums = useSums(purchaseLists.cook.sumFeastCart)
  useEvent('cook_feast_cart_modify_event', () => void sums.load())
  return (
    <CookPicker
      sums={sums}
      add={purchaseLists.cook.addFeastCart}
      onPicture={viewPicture(navigation)}
      onList={() => navigation.navigate('CookFeastCartProdList')}
    />
  )
}
