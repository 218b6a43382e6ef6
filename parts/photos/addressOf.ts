import type {StoredImage} from '@/api/common'

/** Where a stored picture lies; empty where there is none. */
export const addressOf = (image: StoredImage | undefined) =>
  image?.domain ? image.domain + image.path + image.fileName : ''
