import {readdirSync} from 'node:fs'
import {join} from 'node:path'
import type {AnyOperation} from '@/api/operation'

/** Prints every operation of the server that the app calls, as `METHOD /path encoding`. */
const folder = join(__dirname, '../api')

const isOperation = (value: unknown): value is AnyOperation =>
  typeof value === 'function' && 'encoding' in value

/** An area may group its operations by role. */
function operationsIn(value: unknown): AnyOperation[] {
  if (isOperation(value)) return [value]
  return value && typeof value === 'object' ? Object.values(value).flatMap(operationsIn) : []
}

const operations = readdirSync(folder)
  .flatMap(file => operationsIn(require(join(folder, file))))
  .sort((one, other) => (one.path < other.path ? -1 : 1))

const lines = operations.map(({method, path, encoding}) => `${method} ${path} ${encoding}`)
console.log([...new Set(lines)].join('\n'))
