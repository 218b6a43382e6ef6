import {factoryUserAgent as api} from '@/api/factoryUserAgent'
import {model, sendPayload} from './model'

/** The dealers that a supplier's user looks after. */
export const factoryUserAgent = model({
  namespace: 'factoryUserAgent',
  effects: {
    myAgentPage: sendPayload(api.myAgentPage),
    myAgentList: sendPayload(api.myAgentList),
    searchAgent: sendPayload(api.searchAgent),
    add: sendPayload(api.add),
    del: sendPayload(api.del),
    detail: sendPayload(api.detail),
  },
})
