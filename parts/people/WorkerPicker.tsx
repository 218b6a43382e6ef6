import {type ReactNode, useState} from 'react'
import type {Worker} from '@/api/agent'
import {Picker} from '@/components/Picker'
import {useAction} from '@/components/useAction'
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

/** Picks one of the agent's workers, who are loaded when the picker first opens. */
export function WorkerPicker({onPick, ...rest}: WorkerPickerProps) {
  const [workers, setWorkers] = useState<Worker[]>([])
  const load = useAction(async () => {
    setWorkers(accept(await dispatch({type: 'agentFeastOrder/loadWorkers', payload: {}})))
  })
  return (
    <Picker
      options={workers.map(({userId, username}) => ({label: username, value: userId}))}
      onOpen={() => workers.length === 0 && void load()}
      onPick={({value}) => onPick(workers.find(({userId}) => userId === value)!)}
      {...rest}
    />
  )
}
