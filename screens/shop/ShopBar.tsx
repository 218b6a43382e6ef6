import {type NavigationProp, useNavigation} from '@react-navigation/native'
import {useWhenSignedIn} from '@/parts/people/useWhenSignedIn'
import {BuyBar} from '@/parts/shop/BuyBar'
import type {Routes} from '../routes'

/** The foot of what can be put into the banquet cart. */
export function ShopBar({onAdd}: {onAdd: () => void}) {
  const {navigate} = useNavigation<NavigationProp<Routes>>()
  const whenSignedIn = useWhenSignedIn(() => navigate('LoginWithCaptcha'))
  return (
    <BuyBar
      ways={[
        {icon: 'md-home', text: '首页', onPress: () => navigate('HomeTab')},
        {
          icon: 'ios-cart',
          text: '购物车',
          onPress: () => whenSignedIn(() => navigate('BanquetCart')),
        },
      ]}
      text="加入预购清单"
      onPress={onAdd}
    />
  )
}
