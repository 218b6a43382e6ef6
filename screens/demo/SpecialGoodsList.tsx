import {ScrollView, StyleSheet} from 'react-native'
import {bottomInset} from '@/components/metrics'
import {Screen} from '@/components/Screen'
import {gap} from '@/components/theme'
import type {ScreenProps} from '../routes'
import {Bz} from './Bz'
import {flashSaleMockData} from './flashSaleMockData'

/** Sample flash sales. */
export default function SpecialGoodsList({navigation}: ScreenProps<'SpecialGoodsList'>) {
  return (
    <Screen title="限时抢购" rightIcon="ios-cart">
      <ScrollView contentContainerStyle={styles.page}>
        {flashSaleMockData.list.map(sale => (
          <Bz key={sale.id} sale={sale} onPress={() => navigation.navigate('GoodsDetail')} />
        ))}
      </ScrollView>
    </Screen>
  )
}

const styles = StyleSheet.create({page: {paddingBottom: gap.m + bottomInset}})
