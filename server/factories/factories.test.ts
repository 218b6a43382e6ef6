import {factoryProducts, ShelfStatus} from '@/api/factoryProducts'
import {factoryStaff, StaffRole} from '@/api/factoryStaff'
import {agentSupplier} from '@/api/suppliers'
import {OrderStatus} from '@/core/codes'
import {dayText} from '@/core/dates'
import {accountOf} from '../accounts/records'
import {feastOrders} from '../feastOrders/records'
import {partnerIn} from '../partners'
import {testPlatform} from '../testPlatform'
import {takeOut} from '../world'
import {staff} from './staff'

const ok = {code: 200}
const page = {page: 1, pageSize: 30}

test('what a supplier prices and shelves is what agents find', async () => {
  const {as} = testPlatform()
  const [factory, agent] = [as('供应商').send, as('代理商').send]
  const search = {...page, categoryId: '', productName: '梅菜扣肉'}
  const find = async () => (await factory(factoryProducts.getPage, search)).data.list[0]
  const offered = async () =>
    (
      await agent(agentSupplier.getFactoryProductPage, {
        ...page,
        factoryId: 501,
        productName: '扣肉',
      })
    ).data.list
  const {id: factoryProductId, units} = await find()
  const tiers = {
    minValue: '5',
    minBatchPrice: '18.8',
    middleValue: '',
    middleBatchPrice: 0,
    maxValue: null,
    maxBatchPrice: null,
  }
  const price = {factoryProductId, startBatchUnit: units[1].id, ...tiers}
  expect(await factory(factoryProducts.update, {...price, minValue: 'x'})).not.toMatchObject(ok)
  expect(await factory(factoryProducts.update, price)).toMatchObject(ok)
  expect(await offered()).toMatchObject([
    {
      startBatchUnit: units[1].id,
      minValue: 5,
      minBatchPrice: 18.8,
      middleValue: null,
      priceOperateLogs: [{minBatchPrice: 18.8}, {}, {}, {}],
    },
  ])

  const move = (productStatus: number) =>
    factory(factoryProducts.updateStatus, {factoryProductId, productStatus})
  expect(await move(ShelfStatus.deleted)).toMatchObject({msg: '请先下架商品'})
  expect(await move(ShelfStatus.offShelf)).toMatchObject(ok)
  expect(await offered()).toEqual([])
  expect(await find()).toBeDefined()
  expect(await move(ShelfStatus.deleted)).toMatchObject(ok)
  expect(await find()).toBeUndefined()
})

test('a supplier plans for no banquet that has been called off', async () => {
  const {world, as} = testPlatform()
  const planned = async () => {
    const ask = {...page, pageSize: 500, categoryId: '', productName: ''}
    const {list} = (await as('供应商').send(factoryProducts.getPlannedPage, ask)).data
    return list.reduce((sum, {count}) => sum + (count ?? 0), 0)
  }
  const before = await planned()
  const order = feastOrders(world).find(({arrivalTime}) => arrivalTime > dayText(new Date()))!
  order.orderStatus = OrderStatus.refunded
  expect(await planned()).toBeLessThan(before)
})

test('who is hired finds the supplier’s tools, until he leaves', async () => {
  const {world, as} = testPlatform()
  const {send} = as('供应商')
  const [{factory, ...colleague}] = staff(world)
  const hired = {
    ...colleague,
    id: '',
    username: '新来的',
    cellphone: '13912345678',
    roleId: StaffRole.salesman,
    userLevel: 3,
    branchId: '',
  }
  const nameAtWork = () => {
    const account = accountOf(world, hired.cellphone)
    return account && partnerIn.factory(world, account)?.realName
  }
  expect(await send(factoryStaff.add, hired)).toMatchObject({msg: '请选择办事处'})
  // Nobody could log in with such a number.
  expect(await send(factoryStaff.add, {...hired, cellphone: '12345678901'})).toMatchObject({
    msg: '请输入正确的手机号码',
  })
  expect(await send(factoryStaff.add, {...hired, branchId: 501})).toMatchObject(ok)
  expect(await send(factoryStaff.add, {...hired, branchId: 501})).toMatchObject({
    msg: '该手机号已经是职员',
  })
  expect(nameAtWork()).toBe('新来的')

  const [member] = (await send(factoryStaff.getPage, page)).data.list
  const {id: workerId} = member
  expect(await send(factoryStaff.update, {...member, username: '张新来'})).toMatchObject(ok)
  expect(nameAtWork()).toBe('张新来')
  expect(await send(factoryStaff.leave, {workerId})).toMatchObject(ok)
  expect(nameAtWork()).toBeUndefined()
  expect(await send(factoryStaff.leave, {workerId: colleague.id})).toMatchObject({
    msg: '不能将自己设为离职',
  })
})

test('nobody is thrown out by himself or from below', async () => {
  const {world, as} = testPlatform()
  const [owner, manager] = staff(world).map(({factory, ...member}) => member)
  const [ownerSends, managerSends] = [as('供应商').send, as('供应商经理').send]
  const newPhone = {cellphone: '13912345678'}
  const above = {msg: '您的级别不能执行此操作'}
  expect(await ownerSends(factoryStaff.update, {...owner, ...newPhone})).toMatchObject({
    msg: '不能修改自己的手机号码',
  })
  expect(await managerSends(factoryStaff.leave, {workerId: owner.id})).toMatchObject(above)
  expect(await managerSends(factoryStaff.update, {...owner, ...newPhone})).toMatchObject(above)
  const promoted = {...manager, roleId: StaffRole.owner, userLevel: 1}
  expect(await managerSends(factoryStaff.update, promoted)).toMatchObject(above)
  const lowered = {...owner, roleId: StaffRole.accountant}
  const isLowering = {msg: '不能降低自己的级别'}
  expect(await ownerSends(factoryStaff.update, lowered)).toMatchObject(isLowering)
  expect(await ownerSends(factoryStaff.update, {...owner, jobPost: '董事长'})).toMatchObject(ok)
  expect(await ownerSends(factoryStaff.leave, {workerId: manager.id})).toMatchObject(ok)
  expect(await managerSends(factoryStaff.getPage, page)).not.toMatchObject(ok)

  // The founder needs no entry among the staff, and gets none that is below him.
  takeOut(staff(world), [staff(world)[0]])
  expect(await ownerSends(factoryStaff.add, lowered)).toMatchObject(isLowering)
})
