import {type ReactNode, useState} from 'react'
import type {Worker} from '@/api/agent'
import {Picker} from '@/components/Picker'
import {useAction} from '@/components/useAction'
import {confirm} from '@/core/dialogs'
import {accept} from '@/core/reply'
import {dispatch} from '@/models/store'

interface WorkerPickerProps {
  onPick: (worker: Worker) => void
  title?: string
  /** What the picker's button says. */
  verb?: string
  /** What opens the picker when it is pressed. */
  children: ReactNode
}

const labelOf = ({username, cellphone}: Worker) => `${username}-${cellphone}`

/** Asks before somebody is put in charge of an order. */
export const confirmWorker = (worker: Worker, title = '分配业务员') =>
  confirm({title, message: `是否将该订单分配给：${labelOf(worker)}`, verb: '分配'})

/** Picks one of the agent's workers, who are loaded when the picker first opens. */
export function WorkerPicker({onPick, ...rest}: WorkerPickerProps) {
  const [workers, setWorkers] = useState<Worker[]>([])
  const load = useAction(async () => {
    setWorkers(accept(await dispatch({type: 'agentFeastOrder/loadWorkers', payload: {}})))
  })
  return (
    <Picker
      options={workers.map(worker => ({label: labelOf(worker), value: worker.userId}))}
      onOpen={() => workers.length === 0 && void load()}
      onPick={({value}) => onPick(workers.find(({userId}) => userId === value)!)}
      {...rest}
    />
  )
}
