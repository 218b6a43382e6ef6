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
  ['云集街道', '大桥村', 26.8799, 112.6122],
  ['云集街道', '普贤村', 26.9067, 112.6243],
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

/** Who cooks in the villages, and what he says about himself. */
const cookTexts = `
周建华 掌勺十八年，八大碗的老规矩都懂，二十桌以内两个人就能开席。
李春生 早年在镇上饭店炒菜，小炒和血鸭最拿手，火候足。
彭运来 专做流水席，自带两台蒸柜，一百桌也不误点。
肖美云 做菜清淡，老人和小孩都吃得惯，满月酒、周岁宴找我。
曾祥林 家里三代都是乡厨，扣肉用柴火蒸，肥而不腻。
贺三元 会杀猪会灌肠，主家有猪的，从头到尾一手包办。
何满姣 带着村里四个姐妹上门，洗切炒端都有人，主家只管待客。
唐老四 红案做了三十年，鱼丸、肉丸都是现打的。
胡长根 白喜事也接，素席做得干净，规矩不出错。
阳小艳 考了中式烹调师证，会摆冷盘，年轻人的婚宴常来找。
陈水生 守着鱼塘长大，一条草鱼能做五道菜。
易贵发 在广东做过十年烧腊，白切鸡、烧鸭可以当天现做。
黄冬梅 点心师傅，寿桃、糍粑、红糖发糕提前一天做好送到。
廖庆丰 灶台、锅碗、案板一车拉齐，家里没有厨房也能办。
邹海清 上菜准时，六十桌的婚宴半小时上齐。
旷金莲 食堂做了十五年，大锅菜不咸不淡，账算得清楚。
全德胜 土鸡、土鸭自己养，汤要炖足三个小时才上桌。
宁国栋 退伍炊事班长，做事利索，收席后灶台擦干净再走。
伍秀英 会做酸萝卜、剁辣椒，坛子菜随席送两碟。
龙跃进 羊肉、牛肉烧得软烂，冬天办酒找我准没错。
封新民 跟刘大勇师傅学了六年，现在自己带班子，价钱好商量。
左玉兰 三五桌的小席面一个人就能做，周末有空。
凌志远 菜单可以按预算配，一桌两百到五百都做得体面。
颜家旺 熟悉本村每家的灶台，提前一天来砌灶、试火。
资红卫 豆腐、米粉都是自己磨的，早席晚席都接。
倪翠娥 少油少盐，会给糖尿病的老人单独做一份。
戴保平 做过酒店冷菜，卤味拼盘一桌八样。
尹高明 腊味自己熏，腊月里的席面最忙，请早点约。
夏桂花 生日宴、谢师宴都做过，孩子爱吃的甜菜有十几样。
申大力 力气大、嗓门大，管得住帮厨，百桌大席不乱。
`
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
  const cookLines = cookTexts.trim().split('\n')
  cookLines.forEach((line, index) => {
    const [realName, profile] = line.split(' ')
    const [town, village, latitude, longitude] = villages[index % villages.length]
    const house = Math.floor(index / villages.length)
    openCook(world, '衡南县', {
      cellphone: `1390734${2000 + index}`,
      realName,
      sex: women.includes(realName.at(-1)!) ? 2 : 1,
      profile,
      address: `衡南县${town}${village}${(index % 9) + 1}组`,
      latitude: latitude - 0.0011 - 0.0009 * house,
      longitude: longitude - 0.0013 + 0.0016 * house,
    })
  })
}
