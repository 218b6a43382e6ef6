import type {HomeBanner} from '@/api/home'
import {shopCard} from './shopCard'

const banner = (id: number, keyword: string, more: Partial<HomeBanner> = {}): HomeBanner => ({
  id,
  keyword,
  imgUrl: '',
  bannerType: 10,
  ...more,
})

const banners = [
  banner(7, '鲈鱼', {shareTitle: '鲜鱼上桌', shareImgUrl: 'fish.png'}),
  banner(8, '鲈鱼', {shareTitle: '第二条'}),
  banner(9, '白酒'),
]

test.each([
  ['', undefined, '', '宴席一站式采购平台'],
  ['鲈', undefined, '', '宴席一站式采购平台'],
  ['鲈鱼', undefined, '?bannerId=7', '鲜鱼上桌'],
  ['白酒', 301, '?merchantId=301&bannerId=9', '宴席一站式采购平台'],
  ['', 301, '?merchantId=301', '宴席一站式采购平台'],
])('the card for "%s", shared by store %s', (keyword, merchantId, query, title) => {
  const card = shopCard(keyword, banners, merchantId)
  expect(card.path).toBe(`pages/home/index${query}`)
  expect(card.title).toBe(title)
})

test('a banner without a picture of its own keeps the standard one', () => {
  const picture = (keyword: string) => shopCard(keyword, banners).thumbImageUrl
  expect(picture('鲈鱼')).toBe('fish.png')
  expect(picture('白酒')).toBe(picture(''))
})
