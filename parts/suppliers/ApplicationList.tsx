import {type AgentSupplierApply, applyTypeMap} from '@/api/suppliers'
import {type FactLine, FactRow} from '@/components/Facts'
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

function factsOf(application: AgentSupplierApply): FactLine[] {
  const {factoryName, agentName, status, type, createTime} = application
  const [period, way, ...place] = termFacts(application)
  return [
    ['供应商：', factoryName],
    ['代理商：', agentName],
    period,
    way,
    ['状态：', <StatusBadge key="status" of="supplierApply" status={status} />],
    ['类型：', applyTypeMap[type]],
    ...place,
    ['申请时间：', createTime],
  ]
}

/** What agents and suppliers have asked of each other, as one side sees it. */
export function ApplicationList({side, onOpen, onAdd}: ApplicationListProps) {
  const {api, partner} = partnerSides[side]
  const list = usePaged(api.getApplyPage, {}, {refused: false})
  return (
    <Screen title={`${partner}申请记录`} rightIcon="ios-add" rightPress={onAdd}>
      <PagedList
        list={list}
        row={application => (
          <FactRow facts={factsOf(application)} onPress={() => onOpen(application)} />
        )}
      />
    </Screen>
  )
}
