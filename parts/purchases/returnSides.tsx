import type {ReactNode} from 'react'
import {
  agentOrder,
  factoryAgentOrder,
  type PurchaseReturn,
  type PurchaseReturnItem,
  purchaseTypeMap,
} from '@/api/purchaseOrders'
import type {Fact} from '@/components/Facts'
import {InfoCard, InfoRow, PhoneRow} from '@/components/InfoCard'
import type {SideName} from '../suppliers/partnerSides'
import {SupplierCard} from '../suppliers/PartyCards'
import {counted} from './counted'

interface Side {
  api: Pick<typeof agentOrder & typeof factoryAgentOrder, 'getReturnPage' | 'getReturnDetail'>
  /** What a list says about a return beside its number and how it stands. */
  factsOf: (back: PurchaseReturn) => Fact[]
  /** Who the partner is, among what is said of the order. */
  PartnerRow?: (props: {of: PurchaseReturn}) => ReactNode
  Partner: (props: {of: PurchaseReturn}) => ReactNode
  /** What a line of goods says beside how much comes back. */
  countsOf: (item: PurchaseReturnItem) => ReactNode[]
}

/** Agents and suppliers follow the same returns. What differs stands here. */
export const returnSides: Record<SideName, Side> = {
  agent: {
    api: agentOrder,
    factsOf: ({factoryName, orderType}) => [
      ['供应商：', factoryName],
      ['订单类型：', purchaseTypeMap[orderType]],
    ],
    PartnerRow: ({of}) => <InfoRow label="供应商：">{of.factoryName}</InfoRow>,
    Partner: ({of}) => <SupplierCard supplier={of} />,
    countsOf: ({sendCount, signCount, factoryProductUnitName: unit}) => [
      counted('发货数：', sendCount, unit),
      counted('签收数：', signCount, unit),
    ],
  },
  factory: {
    api: factoryAgentOrder,
    factsOf: ({agentName}) => [['代理商：', agentName]],
    Partner: ({of}) => (
      <InfoCard title="代理商信息">
        <InfoRow label="代理商名称：">{of.agentName}</InfoRow>
        <PhoneRow label="电话：" number={of.agentCellphone} />
        <InfoRow label="地址：">{of.agentAddress}</InfoRow>
      </InfoCard>
    ),
    countsOf: () => [],
  },
}
