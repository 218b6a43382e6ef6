import {purchaseLists} from '@/api/purchaseLists'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'
import {loadStoreList} from './gathered'
import {PurchaseList} from './PurchaseList'
import {useStore} from './useStore'

/** What a store has gathered for a banquet. */
export default function MerchantFeastCart({navigation}: ScreenProps<'MerchantFeastCart'>) {
  const {isPlatinum} = useStore()
  return (
    <PurchaseList
      title="代购清单"
      load={() => loadStoreList(isPlatinum)}
      requests={purchaseLists.merchant}
      event="ChangeMcFeastCart"
      askRemark={(text, callback) =>
        navigation.navigate('WorkbenchTabEditTextPage', {title: '编辑产品备注', text, callback})
      }
      isPlatinum={isPlatinum}
      onPicture={viewPicture(navigation)}
      onSettle={() => navigation.navigate('MerchantFeastSettlement')}
    />
  )
}
