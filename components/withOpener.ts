import type {Reloadable} from './useAction'

/**
 * For a record that the screen below shows as well: when a lost request may have changed the record,
 * that screen loads again, too.
 */
export const withOpener = <Record extends Reloadable>(
  record: Record,
  tell?: () => void,
): Record => ({
  ...record,
  loadAnew() {
    tell?.()
    return record.loadAnew?.()
  },
})
