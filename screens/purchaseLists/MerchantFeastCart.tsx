import {purchaseLists} from '@/api/purchaseLists'
import {useOwnStore} from '@/parts/people/useOwnStore'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'
import {loadStoreList} from './gathered'
import {PurchaseList} from './PurchaseList'

/** What a store has gathered for a banquet. */
export default function MerchantFeastCart({navigation}: ScreenProps<'MerchantFeastCart'>) {
  const {isPlatinum} = useOwnStore()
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
