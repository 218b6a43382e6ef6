import type {ReactElement} from 'react'
import {FlatList, type FlatListProps, StyleSheet, Text} from 'react-native'
import {Button} from './Button'
import {RefreshControl} from './RefreshControl'
import {color, font} from './theme'
import type {Footer, Paged} from './usePaged'

interface PagedListProps<Row> extends Omit<FlatListProps<Row>, 'data' | 'renderItem'> {
  list: Paged<Row>
  row: (row: Row, index: number) => ReactElement | null
  /** Takes the list's place when it has loaded and holds nothing. */
  empty?: ReactElement
}

/** The rows of `usePaged` with their footer; pulling down loads them anew. */
export function PagedList<Row>({list, row, empty, ...rest}: PagedListProps<Row>) {
  const isEmpty = list.isLoaded && list.rows.length === 0
  return (
    <FlatList
      style={styles.list}
      data={list.rows}
      renderItem={({item, index}) => row(item, index)}
      keyExtractor={(item, index) => String((item as {id?: unknown}).id ?? index)}
      onEndReachedThreshold={0.5}
      onEndReached={() => void list.next()}
      refreshControl={
        <RefreshControl refreshing={list.isRefreshing} onRefresh={() => void list.refresh()} />
      }
      ListEmptyComponent={isEmpty ? empty : undefined}
      ListFooterComponent={
        isEmpty && empty ? null : (
          <ListFooter state={list.footer} onPress={() => void list.next()} />
        )
      }
      // A few rows at a time and often, so that no frame waits for many.
      initialNumToRender={8}
      maxToRenderPerBatch={3}
      updateCellsBatchingPeriod={16}
      windowSize={5}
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
function ListFooter({state, onPress}: {state: Footer; onPress: () => void}) {
  return (
    <Button style={styles.footer} onPress={onPress} disabled={state !== 'failed'}>
      <Text style={styles.footerText}>{texts[state]}</Text>
    </Button>
  )
}

const styles = StyleSheet.create({
  list: {flex: 1},
  footer: {height: 44, alignItems: 'center', justifyContent: 'center'},
  footerText: {color: color.faint, fontSize: font.s},
})
