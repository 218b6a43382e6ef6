import {useState} from 'react'
import type {Id} from '@/api/common'
import type {Category} from '@/api/feast'
import {type PagedOptions, usePaged} from '@/components/usePaged'
import type {Envelope, Page, PageAsk} from '@/core/reply'

export interface Filter {
  /** Empty until a category is chosen, 0 for all of them. */
  categoryId: Id
  productName: string
}

interface ProductReply<Row> {
  pageList: Page<Row>
}

interface CatalogueOptions<Row>
  extends Omit<PagedOptions<Row, ProductReply<Row>>, 'pageOf' | 'emptyIsEnd'> {
  pageSize?: number
  /** What shows at first, if not everything. */
  start?: Filter
}

const everything: Filter = {categoryId: '', productName: ''}

/**
 * The products of a catalogue by category or by name. Typing alone searches nothing; a category
 * shows all that it holds, a search looks through all categories.
 */
export function useCatalogue<Row>(
  loadCategories: () => Promise<Envelope<Category[]>>,
  loadProducts: (ask: Filter & PageAsk) => Promise<Envelope<ProductReply<Row>>>,
  {pageSize = 15, start = everything, ...options}: CatalogueOptions<Row> = {},
) {
  const [filter, setFilter] = useState(start)
  const [text, setText] = useState(start.productName)
  const categories = usePaged(
    loadCategories,
    {},
    {
      pageOf: (list: Category[]) => ({pages: 1, list}),
      emptyIsEnd: true,
      loading: false,
      refused: options.refused,
      lost: options.lost,
    },
  )
  const products = usePaged(
    loadProducts,
    {...filter, pageSize},
    {...options, pageOf: data => data.pageList, emptyIsEnd: true},
  )

  /** What has been typed since the last search counts for whatever loads anew. */
  const current = {...filter, productName: text}
  const bringCategories = () => {
    if (categories.footer === 'failed') void categories.reload()
  }
  /** Loads products anew, also when the filter is what it was. */
  const show = (next: Filter) => {
    setText(next.productName)
    const isSame = next.categoryId === filter.categoryId && next.productName === filter.productName
    if (isSame) void products.reload()
    else setFilter(next)
  }

  return {
    categories: categories.rows,
    /** The server has answered that there is no category at all. */
    isEmpty: categories.footer === 'end' && categories.rows.length === 0,
    categoryId: filter.categoryId,
    text,
    setText,
    choose: (categoryId: Id) => show({categoryId, productName: ''}),
    search: () => show({categoryId: 0, productName: text}),
    reload(next: Filter = current) {
      void categories.reload()
      show(next)
    },
    /** Whatever loads more of them also brings categories that have failed to come. */
    products: {
      ...products,
      async next() {
        bringCategories()
        await products.next()
      },
      async refresh() {
        bringCategories()
        if (text === filter.productName) await products.refresh()
        else show(current)
      },
    },
  }
}

export type Catalogue<Row> = ReturnType<typeof useCatalogue<Row>>
