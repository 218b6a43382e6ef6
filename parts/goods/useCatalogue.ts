import type {Id} from '@/api/common'
import type {Category} from '@/api/feast'
import {useFiltered} from '@/components/useFiltered'
import {type PagedOptions, usePaged} from '@/components/usePaged'
import type {PageAsk, PageOf} from '@/core/reply'

export interface GoodsFilter {
  /** Empty until a category is chosen, 0 for all of them. */
  categoryId: Id
  productName: string
}

/** Most catalogues wrap their page once more. */
type ProductReply<Row> = PageOf<Row> | {pageList: PageOf<Row>}

interface CatalogueOptions
  extends Pick<PagedOptions<never, never>, 'loading' | 'refused' | 'lost'> {
  pageSize?: number
  /** What shows at first, if not everything. */
  start?: GoodsFilter
  /** A search stays inside the chosen category; else it looks through all of them. */
  keepsCategory?: boolean
}

const everything: GoodsFilter = {categoryId: '', productName: ''}

/**
 * The products of a catalogue by category or by name. Typing alone searches nothing; a category
 * shows all that it holds.
 */
export function useCatalogue<Row>(
  loadCategories: () => Promise<Category[]>,
  loadProducts: (ask: GoodsFilter & PageAsk) => Promise<ProductReply<Row>>,
  {pageSize = 15, start = everything, keepsCategory, ...telling}: CatalogueOptions = {},
) {
  const categories = usePaged(
    loadCategories,
    {},
    {
      ...telling,
      pageOf: (list: Category[]) => ({pages: 1, list}),
      emptyIsEnd: true,
      loading: false,
    },
  )
  const products = useFiltered(loadProducts, start, {
    ...telling,
    pageSize,
    pageOf: (data: ProductReply<Row>) => ('pageList' in data ? data.pageList : data),
    emptyIsEnd: true,
  })
  const {categoryId, productName} = products.filter

  const bringCategories = () => {
    if (categories.footer === 'failed') void categories.loadAnew()
  }
  return {
    categories: categories.rows,
    /** The server has answered that there is no category at all. */
    isEmpty: categories.footer === 'end' && categories.rows.length === 0,
    categoryId,
    text: productName,
    setText: (text: string) => products.edit({productName: text}),
    choose: (id: Id) => products.search({categoryId: id, productName: ''}),
    search: () => products.search({categoryId: keepsCategory ? categoryId : 0}),
    loadAnew(filter?: GoodsFilter) {
      void categories.loadAnew()
      if (filter) products.search(filter)
      else void products.loadAnew()
    },
    /** Loading products also loads the categories again where those were lost. */
    products: {
      ...products,
      async next() {
        bringCategories()
        await products.next()
      },
      async refresh() {
        bringCategories()
        await products.refresh()
      },
    },
  }
}

export type Catalogue<Row> = ReturnType<typeof useCatalogue<Row>>
