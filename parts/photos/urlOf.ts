import type {StoredImage} from '@/api/common'

/** Where a stored picture lies; empty where there is none. */
export const urlOf = (image: Partial<StoredImage> | undefined) =>
  image?.domain ? image.domain + image.path + image.fileName : ''
