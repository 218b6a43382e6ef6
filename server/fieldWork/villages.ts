import {MerchantRank} from '@/core/codes'
import {openCook} from '../cooks/samples'
import {stores} from '../stores/records'
import {openStore} from '../stores/samples'
import type {World} from '../world'

const {bronze, silver} = MerchantRank

type Village = [town: string, name: string, latitude: number, longitude: number]

const villages: Village[] = [
  ['云集街道', '云集社区', 26.8899, 112.6194],
  ['云集街道', '新塘村', 26.9012, 112.6081],
  ['云集街道', '大桥村', 26.8799, 112.6102],
  ['云集街道', '普贤村', 26.9087, 112.6213],
  ['云集街道', '石塘村', 26.8731, 112.6288],
  ['云集街道', '枫树村', 26.8968, 112.6352],
  ['车江街道', '铜桥村', 26.8433, 112.6538],
  ['车江街道', '万民村', 26.8588, 112.6561],
  ['三塘镇', '清水村', 26.8551, 112.5293],
  ['三塘镇', '石桥村', 26.8372, 112.5502],
  ['泉溪镇', '柿竹村', 26.8722, 112.6841],
  ['泉溪镇', '瓦屋村', 26.8841, 112.6977],
  ['咸塘镇', '栗木村', 26.9311, 112.6405],
]

/** The shops of a village stand some steps from each other. */
const trades: [name: string, north: number, east: number][] = [
  ['便民超市', 0.0004, -0.0006],
  ['惠农商店', -0.0007, 0.0005],
  ['喜事用品店', 0.0009, 0.0011],
]

/** What lies right outside the service centre. */
const neighbours: [name: string, house: string, latitude: number, longitude: number][] = [
  ['云集烟酒行', '云集大道86号', 26.88912, 112.6184],
  ['阿芳副食店', '云集大道91号', 26.8889, 112.61861],
]

// prettier-ignore
const cookNames = [
  '周建华', '李春生', '彭运来', '肖美云', '曾祥林', '贺三元', '何满姣', '唐老四', '胡长根', '阳小艳',
  '陈水生', '易贵发', '黄冬梅', '廖庆丰', '邹海清', '旷金莲', '全德胜', '宁国栋', '伍秀英', '龙跃进',
  '封新民', '左玉兰', '凌志远', '颜家旺', '资红卫', '倪翠娥', '戴保平', '尹高明', '夏桂花', '申大力',
]
const women = '云姣艳梅莲英兰娥花'

/** The many small stores and chefs whom only the agent's people deal with. */
export function sampleVillages(world: World) {
  const open = (name: string, address: string, latitude: number, longitude: number) => {
    const turn = stores(world).length
    const rank = turn % 4 === 0 ? silver : bronze
    openStore(world, [name, '衡南县', address, `1390734${1000 + turn}`, latitude, longitude, rank])
  }
  for (const [name, house, ...point] of neighbours) open(name, `云集街道${house}`, ...point)
  trades.forEach(([trade, north, east], group) => {
    for (const [town, village, latitude, longitude] of villages) {
      const address = `${town}${village}${group + 2}组`
      open(village + trade, address, latitude + north, longitude + east)
    }
  })
  cookNames.forEach((realName, index) => {
    const [town, village, latitude, longitude] = villages[index % villages.length]
    const house = Math.floor(index / villages.length)
    openCook(world, '衡南县', {
      cellphone: `1390734${2000 + index}`,
      realName,
      sex: women.includes(realName.at(-1)!) ? 2 : 1,
      profile: null,
      address: `衡南县${town}${village}${(index % 9) + 1}组`,
      latitude: latitude - 0.0011 - 0.0009 * house,
      longitude: longitude - 0.0013 + 0.0016 * house,
    })
  })
}
