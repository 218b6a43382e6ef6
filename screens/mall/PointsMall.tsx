import {StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {Item} from '@/components/Item'
import {bottomInset} from '@/components/metrics'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {usePaged} from '@/components/usePaged'
import {useEvent} from '@/core/events'
import {points} from '@/models/points'
import {restoreLogin} from '@/models/restoreLogin'
import {run} from '@/models/run'
import {useModel} from '@/models/store'
import type {ScreenProps} from '../routes'
import {PointsProductCell} from './PointsProductCell'

/** The customer's points, and what they buy. */
export default function PointsMall({navigation: {navigate}}: ScreenProps<'PointsMall'>) {
  const balance = useModel('user', ({custUser}) => custUser.integralCount)
  const products = usePaged(run(points).getPointsProducts, {pageSize: 18}, {refused: false})
  // The balance is part of who is signed in.
  useEvent('createIntegralOrder', () => void restoreLogin())

  return (
    <Screen title="积分商城">
      <PagedList
        list={products}
        numColumns={2}
        ListHeaderComponent={
          <>
            <Text style={styles.balance}>
              积分<Text style={styles.count}>{balance}</Text>
            </Text>
            <Item
              name="积分收入"
              icon="ios-trending-up"
              first
              onPress={() => navigate('PointsIncrease')}
            />
            <Item
              name="积分支出"
              icon="ios-trending-down"
              color={color.warn}
              onPress={() => navigate('PointsDecrease')}
            />
            <Item
              name="积分订单列表"
              icon="ios-list-box"
              color={color.ok}
              onPress={() => navigate('PointsOrderList', {status: 0})}
            />
            <Text style={styles.heading}>积分兑换商品列表</Text>
          </>
        }
        row={product => (
          <PointsProductCell
            product={product}
            onPress={() => navigate('PointsProductDetail', {id: product.id})}
          />
        )}
      />
      <View style={styles.cart}>
        <Button style={styles.button} onPress={() => navigate('PointsCart')} aria-label="购物车">
          <Icon name="ios-cart" size={28} color="#fff" />
        </Button>
      </View>
    </Screen>
  )
}

const styles = StyleSheet.create({
  balance: {
    padding: gap.l,
    backgroundColor: color.brand,
    textAlign: 'center',
    fontSize: font.l,
    color: '#fff',
  },
  count: {fontSize: 32, fontWeight: 'bold'},
  heading: {padding: gap.m, fontSize: font.l, fontWeight: 'bold', color: color.text},
  cart: {position: 'absolute', right: gap.l, bottom: gap.xl + bottomInset},
  button: {
    width: 56,
    height: 56,
    borderRadius: 28,
    backgroundColor: color.brand,
    boxShadow: '0 2px 8px rgba(0,0,0,0.3)',
    alignItems: 'center',
    justifyContent: 'center',
  },
})
