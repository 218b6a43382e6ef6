import {useEffect} from 'react'
import {Image, StyleSheet, Text, View} from 'react-native'
import {remoteImages} from '@/components/remoteImages'
import {Struck} from '@/components/Struck'
import {color, font, gap} from '@/components/theme'
import {useModel} from '@/models/store'
import {SumBar} from '../goods/SumBar'
import {loadCartSum, type Shop} from './loadCartSum'

interface CartBarProps {
  shop: Shop
  /** What the way into the cart is called. */
  button: string
  onPress: () => void
  isInTab?: boolean
}

/** What lies in a shop's cart, as the server counts it. */
export function CartBar({shop, ...way}: CartBarProps) {
  const {cartnums, cartamount, originalamount, isCartSumLost} = useModel(shop)
  const user = useModel('user', ({isLogin, custUser}) => isLogin && custUser.id)
  // Sessions begin and end in many ways, and not each of them is an event.
  useEffect(() => void loadCartSum(shop), [shop, user])
  return (
    <SumBar {...way} retry={isCartSumLost ? () => void loadCartSum(shop) : undefined}>
      <View style={styles.cart}>
        <Image source={remoteImages.cart} style={styles.picture} />
        {cartnums !== undefined && <Text style={styles.count}>{cartnums}</Text>}
      </View>
      {cartamount !== undefined && (
        <View>
          <Text style={styles.amount}>￥{cartamount}</Text>
          <Struck size={font.xs}>￥{originalamount}</Struck>
        </View>
      )}
    </SumBar>
  )
}

const styles = StyleSheet.create({
  cart: {
    width: 34,
    height: 34,
    marginRight: gap.s,
    borderRadius: 17,
    backgroundColor: color.brand,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: {width: 20, height: 20},
  count: {
    position: 'absolute',
    top: -3,
    left: 22,
    minWidth: 18,
    paddingHorizontal: gap.xs,
    borderRadius: 9,
    backgroundColor: color.link,
    textAlign: 'center',
    fontSize: font.xs,
    lineHeight: 18,
    color: '#fff',
    overflow: 'hidden',
  },
  amount: {fontSize: font.l, fontWeight: 'bold', color: color.price},
})
