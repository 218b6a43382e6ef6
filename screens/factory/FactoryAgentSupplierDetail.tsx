import {ButtonPair} from '@/components/ButtonPair'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {AgentCard} from '@/parts/suppliers/PartyCards'
import {RemarkCard, TermsCard} from '@/parts/suppliers/TermsCards'
import {useParting} from '@/parts/suppliers/useParting'
import type {ScreenProps} from '../routes'

/** An agent to whom the supplier sells, and on what terms. */
export default function FactoryAgentSupplierDetail({
  navigation,
  route,
}: ScreenProps<'factoryAgentSupplierDetail'>) {
  const {item, callback} = route.params
  const part = useParting('factory', {
    on: {loadAnew: callback},
    onDone() {
      navigation.goBack()
      callback?.()
    },
  })
  return (
    <Screen title="代理商详情">
      <Page>
        <AgentCard agent={item} />
        <TermsCard terms={item} onPlace={place => navigation.navigate('MapPointViewer', place)} />
        <RemarkCard {...item} />
        <ButtonPair
          plain={{text: '解除关系', onPress: () => void part(item.id, item.agentName)}}
          main={{
            text: '修改合约',
            onPress: () => navigation.navigate('factoryModifyAgentSupplier', {item}),
          }}
        />
      </Page>
    </Screen>
  )
}
