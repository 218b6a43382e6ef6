import Provider from '@ant-design/react-native/lib/provider'
import {useState} from 'react'
import {Image, ScrollView, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {PagedList} from '@/components/PagedList'
import {remoteImages} from '@/components/remoteImages'
import {usePaged} from '@/components/usePaged'
import type {PageAsk} from '@/core/reply'
import {settings} from '@/core/settings'
import {ProductColumns} from '@/parts/ProductColumns'
import {useCatalogue} from '@/parts/useCatalogue'
import {BanquetRow} from '@/screens/shop/BanquetRow'

const total = 2000
const rowHeight = 100

const load = async ({page, pageSize}: PageAsk) => ({
  code: 200,
  msg: '',
  data: {pages: 1, list: Array.from({length: pageSize}, (_, id) => ({id: `${page}-${id}`}))},
})

function FullList() {
  const list = usePaged(load, {pageSize: total}, {loading: false})
  return (
    <PagedList
      list={list}
      row={({id}) => (
        <View testID="row" style={{height: rowHeight, flexDirection: 'row', padding: 10, gap: 10}}>
          <Image source={remoteImages.logo} style={{width: 80, height: 80}} />
          <View>
            <Text>宴席商品 {id}</Text>
            <Text>规格 500克 × 12</Text>
            <Text>￥128.00</Text>
          </View>
        </View>
      )}
    />
  )
}

const products = Array.from({length: 500}, (_, id) => ({
  id,
  feastProdUnitId: id,
  imgUrl: `${settings.imageUrl}goods/fish-${id % 100}.jpg`,
  supplierShortName: '洞庭水产',
  name: `清蒸鲈鱼 ${id}`,
  specification: '约650克/条',
  price: 32.8,
  originPrice: 36,
  unitName: '条',
  recommend: 'Y',
  promotionLabel: '特惠',
}))

const answer = async <Data,>(data: Data) => ({code: 200, msg: '', data})
const ignore = () => {}

/** The banquet tab's goods, all of them loaded. */
function Catalogue() {
  const catalogue = useCatalogue(
    () => answer([{id: 1, name: '水产海鲜'}]),
    () => answer({pageList: {pages: 1, list: products}}),
    {loading: false},
  )
  return (
    <ProductColumns
      catalogue={catalogue}
      row={product => (
        <View testID="row">
          <BanquetRow product={product} onOpen={ignore} onAdd={ignore} />
        </View>
      )}
    />
  )
}

const EmptyScroll = () => (
  <ScrollView>
    <View style={{height: total * rowHeight}} />
  </ScrollView>
)

const lists = {full: FullList, catalogue: Catalogue, empty: EmptyScroll}

/** Long lists beside a scroll that holds nothing. */
export function Container() {
  const [shown, show] = useState<keyof typeof lists>()
  if (shown) {
    const List = lists[shown]
    return (
      <Provider>
        <List />
      </Provider>
    )
  }
  return Object.keys(lists).map(name => (
    <Button key={name} onPress={() => show(name as keyof typeof lists)}>
      <Text>{name}</Text>
    </Button>
  ))
}
