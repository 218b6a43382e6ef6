import type {Id} from '@/api/common'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {usePaged} from '@/components/usePaged'
import {withOpener} from '@/components/withOpener'
import {toast} from '@/core/dialogs'
import {onePage} from '@/core/reply'
import {cut} from '@/core/texts'
import {factoryUserAgent} from '@/models/factoryUserAgent'
import {run} from '@/models/run'
import {FoundPartner} from '@/parts/suppliers/FoundPartner'
import type {ScreenProps} from '../routes'

const load = async () => onePage(await run(factoryUserAgent).searchAgent({}))

/** The agents that can become dealers. */
export default function FactoryUserAgentAdd({route}: ScreenProps<'FactoryUserAgentAdd'>) {
  const list = usePaged(load, {}, {refused: false})
  const on = withOpener(list, route.params?.callback)
  const add = useAction(
    async (agentId: Id) => {
      await run(factoryUserAgent).add({agentId})
      toast.success('添加成功')
      await on.loadAnew()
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
            onAdd={() => void add(agent.id)}
            facts={[['地址：', cut(agent.address, 19)]]}
          />
        )}
      />
    </Screen>
  )
}
