import {type ComponentProps, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {FeastReserveOrderItem as Item} from '@/api/reserveOrders'
import {Chip} from '@/components/Chip'
import {gap} from '@/components/theme'
import {EditedGoods} from '@/parts/goods/EditedGoods'

interface SortedGoodsProps extends ComponentProps<typeof EditedGoods> {
  lines: Item[]
}

const sortings = {
  分类顺序: (a: Item, b: Item) => Number(a.categoryCode) - Number(b.categoryCode),
  添加顺序: (a: Item, b: Item) => a.createTime.localeCompare(b.createTime),
}
type Sorting = keyof typeof sortings

/** The goods of a reserve order by category, or as they were added. */
export function SortedGoods({lines, reload, ...rest}: SortedGoodsProps) {
  const [sorting, setSorting] = useState<Sorting>('添加顺序')
  const showNewest = () => {
    setSorting('添加顺序')
    return reload()
  }
  return (
    <EditedGoods lines={[...lines].sort(sortings[sorting])} reload={showNewest} {...rest}>
      <View style={styles.sortings}>
        {(Object.keys(sortings) as Sorting[]).map(name => (
          <Chip
            key={name}
            text={`${name} ↑`}
            isChosen={name === sorting}
            onPress={() => setSorting(name)}
          />
        ))}
      </View>
    </EditedGoods>
  )
}

const styles = StyleSheet.create({
  sortings: {marginVertical: gap.s, flexDirection: 'row', gap: gap.s},
})
