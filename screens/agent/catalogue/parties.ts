/** Those to whom a template gives something, and what each of their values is called. */
export const parties = [
  {label: '白金门店：', field: 'platinumMerchantValue', request: '请输入白金门店分润'},
  {label: '金牌门店：', field: 'merchantValue', request: '请输入金牌门店分润'},
  {label: '厨师：', field: 'cookValue', request: '请输入厨师分润'},
  {label: '主家：', field: 'custValue', request: '请输入主家分润'},
] as const
