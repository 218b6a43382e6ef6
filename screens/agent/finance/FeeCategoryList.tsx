import {Image, StyleSheet} from 'react-native'
import {fee, type FeeCategory} from '@/api/fee'
import {FactRow} from '@/components/Facts'
import {remoteImage} from '@/components/remoteImages'
import {Screen} from '@/components/Screen'
import {SearchBar} from '@/components/SearchBar'
import type {ScreenProps} from '../../routes'
import {useSearched} from './useSearched'
import {WholeList} from './WholeList'

interface FeeCategoryListProps
  extends ScreenProps<'AgentFinanceFeeTypeList' | 'AgentFinanceCashFeeTypeList'> {
  title: string
}

/** Lets the user choose what an expense was for. */
export function FeeCategoryList({navigation, route, title}: FeeCategoryListProps) {
  const {rows, filter, edit, search, retry} = useSearched(fee.getFeeTypeList, {feeTypeName: ''})
  const choose = (category: FeeCategory) => {
    // The second tap of a double tap comes when the list has closed.
    if (!navigation.isFocused()) return
    navigation.goBack()
    route.params?.callback?.(category)
  }
  return (
    <Screen title={title} retry={retry}>
      <SearchBar
        placeholder="类别名称"
        value={filter.feeTypeName}
        onChange={feeTypeName => edit({feeTypeName})}
        onSearch={() => search()}
      />
      <WholeList rows={rows}>
        {category => (
          <FactRow
            facts={[
              ['代码：', category.typeCode],
              ['名称：', category.typeName],
              ['备注：', category.note],
            ]}
            onPress={() => choose(category)}
          >
            <Image source={remoteImage('ic_defult%403x.png')} style={styles.icon} />
          </FactRow>
        )}
      </WholeList>
    </Screen>
  )
}

const styles = StyleSheet.create({
  icon: {width: 36, height: 36},
})
