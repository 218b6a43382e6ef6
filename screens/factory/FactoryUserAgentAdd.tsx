import type {DealerCandidate} from '@/api/factoryUserAgent'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {useCreation} from '@/components/useCreation'
import {usePaged} from '@/components/usePaged'
import {withOpener} from '@/components/withOpener'
import {toast} from '@/core/dialogs'
import {accept, onePage} from '@/core/reply'
import {cut} from '@/core/texts'
import {factoryUserAgent} from '@/models/factoryUserAgent'
import {run} from '@/models/run'
import {FoundPartner} from '@/parts/suppliers/FoundPartner'
import type {ScreenProps} from '../routes'

const load = async () => onePage(await run(factoryUserAgent).searchAgent({}))

/** The agents that can become dealers. */
export default function FactoryUserAgentAdd({route}: ScreenProps<'FactoryUserAgentAdd'>) {
  const list = usePaged(load, {}, {refused: false})
  const {create, look} = useCreation(
    async ({id}: DealerCandidate) => void accept(await run(factoryUserAgent).add({agentId: id})),
    {
      list: async () => accept(await run(factoryUserAgent).myAgentList({})),
      isMadeOf: (dealer, {agentName}) => dealer.agentName === agentName,
    },
  )
  const on = withOpener(list, route.params?.callback)
  const add = useAction(
    async (agent: DealerCandidate) => {
      await create(agent)
      look()
      toast.success('添加成功')
      await on.reload()
    },
    {on},
  )
  return (
    <Screen title="添加经销商">
      <PagedList
        list={list}
        row={agent => (
          <FoundPartner
            name={['客户：', cut(agent.agentName, 20)]}
            onAdd={() => void add(agent)}
            facts={[['地址：', cut(agent.address, 19)]]}
          />
        )}
      />
    </Screen>
  )
}
