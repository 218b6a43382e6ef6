import type {ImageSourcePropType} from 'react-native'
import {remoteImages} from '@/components/remoteImages'

export interface MockOrder {
  title: string
  logo: ImageSourcePropType
  state: string
  time: string
  info: string
  price: string
}

const {h0, h3, h4, h8, h9, h10, h11} = remoteImages

const order = (
  title: string,
  logo: ImageSourcePropType,
  time: string,
  info: string,
  price: string,
): MockOrder => ({title, logo, state: '订单已完成', time, info, price})

export const orderMockData = {
  orderData: [
    order('湘味小馆', h0, '2018-05-20 12:10', '剁椒鱼头等3件商品', '￥96'),
    order('阿婆土菜馆', h3, '2018-05-18 18:32', '粉蒸排骨等2件商品', '￥54'),
    order('河边烧烤', h4, '2018-05-15 21:05', '羊肉串等6件商品', '￥128'),
    order('家家乐快餐', h9, '2018-05-11 11:48', '清炒时蔬等1件商品', '￥18'),
    order('鲜果时光', h11, '2018-05-09 15:20', '水果拼盘等2件商品', '￥40'),
    order('北方饺子馆', h8, '2018-05-06 12:36', '手工水饺等3件商品', '￥62'),
    order('湘味小馆', h0, '2018-05-01 19:02', '小炒黄牛肉等4件商品', '￥143'),
  ],
  breakFastData: [order('老街米粉店', h10, '2018-05-12 07:40', '三鲜粉等2件商品', '￥19')],
}
