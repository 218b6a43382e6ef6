import {combo, type Combo} from '@/api/combo'
import {home} from '@/api/home'
import {model, sendKeys} from './model'

/** The combos of the service place, by the page or as the home tab shows them. */
export const comboList = model({
  namespace: 'comboList',
  state: {datalist: [] as Combo[]},
  effects: {
    getComboList: sendKeys(home.comboList, {
      cityName: '',
      districtName: '',
      page: '',
      pageSize: undefined,
    }),
    getComboPage: sendKeys(combo.page, {
      cityName: '',
      districtName: '',
      page: '',
      pageSize: undefined,
    }),
  },
})
