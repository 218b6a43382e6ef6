import type {Id} from '@/api/common'
import {agentSupplier, factoryAgentSupplier, type Terms} from '@/api/suppliers'
import {DistributionWay} from '@/core/codes'
import {products} from '../goods/records'
import {placePurchase} from '../purchases/records'
import {showPurchase} from '../purchases/views'
import {testPlatform} from '../testPlatform'
import {noTerms} from './terms'

const page = {page: 1, pageSize: 30}
const terms: Terms = {...noTerms, balanceStart: '2030-01-01'}
const ok = {code: 200}

/** The sample agent and the sample supplier, who know each other. */
async function setUp() {
  const {world, as} = testPlatform()
  const sides = {
    agent: {...as('代理商'), api: agentSupplier},
    factory: {...as('供应商'), api: factoryAgentSupplier},
  }
  const relation = async () => {
    const {data} = await sides.agent.send(agentSupplier.getPage, page)
    return data.list.find(({factoryId}) => factoryId === 501)
  }
  const newest = async (side: keyof typeof sides) => {
    const {send, api} = sides[side]
    return (await send(api.getApplyPage, page)).data.list[0]
  }
  return {world, as, sides, relation, newest}
}

test.each([
  ['agent', 'factory', 30],
  ['factory', 'agent', 40],
] as const)('what the %s asks for the %s decides, once', async (asking, deciding, type) => {
  const {sides, relation, newest} = await setUp()
  const [asker, decider] = [sides[asking], sides[deciding]]
  const {id: agentSupplierId} = (await relation())!
  const ask = {...terms, balanceDays: 45, agentSupplierId}
  expect(await asker.send(asker.api.update, ask)).toMatchObject(ok)
  expect(await asker.send(asker.api.update, ask)).toMatchObject({msg: '已有申请等待审核，请先处理'})
  expect((await relation())!.balanceDays).toBe(30)

  const {id: applyId, ...application} = await newest(deciding)
  expect(application).toMatchObject({type, status: 10, modifyesc: '结算天数由“30天”改为“45天”'})
  expect(await asker.send(asker.api.applyApprove, {applyId})).toMatchObject({
    msg: '只能审核对方提交的申请',
  })
  expect(await decider.send(decider.api.applyApprove, {applyId})).toMatchObject(ok)
  expect(await decider.send(decider.api.applyReject, {applyId})).toMatchObject({
    msg: '该申请已审核',
  })
  expect((await relation())!.balanceDays).toBe(45)
})

test('with a relation its open questions end, and it can begin anew', async () => {
  const {as, sides, relation, newest} = await setUp()
  const {agent, factory} = sides
  const {id: agentSupplierId} = (await relation())!
  const readPrices = () =>
    agent.send(agentSupplier.getFactoryProductPage, {...page, factoryId: 501, productName: ''})
  expect(await readPrices()).toMatchObject(ok)
  await factory.send(factoryAgentSupplier.update, {...terms, agentSupplierId})
  expect(await as('多重身份').send(agentSupplier.revoke, {agentSupplierId})).toMatchObject({
    msg: '合作关系不存在',
  })
  expect(await agent.send(agentSupplier.revoke, {agentSupplierId})).toMatchObject(ok)
  expect(await relation()).toBeUndefined()
  expect(await readPrices()).not.toMatchObject(ok)
  expect((await newest('agent')).status).toBe(30)

  const found = await agent.send(agentSupplier.getSupplierList, {
    factoryName: '湘江',
    supplierType: '',
  })
  const factoryId = found.data[0].id
  expect(await agent.send(agentSupplier.applyAdd, {...terms, factoryId})).toMatchObject(ok)
  const {id: applyId} = await newest('factory')
  expect(await factory.send(factoryAgentSupplier.applyApprove, {applyId})).toMatchObject(ok)
  expect(await relation()).toMatchObject({balanceStart: '2030-01-01'})
})

