import {openAccount} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import type {World} from '../world'
import {factories, factoryWorkers} from './records'

const manager = {id: 1, name: '总经理'}

type Row = [shortName: string, factoryName: string, head: string, address: string, phone?: string]

const rows: Row[] = [
  ['湘江食品', '湘江食品厂', '李湘江', '衡南县云集街道工业路6号', samplePhones.供应商],
  ['回雁酒业', '回雁酒业', '谭明辉', '蒸湘区蔡伦大道210号', samplePhones.多重身份],
  ['洞庭水产', '洞庭水产批发部', '曾水生', '蒸湘区华新水产市场18号'],
  ['东江海产', '东江海产冷库', '邝志明', '蒸湘区华新水产市场32号'],
  ['蒸水禽业', '蒸水禽业养殖场', '贺春英', '衡南县三塘镇蒸水村'],
  ['南岭牧业', '南岭牧业公司', '胡南山', '衡南县泉湖镇牧场路1号'],
  ['石鼓卤味', '石鼓卤味作坊', '成建平', '石鼓区青草桥45号'],
  ['云集蔬菜', '云集蔬菜合作社', '欧阳春', '衡南县云集街道菜园村'],
  ['南岳点心', '南岳点心铺', '康佛生', '南岳区衡山路77号'],
  ['云集果园', '云集果园', '龙桂香', '衡南县云集街道橘子岭'],
  ['石鼓烟酒', '石鼓烟酒行', '蔡国强', '石鼓区中山北路120号'],
  ['南岳糖果', '南岳糖果厂', '旷小红', '南岳区祝融路9号'],
  ['石鼓用品', '石鼓宴席用品店', '魏大成', '石鼓区演武坪3号'],
]

export function sampleFactories(world: World) {
  rows.forEach(([shortName, factoryName, legalPerson, address, phone], index) => {
    const cellphone = phone ?? `138073405${String(index).padStart(2, '0')}`
    const factory = {
      id: 501 + index,
      factoryName,
      shortName,
      legalPerson,
      cellphone,
      address,
    }
    factories(world).push(factory)
    factoryWorkers(world).push({
      account: openAccount(world, cellphone, {nickName: legalPerson}),
      realName: legalPerson,
      factory,
      userLevel: manager,
    })
  })
}
