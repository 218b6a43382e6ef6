import type {StoredImage} from '@/api/common'

/** The pieces in which some records keep a picture's address; `addressOf` joins them again. */
export function splitAddress(url: string): StoredImage {
  const end = url.lastIndexOf('/') + 1
  const start = Math.max(0, url.lastIndexOf('/', end - 2))
  return {domain: url.slice(0, start), path: url.slice(start, end), fileName: url.slice(end)}
}
