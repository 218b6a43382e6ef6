import {LogType, OrderStatus} from '@/core/codes'
import {accountOf, sessions} from '@/server/accounts/records'
import {samplePhones} from '@/server/accounts/samples'
import {addSubOrder, feastOrders} from '@/server/feastOrders/records'
import {goodsFor} from '@/server/feastOrders/samples'
import {expect, openRoute, test} from './walk'

test.use({login: '代理商'})

test('an order is staffed, added to, split, reduced and settled, as its family sees', async ({
  page,
  platform,
}) => {
  const {world} = platform
  const order = feastOrders(world)[0]
  addSubOrder(order, LogType.added, goodsFor(world, {椰子汁: 6, 喜糖礼包: 20}))
  const press = (text: string) => page.getByText(text, {exact: true}).last().click()
  const back = () => page.getByLabel('返回').last().click()

  await page.goto('/')
  await page.getByRole('tab', {name: '工作台'}).click()
  await page.getByLabel('宴席订单').click()
  await press('订单管理')
  const row = page.getByRole('button', {name: new RegExp(order.orderNo)})
  await row.click()
  for (const job of ['业务员', '配送员']) {
    await press(`分配${job}`)
    await press('设置')
    await expect(page.getByText('是否将该订单分配给：陈建国-13800000004')).toBeVisible()
    await press('分配')
    await expect(page.getByText('分配成功')).toBeVisible()
  }

  await page.getByRole('button', {name: /加购/}).click()
  await press('审核通过')
  await press('审核通过')
  await press('确定')
  await press('生成提货预览单')
  await press('生成')
  await press('查看预览提货单')
  await press('确定')
  await back()

  await press('减单')
  await page.getByText('减货', {exact: true}).first().click()
  await page.getByLabel('数量', {exact: true}).fill('0.1')
  await press('确定')
  await page.getByText('减货', {exact: true}).first().click()
  await page.getByLabel('数量', {exact: true}).fill('0.2')
  await press('确定')
  await expect(page.getByText('减0.3瓶/总6瓶')).toBeVisible()
  platform.failNext('/agent/feastOrderLog/subtract', 'lose')
  await press('生成减单')
  await press('生成')
  await expect(page.getByText('减单成功')).toBeVisible()
  await press('确定')
  await expect(page.getByText('采购数：5.7 瓶')).toBeVisible()
  // From whom the goods come.
  await page.getByLabel('提货单').click()
  await expect(page.getByText('回雁酒业').first()).toBeVisible()
  await back()

  await press('结算')
  await page.getByRole('textbox', {name: '金额'}).fill('12.345')
  await press('确定')
  await expect(page.getByText('请输入合理的结算金额')).toBeVisible()
  await page.getByRole('textbox', {name: '金额'}).fill('6400.')
  await press('确定')
  await expect(page.getByText('结算成功')).toBeVisible()
  await expect(page.getByText('结算', {exact: true})).toBeHidden()
  // The family hadn't paid any.
  await expect(page.getByText('定金：')).toBeHidden()
  await back()
  await expect(row).toContainText('陈建国')
  await expect(row).toContainText('已完成')

  sessions(world).set('walk', accountOf(world, samplePhones.顾客)!)
  await page.goto('/')
  await openRoute(page, 'BanquetOrderDetail', {id: order.id})
  await expect(page.getByText('已完成')).toBeVisible()
  await expect(page.getByRole('button', {name: /减购.*￥ 4.14/})).toBeVisible()
  await page.getByRole('button', {name: /加购/}).click()
  await expect(page.getByText('审核通过')).toBeVisible()
  await expect(page.getByText('陈建国').first()).toBeVisible()
})

test('goods are given back once, by an impatient user and though the answer is lost', async ({
  page,
  platform,
}) => {
  const {world} = platform
  const order = feastOrders(world).find(({orderStatus}) => orderStatus === OrderStatus.signed)!
  await page.goto('/')
  await openRoute(page, 'AgentFeastOrderDetail', {id: order.id})
  await page.getByText('退货', {exact: true}).click()
  await page.getByText('提交', {exact: true}).click()
  await expect(page.getByText('请输入退货数量')).toBeVisible()

  await page.getByText('退货', {exact: true}).last().click()
  await page.getByText(/^箱（/).click()
  await page.getByText('选择', {exact: true}).click()
  await page.getByLabel('增加').click()
  await page.getByText('确定', {exact: true}).click()
  await expect(page.getByText(/^退货数：1 箱/)).toBeVisible()

  platform.failNext('/agent/feastOrder/refund/v2', 'lose')
  await page.getByText('提交', {exact: true}).dblclick()
  await page.getByText('返回上一页').click()
  await expect(page.getByText('退货金额：')).toBeVisible()
  expect(order.subOrders.filter(({operateType}) => operateType === LogType.returned)).toHaveLength(
    1,
  )
})
