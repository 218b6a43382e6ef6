import {combo} from '@/api/combo'
import {feast} from '@/api/feast'
import {ProductType} from '@/core/codes'
import {model, sendKeys} from './model'

export const comboDetail = model({
  namespace: 'comboDetail',
  effects: {
    getComboDetail: sendKeys(combo.detail, {feastProductId: ''}),
    addCart: sendKeys(feast.addFeastCart, {
      count: '',
      feastProductId: '',
      productType: ProductType.combo,
    }),
  },
})
