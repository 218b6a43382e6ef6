import {purchaseLists} from '@/api/purchaseLists'
import {BarButton} from '@/components/BarButton'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'
import {loadCookList} from './gathered'
import {PurchaseList} from './PurchaseList'

/** What a cook has gathered for a banquet. A good list can be kept as a template. */
export default function CookFeastCartProdList({navigation}: ScreenProps<'CookFeastCartProdList'>) {
  const keep = () =>
    navigation.navigate('CookFeastReserveTemplateDetail', {id: '', type: 'addFromCart'})
  return (
    <PurchaseList
      title="厨师代购清单"
      rightView={<BarButton text="另存模板" onPress={keep} />}
      load={loadCookList}
      requests={purchaseLists.cook}
      event="cook_feast_cart_modify_event"
      onPicture={viewPicture(navigation)}
      onSettle={() => navigation.navigate('CookFeastCartSettleOrder')}
    />
  )
}
