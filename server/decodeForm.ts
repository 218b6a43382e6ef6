export type FormValue = string | FormValue[] | {[key: string]: FormValue}

/** The record behind a form body or a query; the inverse of `core/form`. */
export function decodeForm(text: string): Record<string, FormValue> {
  const record: Record<string, FormValue> = Object.create(null)
  for (const [key, value] of new URLSearchParams(text)) {
    const path = key.split(/[[\]]+/).filter(Boolean)
    const last = path.pop()
    if (last === undefined) continue
    let place = record
    for (const step of path) {
      const inner = place[step]
      place = (place[step] =
        typeof inner === 'object' ? inner : Object.create(null)) as typeof record
    }
    place[last] = value
  }
  return toLists(record) as Record<string, FormValue>
}

/** Records whose keys are 0, 1, 2, … were lists. */
function toLists(value: FormValue): FormValue {
  if (typeof value === 'string') return value
  const entries = Object.entries(value).map(([key, part]) => [key, toLists(part)] as const)
  const isList = entries.length > 0 && entries.every(([key], index) => key === String(index))
  return isList ? entries.map(([, part]) => part) : Object.fromEntries(entries)
}
