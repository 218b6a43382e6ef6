import {combo} from '@/api/combo'
import {comboProductType, feast} from '@/api/feast'
import {model, sendKeys} from './model'

export const comboDetail = model({
  namespace: 'comboDetail',
  effects: {
    getComboDetail: sendKeys(combo.detail, {feastProductId: ''}),
    addCart: sendKeys(feast.addFeastCart, {
      count: '',
      feastProductId: '',
      productType: comboProductType,
    }),
  },
})
