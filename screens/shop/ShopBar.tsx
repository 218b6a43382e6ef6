import {type NavigationProp, useNavigation} from '@react-navigation/native'
import {useAction} from '@/components/useAction'
import {isSignedIn} from '@/models/restoreLogin'
import {BuyBar} from '@/parts/shop/BuyBar'
import type {Routes} from '../routes'

/** The foot of what can be put into the banquet cart. */
export function ShopBar({onAdd}: {onAdd: () => void}) {
  const {navigate} = useNavigation<NavigationProp<Routes>>()
  const openCart = useAction(async () =>
    navigate((await isSignedIn()) ? 'BanquetCart' : 'LoginWithCaptcha'),
  )
  return (
    <BuyBar
      ways={[
        {icon: 'md-home', text: '首页', onPress: () => navigate('HomeTab')},
        {
          icon: 'ios-cart',
          text: '购物车',
          onPress: () => void openCart(),
        },
      ]}
      text="加入预购清单"
      onPress={onAdd}
    />
  )
}
