import {MainButton} from '@/components/MainButton'
import type {ScreenProps} from '../../routes'
import {CookDetail, cookToVisit} from './CookDetail'

export default function AgentCookManageDetail({
  navigation,
  route,
}: ScreenProps<'AgentCookManageDetail'>) {
  return (
    <CookDetail
      navigation={navigation}
      id={route.params.id}
      title="最近拜访记录"
      actions={(cook, {loadInPlace}) => (
        <MainButton
          text="拜  访"
          onPress={() =>
            navigation.navigate('AgentCustVisitLeave', {
              item: cookToVisit(cook),
              callback: () => void loadInPlace(),
            })
          }
        />
      )}
    />
  )
}
