import {FlashList, type FlashListProps} from '@shopify/flash-list'
import {type ReactElement, useMemo, useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import {Button} from './Button'
import {Empty} from './Empty'
import {bottomInset} from './metrics'
import {RefreshControl} from './RefreshControl'
import {Retry} from './Retry'
import {SafeRow} from './SafeRow'
import {color, font} from './theme'
import type {Footer, Paged} from './usePaged'

interface PagedListProps<Row> extends Omit<FlashListProps<Row>, 'data' | 'renderItem'> {
  list: Paged<Row>
  /** Draws a row. Rows are used again for others: one that holds state keys it by its id. */
  row: (row: Row, index: number) => ReactElement | null
  /** What stands there when the list has loaded and holds nothing. */
  empty?: string
}

type KeyOf<Row> = (row: Row, index: number) => string

const idOf: KeyOf<unknown> = (row, index) =>
  String((row as {id?: unknown} | null)?.id ?? `row ${index}`)

/** What is new above pushes rows onto the next page: they come twice, and would leave gaps. */
const onceEach = <Row,>(rows: Row[], keyOf: KeyOf<Row>): Row[] => [
  ...new Map(rows.map((row, index) => [keyOf(row, index), row])).values(),
]

/** The rows of `usePaged` with their footer; pulling down loads them anew. */
export function PagedList<Row>(props: PagedListProps<Row>) {
  const {list, row, empty = '暂无数据', keyExtractor, ...rest} = props
  const {notice, next} = list
  // Always the same: rows that are new with each drawing would make the list ask again and again. A
  // screen's own can't read a row that is missing.
  const [keyOf] = useState(
    (): KeyOf<Row> => (item, index) => ((item && keyExtractor) || idOf)(item, index),
  )
  const rows = useMemo(() => onceEach(list.rows, keyOf), [keyOf, list.rows])
  const hasNone = list.rows.length === 0
  const isEmpty = hasNone && list.isLoaded
  const isLost = hasNone && list.footer === 'failed'
  return (
    <FlashList
      style={styles.list}
      data={rows}
      renderItem={({item, index}) => <SafeRow record={item} draw={() => row(item, index)} />}
      keyExtractor={keyOf}
      // Else the first tap after a search would only put the keyboard away.
      keyboardShouldPersistTaps="handled"
      // After a reload it would keep the old rows in place and what is new above the window.
      maintainVisibleContentPosition={{disabled: true}}
      onEndReachedThreshold={0.5}
      onEndReached={() => void next()}
      refreshControl={
        <RefreshControl refreshing={list.isRefreshing} onRefresh={() => void list.refresh()} />
      }
      ListEmptyComponent={
        isEmpty ? <Empty text={empty} /> : isLost ? <Retry again={notice ?? next} /> : undefined
      }
      ListFooterComponent={isEmpty || isLost ? null : <ListFooter list={list} />}
      {...rest}
    />
  )
}

const texts: Record<Footer, string> = {
  idle: '',
  end: '没有更多数据了',
  loading: '正在加载更多数据...',
  failed: '加载失败，点击重试',
}

/** Always of one height: a list whose length changes asks for its next page by itself. */
function ListFooter<Row>({list: {footer, notice, next}}: {list: Paged<Row>}) {
  return (
    <Button
      style={styles.footer}
      onPress={() => void next()}
      disabled={footer !== 'failed' || notice !== undefined}
    >
      <Text style={styles.footerText}>{notice ?? texts[footer]}</Text>
    </Button>
  )
}

const styles = StyleSheet.create({
  list: {flex: 1},
  footer: {
    height: 44 + bottomInset,
    paddingBottom: bottomInset,
    alignItems: 'center',
    justifyContent: 'center',
  },
  footerText: {color: color.faint, fontSize: font.s},
})
