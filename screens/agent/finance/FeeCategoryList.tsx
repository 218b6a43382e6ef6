import {Image, StyleSheet} from 'react-native'
import {fee, type FeeCategory} from '@/api/fee'
import {FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {remoteImage} from '@/components/remoteImages'
import {Screen} from '@/components/Screen'
import {SearchBar} from '@/components/SearchBar'
import {useFiltered} from '@/components/useFiltered'
import {onePage} from '@/core/reply'
import type {ScreenProps} from '../../routes'

interface FeeCategoryListProps
  extends ScreenProps<'AgentFinanceFeeTypeList' | 'AgentFinanceCashFeeTypeList'> {
  title: string
}

/** Lets the user choose what an expense was for. */
export function FeeCategoryList({navigation, route, title}: FeeCategoryListProps) {
  const categories = useFiltered(
    async ({feeTypeName}) => onePage(await fee.getFeeTypeList({feeTypeName})),
    {feeTypeName: ''},
  )
  const choose = (category: FeeCategory) => {
    // The second tap of a double tap comes when the list has closed.
    if (!navigation.isFocused()) return
    navigation.goBack()
    route.params?.callback?.(category)
  }
  return (
    <Screen title={title}>
      <SearchBar
        placeholder="类别名称"
        value={categories.filter.feeTypeName}
        onChange={feeTypeName => categories.edit({feeTypeName})}
        onSearch={() => categories.search()}
      />
      <PagedList
        list={categories}
        row={category => (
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
      />
    </Screen>
  )
}

const styles = StyleSheet.create({
  icon: {width: 36, height: 36},
})
