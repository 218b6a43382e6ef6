import {StyleSheet, Text, View} from 'react-native'
import type {Id} from '@/api/common'
import {agentSupplier, type FactoryProduct} from '@/api/suppliers'
import {Button} from '@/components/Button'
import {InfoCard} from '@/components/InfoCard'
import {OutlineButton} from '@/components/OutlineButton'
import {SearchBar} from '@/components/SearchBar'
import {color, font, gap} from '@/components/theme'
import {useFiltered} from '@/components/useFiltered'
import type {Footer} from '@/components/usePaged'
import {openPartnerPage} from '@/core/device/RNOldappInterface'
import {accept, type PageAsk, replyTo} from '@/core/reply'
import {settings} from '@/core/settings'
import {SupplierProduct} from './SupplierProduct'

interface SupplierProductsProps {
  factoryId: Id
  onPicture: (url: string) => void
  /** Shows how the price has changed. */
  onPrices: (product: FactoryProduct) => void
}

async function load(ask: PageAsk & {factoryId: Id; productName: string}) {
  const reply = await replyTo(agentSupplier.getFactoryProductPage(ask))
  return accept({...reply, msg: `加载供应商商品失败：${reply.msg}`})
}

const texts: Record<Footer, string> = {
  idle: '加载更多',
  end: '没有更多产品了',
  loading: '加载中',
  failed: '加载失败，点击重试',
}

/** What a supplier of the platform offers, and the way to its web shop. */
export function SupplierProducts({factoryId, ...actions}: SupplierProductsProps) {
  const list = useFiltered(load, {factoryId, productName: ''}, {pageSize: 10, emptyIsEnd: true})
  const {filter, edit, search, footer} = list
  const canLoad = footer === 'idle' || footer === 'failed'
  const shop = `${settings.partnerWeb.agent}/agent/procurementManage/factoryIndex.html`
  return (
    <InfoCard
      title="供应商商品"
      side={
        <OutlineButton
          text="去采购"
          tint={color.brand}
          onPress={() => openPartnerPage(`${shop}?factoryId=${factoryId}`)}
        />
      }
    >
      <View style={styles.search}>
        <SearchBar
          value={filter.productName}
          onChange={productName => edit({productName})}
          onSearch={() => search()}
          placeholder="请输入商品名称"
        />
      </View>
      {list.rows.map(product => (
        <SupplierProduct key={product.id} product={product} {...actions} />
      ))}
      <Button style={styles.footer} onPress={canLoad ? () => void list.next() : undefined}>
        <Text style={[styles.text, canLoad && styles.more]}>{texts[footer]}</Text>
      </Button>
    </InfoCard>
  )
}

const styles = StyleSheet.create({
  // The bar has margins of its own.
  search: {marginHorizontal: -gap.m},
  footer: {height: 44, alignItems: 'center', justifyContent: 'center'},
  text: {fontSize: font.m, color: color.faint},
  more: {color: color.link},
})
