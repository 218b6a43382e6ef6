import type {PageAsk, PageOf} from '@/core/reply'
import type {Id} from './common'
import {post, postJson} from './operation'

/** A product as its agent's list shows it, in its main sales unit. */
export interface ListedProduct {
  id: Id
  name: string
  imgUrl: string
  specification: string
  /** Orders their goods by it, the smallest first. */
  categoryCode: number
  supplierName: string | null
  /** A fraction of the price. */
  gpmRate: number
  price: number
  unitName: string
  productType: number
  productStatus: number
}

/** A price or a margin: a number as the server sends it, a text as it was typed or worked out. */
export type Amount = number | string

/** A sales unit with its prices. */
export interface PricedUnit {
  id: Id
  feastProductId: Id
  productUnitName: string
  /** Its size: a product's prices stand in the ratio of these. */
  convertRate: number
  /** 1 for the main one. */
  defaultUnit: number
  originPrice: Amount
  price: Amount
  buyingPrice: Amount
}

/** A part of a self-made dish. */
export interface Material {
  id: Id
  imgUrl: string
  subFeastProductName: string
  specification: string
  price: number
  subFeastProductUnitName: string
  count: number
}

/** A product as its agent edits it. */
export interface EditedProduct {
  id: Id
  name: string
  specification: string
  productType: number
  categoryCode: number
  /** Of the price over the buying price. */
  gpmRate: Amount
  /** What cooks and stores earn, as fractions of the price. */
  cookGpmRate: Amount
  merchantGpmRate: Amount
  supplierId: Id
  supplierName: string
  units: PricedUnit[]
  materials: Material[]
}

interface ProductsAsk extends PageAsk {
  productName: string
  supplierName: string
  /** 0 stands for both. */
  productStatus?: number
  productType?: number
}

interface MaterialsAsk {
  /** The self-made dish. */
  id: Id
  materials: {subFeastProductId: Id; subFeastProductUnitId: Id; count: number}[]
}

/** What an agent sells for banquets. */
export const feastProducts = {
  page: post<ProductsAsk, PageOf<ListedProduct>>('/agent/feastProduct/getFeastProductPage', {
    list: [],
  }),
  detail: post<{feastProductId: Id}, EditedProduct>('/agent/feastProduct/getFeastProductDetail', {
    units: [],
    materials: [],
  }),
  updateStatus: post<{feastProductId: Id; productStatus: number}>(
    '/agent/feastProduct/updateStatus',
  ),
  updateBatchSupplier: post<{supplierId: Id; feastProductIdList: Id[]}>(
    '/agent/feastProduct/updateBatchSupplier',
  ),
  swichProductType: post<{feastProductId: Id; productType: number}>(
    '/agent/feastProduct/swichProductType',
  ),
  updateProduct: postJson<EditedProduct & {feastProductId: Id}>(
    '/agent/feastProduct/updateProduct',
  ),
  /** Takes the place of all materials that the dish had. */
  saveFeastProductMaterial: postJson<MaterialsAsk>('/agent/feastProduct/saveFeastProductMaterial'),
}
