import {type AgentSupplierApply, applyTypeMap} from '@/api/suppliers'
import {FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {usePaged} from '@/components/usePaged'
import {StatusBadge} from '../status/StatusBadge'
import {type SideName, partnerSides} from './partnerSides'
import {termFacts} from './termFacts'

interface ApplicationListProps {
  side: SideName
  onOpen: (application: AgentSupplierApply) => void
  /** Looks for somebody to apply to. */
  onAdd: () => void
}

const statusOf = ({status}: AgentSupplierApply) => (
  <StatusBadge of="supplierApply" status={status} />
)

/** What agents and suppliers have asked of each other, as one side sees it. */
export function ApplicationList({side, onOpen, onAdd}: ApplicationListProps) {
  const {api, partner} = partnerSides[side]
  const list = usePaged(api.getApplyPage, {}, {refused: false})
  return (
    <Screen title={`${partner}申请记录`} rightIcon="ios-add" rightPress={onAdd}>
      <PagedList
        list={list}
        row={application => (
          <FactRow
            facts={[
              ['供应商：', application.factoryName],
              ['代理商：', application.agentName],
              ['状态：', statusOf(application)],
              ['类型：', applyTypeMap[application.type]],
              ...termFacts(application),
              ['申请时间：', application.createTime],
            ]}
            onPress={() => onOpen(application)}
          />
        )}
      />
    </Screen>
  )
}
