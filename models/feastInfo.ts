import {feastInfo as api} from '@/api/feastInfo'
import {model, sendPayload} from './model'

/** Hints about banquets to come. */
export const feastInfo = model({
  namespace: 'feastInfo',
  reducers: [],
  effects: {
    addFeastInfo: sendPayload(api.add),
    getMyInfoPage: sendPayload(api.getMyInfoPage),
  },
})
