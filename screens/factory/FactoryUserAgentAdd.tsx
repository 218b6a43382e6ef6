import type {Id} from '@/api/common'
import {InfoRow} from '@/components/InfoCard'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {usePaged} from '@/components/usePaged'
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
  const add = useAction(
    async (agentId: Id) => {
      accept(await run(factoryUserAgent).add({agentId}))
      toast.success('添加成功')
      route.params?.callback?.()
      await list.reload()
    },
    {on: list},
  )
  return (
    <Screen title="添加经销商">
      <PagedList
        list={list}
        row={({id, agentName, address}) => (
          <FoundPartner label="客户：" name={cut(agentName, 20)} onAdd={() => void add(id)}>
            <InfoRow label="地址：">{cut(address, 19)}</InfoRow>
          </FoundPartner>
        )}
      />
    </Screen>
  )
}
