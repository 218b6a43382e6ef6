import {useState} from 'react'
import type {Id} from '@/api/common'
import {type Held, useAction} from '@/components/useAction'
import {accept, type Envelope} from '@/core/reply'

/** A line of goods that has been sent, as it is counted on arrival. */
export interface ArrivedLine {
  id: Id
  name: string
  sent: number | null
  signed: number | null
  /** The signed quantity is settled until somebody unlocks it. */
  isLocked: boolean
}

interface SigningOptions {
  /** The record that holds the lines. */
  on: Held
  lines: ArrivedLine[]
  setCount: (id: Id, signed: number) => Promise<Envelope>
  lock: (id: Id, signed: number) => Promise<Envelope>
  unlock: (id: Id) => Promise<Envelope>
  /** Changes a line on the screen, once the server has said yes. */
  change: (id: Id, fields: Partial<Pick<ArrivedLine, 'signed' | 'isLocked'>>) => void
}

/** Counts goods on their arrival, line by line. `SigningControls` stand on each, one `SigningDialog` asks. */
export function useSigning({on, lines, change, ...requests}: SigningOptions) {
  const each = {on}
  const [counted, count] = useState<ArrivedLine>()
  const lineOf = (id: Id) => lines.find(line => line.id === id)
  const setCount = useAction(async (id: Id, signed: number) => {
    accept(await requests.setCount(id, signed))
    change(id, {signed})
  }, each)
  const lock = useAction(async ({id, signed, sent}: ArrivedLine) => {
    // Who has counted nothing has found what was sent.
    const settled = signed || sent || 0
    accept(await requests.lock(id, settled))
    change(id, {signed: settled, isLocked: true})
  }, each)
  const unlock = useAction(async (id: Id) => {
    accept(await requests.unlock(id))
    change(id, {isLocked: false})
  }, each)
  return {
    lineOf,
    /** The line whose quantity is being asked for. */
    counted,
    count,
    setCount,
    toggleLock: (line: ArrivedLine) => void (line.isLocked ? unlock(line.id) : lock(line)),
  }
}

export type Signing = ReturnType<typeof useSigning>
