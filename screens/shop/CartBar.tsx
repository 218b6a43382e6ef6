import {Image, StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {remoteImages} from '@/components/remoteImages'
import {Struck} from '@/components/Struck'
import {color, font, gap} from '@/components/theme'
import {useModel} from '@/models/store'
import {SumBar} from '@/parts/goods/SumBar'
import {loadCartSum} from './loadCartSum'

/** What lies in the banquet cart, as the server counts it. */
export function CartBar({onPress}: {onPress: () => void}) {
  const count = useModel('banquet', banquet => banquet.cartnums)
  const amount = useModel('banquet', banquet => banquet.cartamount)
  const originAmount = useModel('banquet', banquet => banquet.originalamount)
  const isLost = useModel('banquet', banquet => banquet.isCartSumLost)
  return (
    <SumBar button="预购清单" onPress={onPress} isInTab>
      {isLost ? (
        <Button onPress={() => void loadCartSum()} hitSlop={12}>
          <Text style={styles.lost}>加载失败，点击重试</Text>
        </Button>
      ) : (
        <>
          <View style={styles.cart}>
            <Image source={remoteImages.cart} style={styles.picture} />
            <Text style={styles.count}>{count}</Text>
          </View>
          <View>
            <Text style={styles.amount}>￥{amount}</Text>
            <Struck size={font.xs}>￥{originAmount}</Struck>
          </View>
        </>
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
  lost: {fontSize: font.m, color: color.faint},
  amount: {fontSize: font.l, fontWeight: 'bold', color: color.price},
})
