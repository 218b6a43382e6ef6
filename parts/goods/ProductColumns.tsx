import type {ReactElement} from 'react'
import {ScrollView, StyleSheet, Text, View} from 'react-native'
import type {Id} from '@/api/common'
import {Button} from '@/components/Button'
import {px2dp} from '@/components/metrics'
import {PagedList} from '@/components/PagedList'
import {color, font, gap} from '@/components/theme'
import type {Catalogue} from './useCatalogue'

interface ProductColumnsProps<Row> {
  catalogue: Catalogue<Row>
  /** A `ProductRow`; a memoised one keeps long lists smooth. */
  row: (row: Row) => ReactElement
}

/** A catalogue: its categories at the left, the products of the chosen one at the right. */
export function ProductColumns<Row extends {id: Id; feastProdUnitId?: Id}>({
  catalogue,
  row,
}: ProductColumnsProps<Row>) {
  return (
    <View style={styles.columns}>
      <ScrollView
        role="tablist"
        style={styles.categories}
        showsVerticalScrollIndicator={false}
        // Else the first tap after a search would only put the keyboard away.
        keyboardShouldPersistTaps="handled"
      >
        {[{id: 0, name: '全部'}, ...catalogue.categories].map(({id, name}) => {
          const isChosen = String(id) === String(catalogue.categoryId || 0)
          return (
            <Button
              key={id}
              role="tab"
              aria-selected={isChosen}
              style={[styles.category, isChosen && styles.chosen]}
              onPress={() => catalogue.choose(id)}
            >
              {isChosen && <View style={styles.mark} />}
              <Text style={[styles.name, isChosen && styles.chosenName]} numberOfLines={1}>
                {name}
              </Text>
            </Button>
          )
        })}
      </ScrollView>
      <PagedList
        list={catalogue.products}
        row={row}
        // A product sold in several units has a row for each.
        keyExtractor={({id, feastProdUnitId}) => `${id}-${feastProdUnitId}`}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  columns: {flex: 1, flexDirection: 'row', backgroundColor: color.card},
  categories: {width: px2dp(83), flexGrow: 0, backgroundColor: color.page},
  category: {height: 44, paddingHorizontal: gap.xs, alignItems: 'center', justifyContent: 'center'},
  chosen: {backgroundColor: color.card},
  mark: {position: 'absolute', left: 0, width: 3, height: 18, backgroundColor: color.brand},
  name: {fontSize: font.m, color: color.soft},
  chosenName: {fontWeight: 'bold', color: color.text},
})
