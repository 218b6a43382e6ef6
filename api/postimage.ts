import type {Id} from './common'
import {get} from './operation'

/** Posters to share, drawn by the server. */
export const postimage = {
  cookInfoImage: get<{cookerId?: Id}>('/postimage/cookInfoImage'),
  publishInfoImage: get<{infoId?: Id}>('/postimage/publishInfoImage'),
  cookMenuShareImage: get<{menuId?: Id}>('/postimage/cookMenuShareImage'),
  cookBookImage: get<{bookId?: Id}>('/postimage/cookBookImage'),
  indexShareImage: get('/postimage/indexShareImage'),
}
