/** One press of a button: which action it starts, and on what. */
interface Call {
  action: object
  args: string
  /** Its turn has come; or what ran before it has failed, and it is called off. */
  begin: (isOn: boolean) => void
}

/**
 * What has been started on a record. One call runs, the others wait in the order of the presses:
 * each of them finds what the one before has made of the record.
 */
export function createQueue() {
  const calls: Call[] = []
  return {
    /** Lines up; undefined where the same has been started already and isn't over. */
    join(action: object, given: unknown[]) {
      const args = JSON.stringify(given)
      if (calls.some(call => call.action === action && call.args === args)) return undefined
      const isFirst = calls.length === 0
      const call: Call = {action, args, begin: () => {}}
      const turn = new Promise<boolean>(resolve => (call.begin = resolve))
      calls.push(call)
      if (isFirst) call.begin(true)
      return {
        isFirst,
        /** False when it has been called off. */
        turn,
        /** Calls off what waits behind it and counted on it; true if anything did. */
        callOffOthers(): boolean {
          const others = calls.splice(1)
          others.forEach(({begin}) => begin(false))
          return others.length > 0
        },
        /** The next one begins, unless this one had been called off itself. */
        leave() {
          if (calls[0] !== call) return
          calls.shift()
          calls[0]?.begin(true)
        },
      }
    },
  }
}

export type Queue = ReturnType<typeof createQueue>
