import type {Id} from '@/api/common'

/** Where the agent's web server lets a store be moved. Its own `type` stays beside the phone's. */
export const addressPage = (merchantId: Id) =>
  `/agent/salesManage/modifyMerchantInfo.html?type=1&merchantId=${merchantId}`
