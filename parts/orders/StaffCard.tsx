import type {ReactNode} from 'react'
import type {Id} from '@/api/common'
import type {OrderStaff} from '@/api/feastOrders'
import {InfoCard, InfoRow, PersonRow} from '@/components/InfoCard'

export type Job = '业务员' | '配送员'

interface StaffCardProps {
  order: OrderStaff
  /** Only those who are there have a row. */
  hidesVacant?: boolean
  /** Stands where somebody has still to be assigned: a text or a button. */
  vacant?: (job: Job) => ReactNode
}

/** Who works on an order or a sub-order, each with a number to dial. */
export function StaffCard({order, hidesVacant, vacant = () => '暂未分配'}: StaffCardProps) {
  const isListed = (id: Id | null) => Boolean(id) || !hidesVacant
  const {handlePerson, distributorName, cookerId} = order
  if (![handlePerson, distributorName, cookerId].some(isListed)) return null
  return (
    <InfoCard title="业务员">
      {isListed(handlePerson) && (
        <Assigned
          job="业务员"
          id={handlePerson}
          name={order.handlePersonName}
          number={order.handlePersonPhone}
          vacant={vacant}
        />
      )}
      {isListed(distributorName) && (
        <Assigned
          job="配送员"
          id={distributorName}
          name={order.distributorRealName}
          number={order.distributorPhone}
          vacant={vacant}
        />
      )}
      {isListed(cookerId) && (
        <PersonRow
          label="厨师："
          name={order.cookerName || '暂无姓名'}
          number={order.cookerCellphone}
        />
      )}
    </InfoCard>
  )
}

interface AssignedProps extends Required<Pick<StaffCardProps, 'vacant'>> {
  job: Job
  id: Id | null
  name: string | null
  number: string | null
}

const Assigned = ({job, id, vacant, ...person}: AssignedProps) =>
  id || person.name ? (
    <PersonRow label={`${job}：`} {...person} />
  ) : (
    <InfoRow label={`${job}：`}>{vacant(job)}</InfoRow>
  )
