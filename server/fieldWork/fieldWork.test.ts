/*
 * Sends requests as signed-in users of a test platform and checks the rules of field work: who may
 * change a store's grade, which centre a store belongs to, how a customer gets and loses a
 * salesman, and how a visit is begun and finished. Refusals are recognised by their message.
 * Within a test the order of requests matters, because each one builds on the state that the
 * earlier ones left.
 */
import {CheckStatus, merchantManage, userMerchant, userMerchantLog} from '@/api/merchantManage'
import {CustomerType, VisitPhotoType, VisitState, visits as api} from '@/api/visits'
import {MerchantRank} from '@/core/codes'
import {cooks} from '../cooks/records'
import {stores} from '../stores/records'
import {testPlatform} from '../testPlatform'

/**
 * Used with toMatchObject, so it accepts an answer with any data as long as the code is 200.
 */
const ok = {code: 200}
const point = {longitude: 112.6185, latitude: 26.889}

function fieldWork() {
  const {world, as} = testPlatform()
  return {world, manager: as('代理商').send, salesman: as('业务员').send}
}

test('a manager decides which stores become gold ones, once for each application', async () => {
  const {world, manager, salesman} = fieldWork()
  // Nobody has it as a customer, nor asked for gold.
  const store = stores(world).at(-1)!
  // Serves both requests below. Ending gold is refused as the store has none, and that refusal
  // leaves no application behind to block the next request.
  const wish = {merchantId: store.id, remark: ''}
  expect(await salesman(userMerchantLog.cancel, wish)).toMatchObject({msg: '该门店不是金牌店'})
  expect(await salesman(userMerchantLog.add, wish)).toMatchObject(ok)
  expect(await salesman(userMerchantLog.add, wish)).toMatchObject({msg: '该门店的申请正在审核中'})

  // Applications are listed newest first, so the first row under this store's name is the one just
  // made.
  const ask = {merchantName: store.merchantName, page: 1, pageSize: 30}
  const {data} = await salesman(userMerchantLog.getAgentUserMerchantLogPage, ask)
  const decision = {logId: data.list[0].id}
  // The refused salesman must leave the application undecided, or the manager's approval on the
  // next line would fail.
  expect(await salesman(userMerchantLog.approve, decision)).not.toMatchObject(ok)
  expect(await manager(userMerchantLog.approve, decision)).toMatchObject(ok)
  // A decision is final: rejecting after the approval is refused, and the detail below still shows
  // gold.
  const late = {...decision, rejectReason: ''}
  expect(await manager(userMerchantLog.reject, late)).toMatchObject({msg: '该申请已处理'})
  const detail = await salesman(merchantManage.getMerchantDetail, {merchantId: store.id, ...point})
  expect(detail.data).toMatchObject({
    merchantRank: MerchantRank.gold,
    agentUserMerchantLogs: [{checkStatus: CheckStatus.approved}],
  })
})

// Each row pairs an operation with a rank that suits it, bronze for rising and gold for ending it.
// The rank thus gives no cause to refuse, and the message must come from the check of ownership.
test.each([
  ['takes over', userMerchant.add, MerchantRank.bronze],
  ['lifts', userMerchantLog.add, MerchantRank.bronze],
  ['takes the gold from', userMerchantLog.cancel, MerchantRank.gold],
])('no centre %s the store of another', async (_, operation, rank) => {
  const {world, as} = testPlatform()
  const store = stores(world).find(({merchantRank}) => merchantRank === rank)!
  const wish = {merchantId: store.id, remark: ''}
  const refused = {msg: '该门店由衡南县服务中心负责'}
  expect(await as('多重身份').send(operation, wish)).toMatchObject(refused)
})

test('only a customer has a salesman, who goes with it', async () => {
  const {world, manager} = fieldWork()
  const ask = {merchantId: stores(world).at(-1)!.id}
  // The id has to belong to the worker whose name is expected after the distribution.
  const charge = {...ask, userId: 402}
  expect(await manager(userMerchant.distribute, charge)).toMatchObject({msg: '门店客户不存在'})
  // Asks again on each call, so the expectations see the state after the latest change.
  const show = async () =>
    (await manager(merchantManage.getMerchantDetail, {...ask, ...point})).data
  await manager(userMerchant.add, ask)
  await manager(userMerchant.distribute, charge)
  expect(await show()).toMatchObject({isMyUser: 1, agentWorkerName: '何志强'})
  // The salesman is kept on the customer record, so removing the record clears the name as well.
  await manager(userMerchant.del, ask)
  expect(await show()).toMatchObject({isMyUser: 0, agentWorkerName: ''})
})

test('a visit that was begun by the id of the account is finished by that of the cook', async () => {
  const {world, salesman} = fieldWork()
  // The cook and the account have separate ids. The visit begins with the account's and is read
  // and finished with the cook's, and both must lead to the same visit.
  const {id, account} = cooks(world).at(-1)!
  const begun = await salesman(api.vist, {
    agentUserMcId: account.id,
    vistType: CustomerType.cook,
  })
  const current = async () =>
    (await salesman(api.getCurrentAgentVistDetail, {agentUserMcId: id})).data
  // A visit that is begun but not finished doesn't count as made.
  expect(await current()).toEqual({isVist: false, vistItem: null})

  const photo = {domain: 'http://a', path: '/b/', fileName: 'c.jpg', imgType: VisitPhotoType.scene}
  const report = {
    agentUserMcId: id,
    ...point,
    adress: '',
    vistInfo: '看过灶台',
    vistType: CustomerType.cook,
    imgs: [photo],
  }
  // A report at 0, 0 is refused and leaves the visit open, so the same report with a real point
  // succeeds next.
  const lost = {...report, longitude: 0, latitude: 0}
  expect(await salesman(api.vistV2, lost)).toMatchObject({msg: '请先重新定位'})
  expect(await salesman(api.vistV2, report)).toMatchObject(ok)
  expect(await salesman(api.vistV2, report)).toMatchObject({msg: '该客户今天已拜访'})
  // The id is the one handed out at the beginning: finishing completes that visit and doesn't add
  // a second.
  expect(await current()).toMatchObject({
    isVist: true,
    vistItem: {id: begun.data.vistItemId, vistInfo: '看过灶台', imgs: [photo]},
  })
  const around = await salesman(api.getAgentVistMerchantCookerList, {...point, realName: ''})
  expect(around.data.find(customer => customer.id === id)).toMatchObject({
    isVist: VisitState.visited,
  })
})
