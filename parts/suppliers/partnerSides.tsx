import type {ComponentType} from 'react'
import {
  agentSupplier,
  type AgentSupplierApply,
  ApplyType,
  factoryAgentSupplier,
} from '@/api/suppliers'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {distributionWayMap, type Texts} from '@/core/codes'
import {AgentCard} from './PartyCards'

export type SideName = 'agent' | 'factory'

interface Side {
  api: Pick<
    typeof agentSupplier & typeof factoryAgentSupplier,
    'getPage' | 'revoke' | 'update' | 'getApplyPage' | 'applyApprove' | 'applyReject'
  >
  /** What the other side is called. */
  partner: string
  /** Who the other side is, beside an application. */
  Partner: ComponentType<{application: AgentSupplierApply}>
  /** What the other side asks for is decided here. */
  decides: readonly number[]
  /** How an application words the ways of delivery. */
  ways: Texts
  canPayOnline: boolean
  /** How many days a changed settlement period has at most. */
  longestPeriod: number
}

/** Agents look after their suppliers as suppliers look after their agents. What differs stands here. */
export const partnerSides: Record<SideName, Side> = {
  agent: {
    api: agentSupplier,
    partner: '供应商',
    Partner: ({application}) => (
      <InfoCard title="供应商信息">
        <InfoRow label="供应商名称：">{application.factoryName}</InfoRow>
      </InfoCard>
    ),
    decides: [ApplyType.factoryBinds, ApplyType.factoryChanges],
    ways: distributionWayMap,
    canPayOnline: true,
    longestPeriod: 100,
  },
  factory: {
    api: factoryAgentSupplier,
    partner: '代理商',
    Partner: ({application}) => <AgentCard agent={application} />,
    decides: [ApplyType.agentBinds, ApplyType.agentChanges],
    ways: {10: '物流', 20: '代理商提货', 30: '指定地点送货'},
    canPayOnline: false,
    longestPeriod: 200,
  },
}
