import type {PageAsk} from '@/core/reply'
import {postFile} from './operation'

/** The server's ids come as numbers or as texts; the app only hands them back. */
export type Id = number | string

/** The city and district of the service place, which every local list is asked for. */
export interface PlaceAsk {
  cityName: string
  districtName: string
}

/** BD-09 degrees; a device fix travels as text with eight decimals. */
export interface PointAsk {
  latitude: number | string
  longitude: number | string
}

/** Days as "YYYY-MM-DD"; an empty text sets no bound. */
export interface DaysAsk extends PageAsk {
  startDate: string
  endDate: string
}

export interface UploadedImage {
  /** The address under which the server keeps the picture. */
  imgUrl: string
}

/** A picture whose address comes in pieces. */
export interface StoredImage {
  domain: string
  path: string
  fileName: string
}

export const common = {
  uploadImg: postFile<UploadedImage>('/common/uploadImg'),
}
