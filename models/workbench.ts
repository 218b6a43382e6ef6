import {workbench as api} from '@/api/workbench'
import {model, sendKeys, sendPayload} from './model'

/** What a role can do on the workbench, and what it earned. */
export const workbench = model({
  namespace: 'workbench',
  effects: {
    applyCancellation: sendKeys(api.applyCancellation, {userType: ''}),
    refreshWorkbench: sendKeys(api.refreshWorkbench, {userType: ''}),
    myIncomeList: sendPayload(api.myIncomeList),
    getMyIncomeSummary: sendPayload(api.myIncomeSummary),
  },
})
