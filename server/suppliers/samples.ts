import {type Agent, agents} from '../agents/records'
import {factories, type Factory} from '../factories/records'
import type {World} from '../world'
import {type KeptSupplier, suppliers} from './records'

type Known = Omit<KeptSupplier, 'id' | 'agent'>

const related = (factory: Factory): Known => ({
  factoryId: factory.id,
  repositoryId: null,
  factoryName: factory.factoryName,
  shortName: factory.shortName,
  factoryLegalPerson: factory.legalPerson,
  factoryCellphone: factory.cellphone,
  factoryAddress: factory.address,
})

/** Goods that keep lie in a warehouse of the agent's own. */
const warehouse = ({id, districtName}: Agent): Known => ({
  factoryId: null,
  repositoryId: Number(id) + 510,
  factoryName: `${districtName}宴席仓库`,
  shortName: '宴席仓库',
  factoryLegalPerson: '罗国平',
  factoryCellphone: '13807340531',
  factoryAddress: `${districtName}物流园3栋`,
})

const byHand: Known = {
  factoryId: null,
  repositoryId: null,
  factoryName: '春生土鸡养殖户',
  shortName: '春生土鸡',
  factoryLegalPerson: '王春生',
  factoryCellphone: '13807340532',
  factoryAddress: '衡南县三塘镇大桥村',
}

/** Each agent buys from the platform's suppliers, from his warehouse and from a farmer nearby. */
export function sampleSuppliers(world: World) {
  for (const agent of agents(world)) {
    for (const known of [...factories(world).map(related), warehouse(agent), byHand]) {
      suppliers(world).push({id: 5201 + suppliers(world).length, agent, ...known})
    }
  }
}
