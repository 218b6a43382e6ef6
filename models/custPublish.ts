import {publishInfo} from '@/api/publishInfo'
import {model, sendKeys, sendNothing, sendPayload} from './model'

/** Local service posts. */
export const custPublish = model({
  namespace: 'custPublish',
  effects: {
    getPage: sendPayload(publishInfo.getPage),
    getMyInfoPage: sendPayload(publishInfo.getMyInfoPage),
    getInfoDetail: sendKeys(publishInfo.getInfoDetail, {infoId: ''}),
    add: sendPayload(publishInfo.add),
    update: sendPayload(publishInfo.update),
    submit: sendPayload(publishInfo.submit),
    del: sendKeys(publishInfo.del, {id: ''}),
    revoke: sendKeys(publishInfo.revoke, {id: ''}),
    getCustPublishInfoCategory: sendNothing(publishInfo.categories),
  },
})
