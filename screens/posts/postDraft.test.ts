import {draftOf, emptyDraft, formOf, type PostDraft, problemOf} from './postDraft'

const whole: PostDraft = {
  ...emptyDraft,
  pictures: ['a.jpg', 'b.jpg'],
  title: '帐篷出租',
  category: {parentId: 1, id: 11, name: '场地设备-帐篷桌椅'},
  price: '12.5',
  unitName: '顶',
  description: '含搭建',
  linkMan: '老贺',
  mobile: '13907341000',
  place: {
    address: '云集大道',
    cityName: '衡阳市',
    districtName: '衡南县',
    latitude: 26,
    longitude: 112,
  },
}

const range = (price: string, priceEnd: string) => ({priceKind: 'range', price, priceEnd}) as const

test.each<[problem: string | undefined, patch: Partial<PostDraft>]>([
  [undefined, {}],
  ['请先上传图片', {pictures: [], title: ''}],
  ['请输入标题', {title: ''}],
  ['请选择分类', {category: undefined}],
  ['请输入合理的价格', range('0', '50')],
  ['请输入合理的价格', range('50', '')],
  ['价格区间不合理（价格区间后面的价格要大于前面的价格）', range('50', '50')],
  [undefined, range('9.5', '10')],
  ['请输入价格', {price: ''}],
  ['请输入价格', {price: '1.2.3'}],
  ['请输入价格单位', {unitName: ''}],
  [undefined, {priceKind: 'free', price: '', unitName: ''}],
  [undefined, {priceKind: 'open', price: '', unitName: ''}],
  ['请输入描述', {description: '', linkMan: ''}],
  ['请输入联系人', {linkMan: '', mobile: ''}],
  ['请输入联系电话', {mobile: '', place: undefined}],
  ['请选择地址', {place: undefined}],
])('%s, given %j', (problem, patch) => {
  expect(problemOf({...whole, ...patch})).toBe(problem)
})

test.each<[price: number, priceEnd: number | null, patch: Partial<PostDraft>]>([
  [12.5, null, {}],
  [0, null, {priceKind: 'free', price: ''}],
  [-1, null, {priceKind: 'open', price: ''}],
  [50, 120, range('50', '120')],
])('a price of %s to %s is sent and read back as it was written', (price, priceEnd, patch) => {
  const draft = {...whole, ...patch}
  const form = formOf(draft)
  expect(form).toMatchObject({price, priceEnd, imgUrl: '["a.jpg","b.jpg"]', categoryId: 11})
  const stored = {
    ...form,
    id: 1,
    parentCategoryId: 1,
    parentCategoryName: '场地设备',
    categoryName: '帐篷桌椅',
    status: 10,
    userId: '1',
    nickName: null,
    wechatAvastar: null,
    agentServiceTel: '',
    deleteFlag: 0,
    sysDeleteFlag: 0,
  }
  expect(draftOf(stored)).toEqual(draft)
})
