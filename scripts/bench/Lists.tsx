import Provider from '@ant-design/react-native/lib/provider'
import {useState} from 'react'
import {Image, ScrollView, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {PagedList} from '@/components/PagedList'
import {remoteImages} from '@/components/remoteImages'
import {usePaged} from '@/components/usePaged'
import type {PageAsk} from '@/core/reply'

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
      testID="scroll"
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

const EmptyScroll = () => (
  <ScrollView testID="scroll">
    <View style={{height: total * rowHeight}} />
  </ScrollView>
)

/** A long list of the kit beside a scroll of the same length that holds nothing. */
export function Container() {
  const [shown, show] = useState<'full' | 'empty'>()
  if (shown) return <Provider>{shown === 'full' ? <FullList /> : <EmptyScroll />}</Provider>
  return (
    <>
      <Button onPress={() => show('full')}>
        <Text>full</Text>
      </Button>
      <Button onPress={() => show('empty')}>
        <Text>empty</Text>
      </Button>
    </>
  )
}
