import {StyleSheet} from 'react-native'
import {bottomInset} from '@/components/metrics'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {gap} from '@/components/theme'
import type {ScreenProps} from '../routes'
import {Bz} from './Bz'
import {flashSaleMockData} from './flashSaleMockData'

/** Sample flash sales. */
export default function SpecialGoodsList({navigation}: ScreenProps<'SpecialGoodsList'>) {
  return (
    <Screen title="限时抢购" rightIcon="ios-cart">
      <Page contentContainerStyle={styles.page}>
        {flashSaleMockData.list.map(sale => (
          <Bz key={sale.id} sale={sale} onPress={() => navigation.navigate('GoodsDetail')} />
        ))}
      </Page>
    </Screen>
  )
}

const styles = StyleSheet.create({page: {paddingBottom: gap.m + bottomInset}})
