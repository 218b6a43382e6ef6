import {SupplierType} from '@/api/suppliers'
import {openAccount} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import type {World} from '../world'
import {type Factory, factories, factoryWorkers} from './records'

const levels = {head: {id: 1, name: '总经理'}, manager: {id: 2, name: '经理'}}
const {ordinary, feast, both} = SupplierType

type Row = [
  shortName: string,
  factoryName: string,
  head: string,
  address: string,
  latitude: number,
  longitude: number,
  type: number,
  phone?: string,
]

// prettier-ignore
const rows: Row[] = [
  ['湘江食品', '湘江食品厂', '李湘江', '衡南县云集街道工业路6号', 26.8951, 112.6262, both, samplePhones.供应商],
  ['回雁酒业', '回雁酒业', '谭明辉', '蒸湘区蔡伦大道210号', 26.9101, 112.5583, both, samplePhones.多重身份],
  ['洞庭水产', '洞庭水产批发部', '曾水生', '蒸湘区华新水产市场18号', 26.9022, 112.5731, feast],
  ['东江海产', '东江海产冷库', '邝志明', '蒸湘区华新水产市场32号', 26.9024, 112.5735, feast],
  ['蒸水禽业', '蒸水禽业养殖场', '贺春英', '衡南县三塘镇蒸水村', 26.8531, 112.5312, feast],
  ['南岭牧业', '南岭牧业公司', '胡南山', '衡南县泉湖镇牧场路1号', 26.7812, 112.4415, feast],
  ['石鼓卤味', '石鼓卤味作坊', '成建平', '石鼓区青草桥45号', 26.9112, 112.6143, feast],
  ['云集蔬菜', '云集蔬菜合作社', '欧阳春', '衡南县云集街道菜园村', 26.8767, 112.6301, feast],
  ['南岳点心', '南岳点心铺', '康佛生', '南岳区衡山路77号', 27.2385, 112.7391, feast],
  ['云集果园', '云集果园', '龙桂香', '衡南县云集街道橘子岭', 26.8713, 112.6088, both],
  ['石鼓烟酒', '石鼓烟酒行', '蔡国强', '石鼓区中山北路120号', 26.9035, 112.6172, both],
  ['南岳糖果', '南岳糖果厂', '旷小红', '南岳区祝融路9号', 27.2401, 112.7362, both],
  ['石鼓用品', '石鼓宴席用品店', '魏大成', '石鼓区演武坪3号', 26.9061, 112.6155, feast],
  ['云集粮油', '云集粮油批发部', '肖满仓', '衡南县云集街道云集大道70号', 26.8896, 112.6191, ordinary],
  ['清泉茶业', '清泉茶业商行', '段玉清', '衡南县云集街道云集大道75号', 26.8889, 112.6185, ordinary],
  ['红喜纸品', '红喜纸品厂', '尹红梅', '衡南县云集街道和美路2号', 26.8899, 112.6187, both],
  ['车江豆制品', '车江豆制品厂', '凌豆生', '衡南县车江街道车江正街60号', 26.8527, 112.6451, feast],
  ['三塘竹木', '三塘竹木制品厂', '封竹青', '衡南县三塘镇三塘大道80号', 26.8438, 112.5421, ordinary],
  ['常宁茶油', '常宁茶油合作社', '雷茶山', '常宁市西岭镇油茶路8号', 26.2981, 112.3612, both],
  ['耒阳米粉', '耒阳米粉厂', '资米香', '耒阳市蔡子池街道米粉街11号', 26.4221, 112.8592, ordinary],
  ['衡东土菜', '衡东土菜加工坊', '向东生', '衡东县城关镇洣江路52号', 27.0822, 112.9525, feast],
  ['祁东黄花菜', '祁东黄花菜公司', '匡金花', '祁东县黄土铺镇正街90号', 26.8731, 111.9652, both],
  ['界牌瓷业', '界牌瓷业公司', '凌白玉', '衡阳县界牌镇瓷都路1号', 27.2712, 112.6115, ordinary],
  ['西渡湖之酒', '西渡湖之酒坊', '祝酒仙', '衡阳县西渡镇湖之路19号', 26.9702, 112.3711, both],
]

export function sampleFactories(world: World) {
  rows.forEach(([shortName, factoryName, legalPerson, address, ...more], index) => {
    const number = String(index).padStart(2, '0')
    const [latitude, longitude, supplierType, cellphone = `138073405${number}`] = more
    const factory: Factory = {
      id: 501 + index,
      factoryName,
      shortName,
      legalPerson,
      cellphone,
      telephone: `073485522${number}`,
      address,
      supplierType,
      latitude,
      longitude,
    }
    factories(world).push(factory)
    factoryWorkers(world).push({
      account: openAccount(world, cellphone, {nickName: legalPerson}),
      realName: legalPerson,
      factory,
      userLevel: levels.head,
    })
  })
  factoryWorkers(world).push({
    account: openAccount(world, samplePhones.供应商经理),
    realName: '李春燕',
    factory: factories(world)[0],
    userLevel: levels.manager,
  })
}
