import {type ReactNode, useState} from 'react'
import type {Worker} from '@/api/agent'
import {Picker} from '@/components/Picker'
import {useAction} from '@/components/useAction'
import {confirm} from '@/core/dialogs'
import {accept, rowsOf} from '@/core/reply'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'

/** The agent's workers, who are loaded when a picker first opens. */
export function useWorkers() {
  const [workers, setWorkers] = useState<Worker[]>([])
  const load = useAction(async () => {
    setWorkers(rowsOf(accept(await run(agentFeastOrder).loadWorkers({}))))
  })
  return {workers, load}
}

interface WorkerPickerProps {
  /** Lets several pickers of a screen share what they have loaded. */
  from?: ReturnType<typeof useWorkers>
  /** What a worker's row says: the name, where nothing else is asked for. */
  label?: (worker: Worker) => string
  onPick: (worker: Worker) => void
  title?: string
  /** What the picker's button says. */
  verb?: string
  /** What opens the picker when it is pressed. */
  children: ReactNode
}

/** Tells apart workers of one name. */
export const nameAndPhone = ({username, cellphone}: Worker) => `${username}-${cellphone}`

/** Asks before somebody is put in charge of an order, or of something else. */
export const confirmWorker = (worker: Worker, title = '分配业务员', charge = '订单') =>
  confirm({title, message: `是否将该${charge}分配给：${nameAndPhone(worker)}`, verb: '分配'})

/** Picks one of the agent's workers. */
export function WorkerPicker({
  from,
  label = ({username}) => username,
  onPick,
  ...rest
}: WorkerPickerProps) {
  const own = useWorkers()
  const {workers, load} = from ?? own
  return (
    <Picker
      options={workers.map(worker => ({label: label(worker), value: worker.userId}))}
      onOpen={() => workers.length === 0 && void load()}
      onPick={({value}) => onPick(workers.find(({userId}) => userId === value)!)}
      {...rest}
    />
  )
}
