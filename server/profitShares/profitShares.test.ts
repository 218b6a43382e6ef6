import {
  profitShares as api,
  type ShareModelForm,
  shareModels,
  ShareStatus,
  ShareType,
} from '@/api/profitShares'
import {testPlatform} from '../testPlatform'

const template: ShareModelForm = {
  shareModelName: '两人分',
  shareType: ShareType.fixed,
  saleManValue: 0,
  distributorManValue: 0,
  platinumMerchantValue: '',
  merchantValue: '12.5',
  cookValue: 3,
  custValue: 0,
}

function setUp() {
  const {send} = testPlatform().as('代理商')
  return {
    send,
    async firstToShare() {
      const {data} = await send(api.getProfitPage, {page: 1, pageSize: 30})
      return data.list.find(({shareStatus}) => shareStatus === ShareStatus.toShare)!
    },
    load: async (profitId: number | string) => (await send(api.getDetail, {profitId})).data,
    async shareBy(id: number | string, form: ShareModelForm) {
      const {data: shareModelId} = await send(shareModels.add, form)
      return send(api.update, {id, shareModelId})
    },
  }
}

test.each<[type: number, amounts: (orderAmount: number) => number[]]>([
  [ShareType.fixed, () => [12.5, 3]],
  [ShareType.percent, amount => [12.5, 3].map(part => Number(((amount * part) / 100).toFixed(2)))],
])('a template of type %i gives its people their amounts', async (shareType, amounts) => {
  const {firstToShare, load, shareBy} = setUp()
  const {id, orderAmount} = await firstToShare()
  expect(await shareBy(id, {...template, shareType})).toMatchObject({code: 200})
  const {details, ...profit} = await load(id)
  const [store, cook] = amounts(orderAmount)
  expect(details).toMatchObject([
    {userType: 30, amount: store},
    {userType: 50, amount: cook},
  ])
  expect(profit).toMatchObject({shareStatus: ShareStatus.toPay, shareModelName: '两人分'})
  expect(profit.shareAmount).toBeCloseTo(store + cook)
})

test('a profit is shared once, until its last share is deleted', async () => {
  const {send, firstToShare, load, shareBy} = setUp()
  const {id} = await firstToShare()
  await shareBy(id, template)
  expect(await shareBy(id, template)).toMatchObject({msg: '请删除全部分润项'})

  const [store, cook] = (await load(id)).details
  for (const profitAmount of ['', '-1', 'x']) {
    const reply = await send(api.updateDetail, {detailId: store.id, profitAmount})
    expect(reply).toMatchObject({msg: '请输入正确的分润金额'})
  }
  await send(api.delDetail, {detailId: store.id})
  expect(await load(id)).toMatchObject({shareAmount: 3, shareStatus: ShareStatus.toPay})
  await send(api.delDetail, {detailId: cook.id})
  expect(await load(id)).toMatchObject({
    shareAmount: 0,
    shareStatus: ShareStatus.toShare,
    shareModelName: null,
  })
})
