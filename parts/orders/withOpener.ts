import type {Held} from '@/components/useAction'

/**
 * For what changes a record, and with it what the screen below shows, from which it was opened: when
 * the one may no longer be true, the other loads again, too.
 */
export const withOpener = <Record extends Held>(record: Record, tell?: () => void): Record => ({
  ...record,
  reload() {
    tell?.()
    return record.reload()
  },
})
