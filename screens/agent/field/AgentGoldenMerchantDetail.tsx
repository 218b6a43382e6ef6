import {CustomerType} from '@/api/visits'
import {ButtonPair} from '@/components/ButtonPair'
import {openAgentPage} from '@/parts/people/handOver'
import {useAgentUser} from '@/parts/people/useAgentUser'
import type {ScreenProps} from '../../routes'
import {addressPage} from './addressPage'
import {StoreDetail} from './StoreDetail'

export default function AgentGoldenMerchantDetail({
  navigation,
  route,
}: ScreenProps<'AgentGoldenMerchantDetail'>) {
  return (
    <StoreDetail
      navigation={navigation}
      id={route.params.id}
      canAssign={useAgentUser().canManageOrders}
      keep={route.params.callback}
      actions={({id, merchantName, merchantImgUrl, cellphone, address, vistItemId}, callback) => (
        <ButtonPair
          plain={{text: '修改地址', onPress: () => openAgentPage(addressPage(id))}}
          main={{
            text: '拜访开单',
            onPress: () =>
              navigation.navigate('AgentCustVisitLeave', {
                item: {
                  userType: CustomerType.store,
                  id,
                  name: merchantName,
                  imgUrl: merchantImgUrl,
                  cellphone,
                  address,
                  vistItemId,
                },
                callback,
              }),
          }}
        />
      )}
    />
  )
}
