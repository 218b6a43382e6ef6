import {useEffect, useEffectEvent} from 'react'
import type {Id} from '@/api/common'
import type {Catalogue, GoodsFilter} from '../goods/useCatalogue'

/** What another screen sends the user to a shop for: a category (type 2) or a search (type 1). */
export interface Wish {
  type?: 1 | 2
  categoryId?: Id
  keyword?: string
}

/** What shows the wished goods, if anything is wished for. */
export function filterFor({type, categoryId, keyword}: Wish = {}): GoodsFilter | undefined {
  if (type === 2 && categoryId) return {categoryId, productName: ''}
  if (type === 1 && keyword) return {categoryId: 0, productName: keyword}
  return undefined
}

interface Shelves {
  catalogue: Catalogue<unknown>
  reload: (filter: GoodsFilter) => void
  /** Takes the wish out of the route's parameters. */
  forget: (noWish: Wish) => void
}

/** Fulfils a wish once: after that the shop stays as the user leaves it. */
export function useWish(wish: Wish | undefined, {catalogue, reload, forget}: Shelves) {
  const follow = useEffectEvent((filter: GoodsFilter) => {
    forget({type: undefined, categoryId: undefined, keyword: undefined})
    // The same word may stand in the box and not have been searched for.
    const isShown =
      catalogue.products.isSearched &&
      filter.categoryId === catalogue.categoryId &&
      filter.productName === catalogue.text
    if (!isShown) reload(filter)
  })
  useEffect(() => {
    const filter = filterFor(wish)
    if (filter) follow(filter)
  }, [wish])
}
