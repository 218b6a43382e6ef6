import type {Worker} from '@/api/agent'
import type {FeastOrder} from '@/api/feastOrders'
import {OutlineButton} from '@/components/OutlineButton'
import {color} from '@/components/theme'
import {useAction} from '@/components/useAction'
import type {LoadedRecord} from '@/components/useRecord'
import {toast} from '@/core/dialogs'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import type {Job} from '@/parts/orders/StaffCard'
import {ChargePicker} from '@/parts/people/WorkerPicker'

const jobs = {
  业务员: {
    send: run(agentFeastOrder).assignHandlePerson,
    takenBy: ({userId, username, cellphone}: Worker) => ({
      handlePerson: userId,
      handlePersonName: username,
      handlePersonPhone: cellphone,
    }),
  },
  配送员: {
    send: run(agentFeastOrder).assignDistributor,
    takenBy: ({userId, username, cellphone}: Worker) => ({
      distributorName: userId,
      distributorRealName: username,
      distributorPhone: cellphone,
    }),
  },
}

interface AssignButtonProps {
  job: Job
  order: LoadedRecord<FeastOrder>
}

/** Puts one of the agent's workers in charge of an order. */
export function AssignButton({job, order}: AssignButtonProps) {
  const {send, takenBy} = jobs[job]
  const title = `分配${job}`
  const assign = useAction(
    async (worker: Worker) => {
      await send({feastOrderId: order.data!.id, chargeMan: worker.userId})
      order.change(now => ({...now, ...takenBy(worker)}))
      toast.success('分配成功')
    },
    {on: order},
  )
  return (
    <ChargePicker title={title} verb="设置" onAssign={assign}>
      <OutlineButton text={title} tint={color.link} />
    </ChargePicker>
  )
}
