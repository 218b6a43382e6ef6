import {common} from '@/api/common'
import {cooker} from '@/api/cooker'
import {model, sendFile, sendKeys, sendNothing, sendPayload} from './model'

/** Chefs: applying as one, finding one, one's own page; and the app's picture upload. */
export const chef = model({
  namespace: 'chef',
  effects: {
    applyChef: sendKeys(cooker.apply, {
      applyType: '',
      address: '',
      certificateCode: '',
      certificateImgUrl: '',
      cityName: '',
      districtName: '',
      latitude: '',
      longitude: '',
      poi: '',
      profileImgUrl: '',
      realName: '',
    }),
    uploadImg: sendFile(common.uploadImg),
    getApplyInfo: sendNothing(cooker.getApplyInfo),
    getChefList: sendKeys(cooker.nearCookList, {
      latitude: '',
      longitude: '',
      page: '',
      pageSize: '',
    }),
    getChefDetail: sendKeys(cooker.detail, {cookerId: ''}),
    updateChefIntro: sendPayload(cooker.saveProfile),
    getChefInfo: sendNothing(cooker.myDetail),
  },
})
