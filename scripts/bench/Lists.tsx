import {useState} from 'react'
import {Image, ScrollView, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {PagedList} from '@/components/PagedList'
import {remoteImages} from '@/components/remoteImages'
import {usePaged} from '@/components/usePaged'
import type {PageAsk} from '@/core/reply'
import {ProductColumns} from '@/parts/goods/ProductColumns'
import {useCatalogue} from '@/parts/goods/useCatalogue'
import {BanquetRow} from '@/screens/shop/BanquetRow'
import {sampleAgents} from '@/server/agents/samples'
import {sampleFactories} from '@/server/factories/samples'
import {products, rowsOf, showSold} from '@/server/goods/records'
import {sampleGoods} from '@/server/goods/samples'
import {sampleSuppliers} from '@/server/suppliers/samples'
import {createWorld} from '@/server/world'

const total = 2000
const rowHeight = 100

const load = async ({page, pageSize}: PageAsk) => ({
  pages: 1,
  list: Array.from({length: pageSize}, (_, id) => ({id: `${page}-${id}`})),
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

/** The sample goods over and over. */
const world = createWorld()
for (const fill of [sampleAgents, sampleFactories, sampleSuppliers, sampleGoods]) fill(world)
const goods = products(world).flatMap(rowsOf).map(showSold)
const manyGoods = Array.from({length: 500}, (_, id) => ({...goods[id % goods.length]!, id}))

const ignore = () => {}

/** The banquet tab's goods, all of them loaded. */
function Catalogue() {
  const catalogue = useCatalogue(
    async () => [{id: 1, name: '水产海鲜'}],
    async () => ({pageList: {pages: 1, list: manyGoods}}),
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
  const [shown, setShown] = useState<keyof typeof lists>()
  if (shown) {
    const List = lists[shown]
    return <List />
  }
  return Object.keys(lists).map(name => (
    <Button key={name} onPress={() => setShown(name as keyof typeof lists)}>
      <Text>{name}</Text>
    </Button>
  ))
}
