import type {ReactNode} from 'react'
import type {Worker} from '@/api/agent'
import {Picker} from '@/components/Picker'
import {useOptions} from '@/components/useOptions'
import {confirm} from '@/core/dialogs'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'

/** The agent's workers, who are loaded when a picker first opens. */
export const useWorkers = () => useOptions(() => run(agentFeastOrder).loadWorkers({}))

interface WorkerPickerProps {
  /** Lets several pickers of a screen share what they have loaded. */
  from?: ReturnType<typeof useWorkers>
  /** What a worker's row says: the name, where nothing else is asked for. */
  label?: (worker: Worker) => string
  onPick: (worker: Worker) => void
  title: string
  /** What the picker's button says. */
  verb?: string
  /** What opens the picker when it is pressed. */
  children: ReactNode
}

/** Picks one of the agent's workers. */
export function WorkerPicker({
  from,
  label = ({username}) => username,
  onPick,
  ...rest
}: WorkerPickerProps) {
  const own = useWorkers()
  const {rows: workers, onOpen} = from ?? own
  return (
    <Picker
      options={workers.map(worker => ({label: label(worker), value: worker.userId}))}
      onOpen={onOpen}
      onPick={({value}) => onPick(workers.find(({userId}) => userId === value)!)}
      {...rest}
    />
  )
}

/** Tells apart workers of one name. */
const nameAndPhone = ({username, cellphone}: Worker) => `${username}-${cellphone}`

interface ChargePickerProps extends Pick<WorkerPickerProps, 'verb' | 'children'> {
  title?: string
  /** What somebody is put in charge of. */
  charge?: string
  onAssign: (worker: Worker) => unknown
}

/** Puts one of the agent's workers in charge of an order, or of something else, and asks first. */
export function ChargePicker({
  title = '分配业务员',
  charge = '订单',
  onAssign,
  ...rest
}: ChargePickerProps) {
  const assign = async (worker: Worker) => {
    const message = `是否将该${charge}分配给：${nameAndPhone(worker)}`
    if (await confirm({title, message, verb: '分配'})) onAssign(worker)
  }
  return (
    <WorkerPicker
      title={title}
      label={nameAndPhone}
      onPick={worker => void assign(worker)}
      {...rest}
    />
  )
}
