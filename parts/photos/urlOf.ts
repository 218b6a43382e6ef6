import type {StoredImage} from '@/api/common'

/** Where a stored picture lies; empty where there is none. A new one may be kept in one piece. */
export const urlOf = ({domain, path, fileName}: Partial<StoredImage> = {}) =>
  [domain, path, fileName].join('')