test('whoever is found on either side can be asked for a relation', async () => {
  const {sides} = await setUp()
  const {agent, factory} = sides
  const search = {...page, agentName: '', agentType: '', factoryName: '', supplierType: ''} as const
  const {data: found} = await agent.send(agentSupplier.getSupplierList, search)
  for (const {id: factoryId} of found) {
    expect(await agent.send(agentSupplier.applyAdd, {...terms, factoryId})).toMatchObject(ok)
  }
  const {list} = (await factory.send(factoryAgentSupplier.getAgentPageList, search)).data
  for (const {id: agentId} of list) {
    expect(await factory.send(factoryAgentSupplier.applyAdd, {...terms, agentId})).toMatchObject(ok)
  }
  expect((await agent.send(agentSupplier.getSupplierList, search)).data).toEqual([])
})

test('an order is placed on the terms of the day, and keeps them', async () => {
  const {world, sides, relation, newest} = await setUp()
  const {agent, factory} = sides
  const product = products(world).find(({supplier}) => supplier.factoryId === 501)!
  const place = () =>
    placePurchase(world, {supplier: product.supplier, pickUpTime: null, goods: []})
  const meet = (address: string) => ({
    ...terms,
    distributionWay: DistributionWay.delivered,
    ...{address, latitude: 26.9, longitude: 112.6},
  })
  const approve = async () => {
    const {id: applyId} = await newest('factory')
    expect(await factory.send(factoryAgentSupplier.applyApprove, {applyId})).toMatchObject(ok)
  }
  await agent.send(agentSupplier.revoke, {agentSupplierId: (await relation())!.id})
  await agent.send(agentSupplier.applyAdd, {...meet('车站路2号'), factoryId: 501})
  await approve()
  const first = place()
  await agent.send(agentSupplier.update, {
    ...meet('云集大道66号'),
    agentSupplierId: (await relation())!.id,
  })
  await approve()
  expect([first, place()].map(showPurchase)).toMatchObject([
    {distributionWay: DistributionWay.delivered, distributionAddress: '车站路2号'},
    {distributionWay: DistributionWay.delivered, distributionAddress: '云集大道66号'},
  ])
})

test('an agent enters suppliers of his own, each of them once', async () => {
  const {sides} = await setUp()
  const {send} = sides.agent
  const contact = {
    supplierName: '老街米粉',
    supplierCellphone: '13800001111',
    realName: '彭四妹',
    supplierAddress: '云集街道',
  }
  const {remark, ...agreed} = terms
  const entered = {...contact, ...agreed, agentRemark: '早上送'}
  const unmapped = {...entered, distributionWay: DistributionWay.delivered, address: '村口'}
  expect(await send(agentSupplier.addUnrelatedSupplier, unmapped)).toMatchObject({
    msg: '请选择小区/村',
  })
  expect(await send(agentSupplier.addUnrelatedSupplier, entered)).toMatchObject(ok)
  expect(await send(agentSupplier.addUnrelatedSupplier, entered)).toMatchObject({
    msg: '该供应商已存在',
  })
  const change = async (agentSupplierId: Id, supplierName: string) =>
    send(agentSupplier.updateUnrelatedSupplier, {...entered, supplierName, agentSupplierId})
  const {id} = (await send(agentSupplier.getPage, page)).data.list[0]
  expect(await change(id, '新街米粉')).toMatchObject(ok)
  expect(await change(5201, '我的工厂')).toMatchObject({msg: '只能修改自己录入的供应商'})

  const {data: warehouses} = await send(agentSupplier.getAgentRepositoryList, {})
  const join = (repositoryId: Id) =>
    send(agentSupplier.addRepositorySupplier, {...contact, repositoryId})
  expect(await join('')).toMatchObject({msg: '请选择关联仓库'})
  expect(await join(warehouses[0].id)).toMatchObject({msg: '该仓库已经是供应商'})
  expect(await join(warehouses[1].id)).toMatchObject(ok)
  const {list} = (await send(agentSupplier.getPage, page)).data
  expect(list.slice(0, 2)).toMatchObject([
    {factoryName: '老街米粉', agentRepository: warehouses[1]},
    {factoryName: '新街米粉', agentRemark: '早上送', balanceStart: '2030-01-01'},
  ])
})
