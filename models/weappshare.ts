import {postimage} from '@/api/postimage'
import {model, sendKeys, sendNothing} from './model'

/** Posters for sharing. */
export const weappshare = model({
  namespace: 'weappshare',
  effects: {
    cookInfoImage: sendKeys(postimage.cookInfoImage, {cookerId: undefined}),
    publishInfoImage: sendKeys(postimage.publishInfoImage, {infoId: undefined}),
    cookMenuShareImage: sendKeys(postimage.cookMenuShareImage, {menuId: undefined}),
    cookBookImage: sendKeys(postimage.cookBookImage, {bookId: undefined}),
    indexShareImage: sendNothing(postimage.indexShareImage),
  },
})
