import {addOnCart} from '@/api/addOnCart'
import {agent} from '@/api/agent'
import {auth} from '@/api/auth'
import {feast} from '@/api/feast'
import {feastInfo} from '@/api/feastInfo'
import {feastOrders as ordersApi} from '@/api/feastOrders'
import {heepay} from '@/api/heepay'
import type {Operation} from '@/api/operation'
import {publishInfo} from '@/api/publishInfo'
import {reserveOrders as openings} from '@/api/reserveOrders'
import {user} from '@/api/user'
import {OrderSource, OrderStatus, ReserveStatus} from '@/core/codes'
import {encodeForm} from '@/core/form'
import {Code} from '@/core/reply'
import {accountOf, sessions} from './accounts/records'
import {samplePhones} from './accounts/samples'
import {areas} from './areas'
import {feastCart} from './carts/records'
import {feastOrders} from './feastOrders/records'
import {createPlatform} from './platform'
import {reserveOrders} from './reserveOrders/records'
import {testPlatform} from './testPlatform'

type Send = ReturnType<ReturnType<typeof testPlatform>['as']>['sendBody']

/** The fields that an operation asks for: each answer names the next one that is missing. */
async function fieldsOf(path: string, sendBody: Send) {
  const fields: string[] = []
  for (let known = ''; ; ) {
    const {code, msg} = await sendBody(path, known)
    expect({path, code, msg}).toEqual({path, code: expect.any(Number), msg: expect.any(String)})
    const field = /^缺少参数：(.+)$/.exec(msg)?.[1]
    if (!field) return fields
    // It comes as a record first, then as a text.
    const {msg: answer} = await sendBody(path, `${known}&${field}[a]=b`)
    expect({path, answer}).toEqual({path, answer: `参数不正确：${field}`})
    known += `&${field}=1`
    fields.push(field)
  }
}

test('whatever arrives, each operation answers with a message', async () => {
  const broken = jest.spyOn(console, 'error').mockImplementation()
  const read: string[] = []
  for (const {handlers = []} of areas) {
    // One for each area: an operation may end roles that other areas ask for.
    const {as} = testPlatform()
    for (const {operation} of handlers.filter(({operation}) => operation.method === 'POST')) {
      read.push(...(await fieldsOf(operation.path, as('多重身份').sendBody)))
    }
  }
  expect(broken).not.toHaveBeenCalled()
  expect(read).toEqual(expect.arrayContaining(['feastCartIdList', 'feastOrderLogId']))
})

test('no list gives away whose its records are, password and all', async () => {
  const {as} = testPlatform()
  const place = {cityName: '衡阳市', districtName: '衡南县', latitude: 26.889, longitude: 112.6185}
  const ask = {...place, page: 1, pageSize: 99, orderStatus: 0}
  const lists = areas
    .flatMap(({handlers = []}) => handlers)
    .map(({operation}) => operation as Operation<object>)
    .filter(({path}) => /list|page/i.test(path))
  const filled: string[] = []
  for (const role of ['顾客', '厨师', '商户', '代理商', '供应商'] as const) {
    for (const list of lists) {
      const text = JSON.stringify((await as(role).send(list, ask)).data)
      const isLeaky = text.includes('password')
      expect({path: list.path, isLeaky}).toEqual({path: list.path, isLeaky: false})
      if (text.includes('"id"')) filled.push(list.path)
    }
  }
  expect(filled).toEqual(expect.arrayContaining([feast.orderList.path, publishInfo.getPage.path]))
})

const lead =
  'feastType=0&masterName=周德福&masterCellphone=13800000001&address=大桥村&latitude=26.8&longitude=112.6'

test.each([
  ['a name that is a record', user.updateNickName.path, 'nickName[a]=b', '参数不正确：nickName'],
  ['endless brackets', user.updateNickName.path, `a${'[b]'.repeat(1e5)}=1`, '请求格式不正确'],
  ['a banquet on no day', feastInfo.add.path, `${lead}&holdDate=下个月`, '请输入举办日期'],
  ['a binding to no phone', auth.bindWechatAndLogin.path, '', '请输入正确的手机号码'],
  ['a captcha never given out', auth.sendLoginSms.path, 'cellphone=13800000001', '验证码不存在'],
])('%s is refused', async (_, path, body, msg) => {
  const {world, as} = testPlatform()
  expect(await as('顾客').sendBody(path, body)).toMatchObject({msg})
  expect(accountOf(world, samplePhones.顾客)!.nickName).toBe('周阿姨')
})

test('a picture shows under whichever name a phone sees the server', async () => {
  const {app, world} = createPlatform()
  const {id, opener, owner} = reserveOrders(world).find(
    ({orderSource, orderStatus}) =>
      orderSource === OrderSource.cook && orderStatus === ReserveStatus.draft,
  )!
  sessions(world).set('cook', opener)
  const ask = async (host: string, {path}: {path: string}, record: object) => {
    const headers = {host, 'DU-DAD-SESSION': 'cook'}
    const request = {method: 'POST', headers, body: encodeForm(record)}
    return (await app.request(`/api${path}`, request)).text()
  }
  const originalImg = '["http://localhost:8081/pictures/uploads/1.jpeg"]'
  const head = {id, userId: owner.id, tentCount: 0, fridgeCount: 0, originalImg}
  await ask('localhost:8081', openings.cook.save, head)
  expect(await ask('192.168.1.5:8081', openings.cook.getDetail, {orderId: id})).toContain(
    'http://192.168.1.5:8081/pictures/uploads/1.jpeg',
  )
})

