import {openAccount} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import type {World} from '../world'
import {factories, factoryWorkers} from './records'

const manager = {id: 1, name: '总经理'}

const rows = [
  ['湘江食品厂', '李湘江', samplePhones.供应商],
  ['回雁酒业', '谭明辉', samplePhones.多重身份],
]

export function sampleFactories(world: World) {
  rows.forEach(([factoryName, realName, cellphone], index) => {
    const factory = {id: 501 + index, factoryName}
    factories(world).push(factory)
    const account = openAccount(world, cellphone)
    factoryWorkers(world).push({account, realName, factory, userLevel: manager})
  })
}
