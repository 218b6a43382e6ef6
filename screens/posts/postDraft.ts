import type {PickedPlace} from '@/api/addr'
import type {Id} from '@/api/common'
import type {ServicePost, ServicePostForm} from '@/api/publishInfo'
import {inHundredths} from '@/core/money'
import {photosIn} from '@/parts/photos/photosIn'
import {pickedAddress} from '@/parts/places/addressText'

export const priceKinds = [
  {label: '一口价', value: 'fixed'},
  {label: '免费', value: 'free'},
  {label: '面议', value: 'open'},
  {label: '价格区间', value: 'range'},
] as const

export type PriceKind = (typeof priceKinds)[number]['value']

/** A service post while it is being written. */
export interface PostDraft {
  pictures: string[]
  title: string
  category?: {parentId: Id; id: Id; name: string}
  priceKind: PriceKind
  /** The amounts as they were typed. */
  price: string
  priceEnd: string
  unitName: string
  description: string
  linkMan: string
  mobile: string
  place?: Pick<ServicePostForm, 'address' | 'cityName' | 'districtName' | 'latitude' | 'longitude'>
  idcardNo: string
}

export const emptyDraft: PostDraft = {
  pictures: [],
  title: '',
  priceKind: 'fixed',
  price: '',
  priceEnd: '',
  unitName: '',
  description: '',
  linkMan: '',
  mobile: '',
  idcardNo: '',
}

export function draftOf(post: ServicePost): PostDraft {
  const {title, price, priceEnd, unitName, description, linkMan, mobile, idcardNo} = post
  const {address, cityName, districtName, latitude, longitude} = post
  return {
    pictures: photosIn(post.imgUrl),
    title,
    category: {
      parentId: post.parentCategoryId,
      id: post.categoryId,
      name: `${post.parentCategoryName}-${post.categoryName}`,
    },
    priceKind: priceEnd ? 'range' : price === 0 ? 'free' : price < 0 ? 'open' : 'fixed',
    price: price > 0 ? String(price) : '',
    priceEnd: priceEnd ? String(priceEnd) : '',
    unitName,
    description,
    linkMan,
    mobile,
    place: {address, cityName, districtName, latitude, longitude},
    idcardNo,
  }
}

export const placeOf = ({latitude, longitude, ...place}: PickedPlace) => ({
  address: pickedAddress(place),
  cityName: place.cityName ?? '',
  districtName: place.districtName ?? '',
  latitude,
  longitude,
})

/** As the preview shows it; 0 for what is no number. */
function amountOf(text: string): number {
  const amount = inHundredths(Number(text))
  return Number.isFinite(amount) ? amount : 0
}

/** The first thing that keeps a draft from being saved. */
export function problemOf(draft: PostDraft): string | undefined {
  const [price, priceEnd] = [amountOf(draft.price), amountOf(draft.priceEnd)]
  if (draft.pictures.length === 0) return '请先上传图片'
  if (!draft.title) return '请输入标题'
  if (!draft.category) return '请选择分类'
  if (draft.priceKind === 'range') {
    if (price <= 0 || priceEnd <= 0) return '请输入合理的价格'
    if (price >= priceEnd) return '价格区间不合理（价格区间后面的价格要大于前面的价格）'
  }
  if (draft.priceKind === 'fixed') {
    if (price <= 0) return '请输入价格'
    if (!draft.unitName) return '请输入价格单位'
  }
  if (!draft.description) return '请输入描述'
  if (!draft.linkMan) return '请输入联系人'
  if (!draft.mobile) return '请输入联系电话'
  if (!draft.place) return '请选择地址'
  return undefined
}

/** What is sent of a draft without problems. */
export function formOf(draft: PostDraft): ServicePostForm {
  const {pictures, category, priceKind, price, priceEnd, place, ...texts} = draft
  const prices = {free: 0, open: -1, fixed: amountOf(price), range: amountOf(price)}
  return {
    ...texts,
    ...place!,
    price: prices[priceKind],
    priceEnd: priceKind === 'range' ? amountOf(priceEnd) : null,
    imgUrl: JSON.stringify(pictures),
    categoryId: category!.id,
  }
}
