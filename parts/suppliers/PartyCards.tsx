import type {ReactNode} from 'react'
import type {Parties} from '@/api/suppliers'
import {InfoCard, InfoRow, PhoneRow} from '@/components/InfoCard'

interface SupplierCardProps {
  supplier: Partial<Parties>
  /** More rows. */
  children?: ReactNode
}

/** From whom the agent buys. */
export const SupplierCard = ({supplier, children}: SupplierCardProps) => (
  <InfoCard title="供应商信息">
    <InfoRow label="供应商名称：">{supplier.factoryName}</InfoRow>
    <InfoRow label="联系人：">{supplier.factoryLegalPerson}</InfoRow>
    <InfoRow label="电话：">{supplier.factoryCellphone}</InfoRow>
    <InfoRow label="地址：">{supplier.factoryAddress}</InfoRow>
    {children}
  </InfoCard>
)

/** To whom the supplier sells. */
export const AgentCard = ({agent}: {agent: Parties}) => (
  <InfoCard title="代理商信息">
    <InfoRow label="代理商名称：">{agent.agentName}</InfoRow>
    <InfoRow label="代理商地址：">{agent.agentAddress}</InfoRow>
    <PhoneRow label="代理商电话：" number={agent.agentCellphone} />
    <InfoRow label="代理商法人：">{agent.agentChargePerson}</InfoRow>
  </InfoCard>
)
