import type {Reloadable} from './useAction'

/**
 * For a record that the screen below shows as well: when the record has to load again, that screen
 * does, too.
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
  loadInPlace() {
    tell?.()
    return record.loadInPlace?.()
  },
})
