import {StyleSheet, View} from 'react-native'
import {color} from '@/components/theme'
import {StoreCatalogue} from '@/parts/goods/StoreCatalogue'
import type {ScreenProps} from '../routes'

/** What a store can order for a banquet. */
export default function MerchantFeastProductList({
  navigation,
}: ScreenProps<'MerchantFeastProductList'>) {
  return (
    <View style={styles.screen}>
      <StoreCatalogue
        onClose={() => navigation.goBack()}
        onList={() => navigation.navigate('MerchantFeastCart')}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: color.card},
})
