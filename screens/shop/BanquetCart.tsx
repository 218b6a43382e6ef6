import {useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import type {Id} from '@/api/common'
import type {FeastCartItem} from '@/api/feast'
import {Button} from '@/components/Button'
import {NoticeBar} from '@/components/NoticeBar'
import {Stepper} from '@/components/Stepper'
import {TextDialog} from '@/components/TextDialog'
import {color, font, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useEvent} from '@/core/events'
import {money} from '@/core/money'
import {banquetCart} from '@/models/banquetCart'
import {run} from '@/models/run'
import {servicePlace} from '@/models/servicePlace'
import {useModel} from '@/models/store'
import {cartFace} from '@/parts/shop/cartFace'
import {CartPage} from '@/parts/shop/CartPage'
import {CartRow} from '@/parts/shop/CartRow'
import {loadCartSum} from '@/parts/shop/loadCartSum'
import {useTickedCart} from '@/parts/shop/useTickedCart'
import type {ScreenProps} from '../routes'
import {ServicePointDialog} from './ServicePointDialog'

/** The customer's banquet cart in the district of the service place. */
export default function BanquetCart({navigation}: ScreenProps<'BanquetCart'>) {
  const {hasGoldenMerchant, goldenMerchant} = useModel('banquet')
  const [isStoreShown, setStoreShown] = useState(false)
  const [noted, setNoted] = useState<FeastCartItem>()

  const cart = useTickedCart({
    load,
    setCount: (cartId, count) =>
      run(banquetCart)
        .modifycarts({cartId, count})
        .finally(() => void loadCartSum('banquet')),
  })
  // A screen on top of it may order its lines.
  useEvent('FeastCartChangeEvent', () => void cart.loadAnew())

  const settle = (cartIds: Id[]) => {
    run(banquetCart).save({cartIds})
    navigation.navigate('SettleAccount')
  }
  const saveRemark = useAction(async (cartId: Id, remark: string) => {
    const payload = {cartId, remark}
    await run(banquetCart).modifyFeastCartRemark(payload)
    cart.change(cartId, line => ({...line, remark}))
  })

  return (
    <CartPage
      title="预购清单"
      cart={cart}
      total={money(cart.total(line => line.price))}
      onSettle={settle}
      remove={remove}
      head={
        hasGoldenMerchant && (
          <NoticeBar
            text={`服务点：${goldenMerchant.merchantName}`}
            action="查看"
            onPress={() => setStoreShown(true)}
          />
        )
      }
      row={line => (
        <CartRow
          key={line.id}
          {...cartFace(line)}
          price={`￥${line.price}`}
          unitName={line.unitName}
          isTicked={line.checked}
          onTick={() => cart.tick(line.id)}
          control={
            <Stepper
              value={line.count}
              min={0.01}
              max={9999}
              onChange={(quantity, most) => {
                const wanted = quantity ?? most
                if (wanted !== undefined) cart.setCount(line, wanted)
              }}
            />
          }
        >
          <Button style={styles.remark} onPress={() => setNoted(line)}>
            <Text style={styles.remarkText}>备注：{line.remark}</Text>
            <Text style={styles.edit}>编辑</Text>
          </Button>
        </CartRow>
      )}
    >
      <TextDialog
        visible={noted !== undefined}
        title="编辑备注"
        placeholder="请输入产品备注"
        text={noted?.remark}
        onChange={remark => setNoted({...noted!, remark})}
        onClose={() => setNoted(undefined)}
        onDone={text => saveRemark(noted!.id, text)}
      />
      <ServicePointDialog visible={isStoreShown} onClose={() => setStoreShown(false)}>
        <Text style={styles.store}>地址：{goldenMerchant.address}</Text>
        <Text style={styles.store}>距离{goldenMerchant.distance}米</Text>
      </ServicePointDialog>
    </CartPage>
  )
}

async function load() {
  const {cartList} = await run(banquetCart).getcarts(servicePlace())
  run(banquetCart).save({cartList})
  return cartList
}

/** Only the answer may be lost, so the shop looks at its cart in any case. */
const remove = (feastCartIdList: Id[]) =>
  run(banquetCart)
    .delcarts({feastCartIdList})
    .finally(() => void loadCartSum('banquet'))

const styles = StyleSheet.create({
  remark: {
    marginHorizontal: gap.m,
    paddingVertical: gap.s,
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: gap.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
  },
  remarkText: {flex: 1, fontSize: font.s, lineHeight: 20, color: color.soft},
  edit: {fontSize: font.s, lineHeight: 20, color: color.ok},
  store: {marginTop: gap.s, textAlign: 'center', fontSize: font.m, color: color.soft},
})
