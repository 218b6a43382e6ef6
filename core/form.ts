/**
 * A record as a form body: `a=1&imgs[0]=x&list[0][id]=5`, keys and values percent-encoded.
 * Absent fields are left out, null goes as empty text.
 */
export function encodeForm(record: object): string {
  return Object.entries(record)
    .flatMap(([key, value]) => pairs(key, value))
    .join('&')
}

function pairs(key: string, value: unknown): string[] {
  if (value === undefined || typeof value === 'function') return []
  if (value !== null && typeof value === 'object') {
    return Object.entries(value).flatMap(([inner, part]) => pairs(`${key}[${inner}]`, part))
  }
  return [`${encodeURIComponent(key)}=${encodeURIComponent(String(value ?? ''))}`]
}