test('a role opens its own operations and its own orders', async () => {
  const {world, as} = testPlatform()
  const page = {page: 1, pageSize: 30, startDate: '', endDate: ''}
  const served = async (role: 'agent' | 'merchant' | 'cook', who: keyof typeof samplePhones) => {
    const {code, data} = await as(who).send(ordersApi[role].page, page)
    return code === Code.ok ? data.pages > 0 : code
  }
  expect(await served('agent', '代理商')).toBe(true)
  expect(await served('agent', '业务员')).toBe(true)
  expect(await served('agent', '多重身份')).toBe(true)
  expect(await served('agent', '顾客')).toBe(Code.failed)
  expect(await served('merchant', '商户')).toBe(true)
  expect(await served('merchant', '白金商户')).toBe(true)
  expect(await served('merchant', '多重身份')).toBe(false)
  expect(await served('cook', '厨师')).toBe(true)
  expect(await served('cook', '供应商')).toBe(Code.failed)
  expect(await as().send(agent.getAgentWorkerList, {})).toMatchObject({code: Code.notLoggedIn})

  const [{id}] = feastOrders(world)
  const add = {feastOrderId: id, feastProductId: 1001, feastProductUnitId: 5001, count: 1}
  expect(await as('代理商').send(addOnCart.agent.addItem, add)).toMatchObject({code: Code.ok})
  expect(await as('多重身份').send(addOnCart.agent.addItem, add)).toMatchObject({msg: '订单不存在'})
})

describe('a cart', () => {
  const goods = {feastProductId: 1002, feastProductUnitId: 5002}
  const place = {cityName: '衡阳市', districtName: '衡南县'}

  test.each([
    [[1.01], 1.01],
    [[0.1, 0.2], 0.3],
    [[2.006], 2.01],
    [[0.001], '数量必须大于0'],
    [[-1], '数量必须大于0'],
    [[1e308], '数量不能超过99999'],
    [[99_999, 1], '数量不能超过99999'],
  ])('%j of something are %s', async (counts, result) => {
    const {world, as} = testPlatform()
    const {send} = as('顾客')
    let reply
    for (const count of counts) reply = await send(feast.addFeastCart, {...goods, count})
    if (typeof result === 'string') expect(reply).toMatchObject({code: Code.failed, msg: result})
    else expect(feastCart(world)).toMatchObject([{count: result}])
  })

  test('costs the same in the cart and at the checkout, where each line counts once', async () => {
    const {world, as} = testPlatform()
    const {send} = as('顾客')
    // At 45.5 that is 45.955.
    await send(feast.addFeastCart, {...goods, count: 1.01})
    const [{id}] = feastCart(world)
    const sum = await send(feast.sumFeastCart, place)
    const settled = await send(feast.feastSettlement, {...place, feastCartIdList: [id, id]})
    expect(sum.data.totalAmount).toBe(45.96)
    expect(settled.data).toMatchObject({cartList: [{id}], summary: {totalAmount: 45.96}})
  })
})

test('a deposit is taken once, and never for a cancelled order', async () => {
  const {app, world, as} = testPlatform()
  const {send} = as('顾客')
  const pay = async (orderId: number | string) => {
    const reply = await send(heepay.pay, {orderId, payType: 30, orderType: 'feast'})
    const {notifyUrl} = reply.data as {notifyUrl: string}
    return async () => (await app.request(new URL(notifyUrl).pathname, {method: 'POST'})).status
  }
  const [first, second] = feastOrders(world)

  const [payOnce, payTwice] = [await pay(first.id), await pay(first.id)]
  expect([await payOnce(), await payOnce(), await payTwice()]).toEqual([200, 200, 409])
  expect(first.orderStatus).toBe(OrderStatus.toShip)

  const payLate = await pay(second.id)
  await send(feast.cancelOrder, {orderId: second.id})
  expect(await payLate()).toBe(409)
  expect(second.orderStatus).toBe(OrderStatus.cancelled)
  const result = await send(heepay.queryPayResult, {orderId: second.id, orderType: 'feast'})
  expect(result.code).toBe(Code.failed)
})

test('an upload is served as the picture that it is, and nothing else is kept', async () => {
  const {app, as} = testPlatform()
  const upload = async (content: string, type: string) => {
    const form = new FormData()
    form.append('file', new File([Buffer.from(content, 'latin1')], 'picture.svg', {type}))
    return as().sendBody('/common/uploadImg', form)
  }
  const {data} = await upload('\x89PNG\r\n\x1a\n…', 'application/octet-stream')
  const {pathname} = new URL((data as {imgUrl: string}).imgUrl)
  const {headers} = await app.request(pathname)
  expect(headers.get('content-type')).toBe('image/png')
  expect(headers.get('x-content-type-options')).toBe('nosniff')

  const drawing = '<svg xmlns="http://www.w3.org/2000/svg"><script>alert(1)</script></svg>'
  expect(await upload(drawing, 'image/png')).toMatchObject({code: Code.failed, msg: '只能上传图片'})
  const film = '\xff\xd8\xff'.repeat(4e6)
  expect(await upload(film, 'image/jpeg')).toMatchObject({msg: '图片不能超过10MB'})
})
