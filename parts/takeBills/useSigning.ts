import {useState} from 'react'
import type {Id} from '@/api/common'
import {type Reloadable, useAction} from '@/components/useAction'
import {useAside} from '@/components/useAside'

/** A line of goods that has been sent, as it is counted on arrival. */
export interface ArrivedLine {
  id: Id
  name: string
  sent: number | null
  signed: number | null
  /** The signed quantity is settled until somebody unlocks it. */
  isLocked: boolean
}

type Settlement = Pick<ArrivedLine, 'signed' | 'isLocked'>

interface SigningOptions {
  /** The record that holds the lines. */
  on: Reloadable
  lines: ArrivedLine[]
  setCount: (id: Id, signed: number) => Promise<void>
  lock: (id: Id, signed: number) => Promise<void>
  unlock: (id: Id) => Promise<void>
  /** Changes a line on the screen. */
  change: (id: Id, fields: Partial<Settlement>) => void
}

/** Counts goods on their arrival, line by line. `SigningControls` stand on each, one `SigningDialog` asks. */
export function useSigning({on, lines, change, ...requests}: SigningOptions) {
  const [counted, setCounted] = useState<ArrivedLine>()
  const lineOf = (id: Id) => lines.find(line => line.id === id)
  const setCount = useAction(
    async (id: Id, signed: number) => {
      await requests.setCount(id, signed)
      change(id, {signed})
    },
    {on},
  )
  const settle = useAside<Settlement>({
    on,
    show: change,
    async send(id, {isLocked, signed}) {
      await (isLocked ? requests.lock(id, signed!) : requests.unlock(id))
    },
  })
  return {
    lineOf,
    /** The line whose quantity is being asked for. */
    counted,
    askCount: setCounted,
    setCount,
    toggleLock({id, isLocked, signed, sent}: ArrivedLine) {
      // A line that nobody has counted counts as arrived in full.
      const settled = isLocked ? signed : signed || sent || 0
      void settle(id, {isLocked: !isLocked, signed: settled}, {isLocked, signed})
    },
  }
}

export type Signing = ReturnType<typeof useSigning>
