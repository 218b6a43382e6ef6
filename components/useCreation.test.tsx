import {act, renderHook} from '@testing-library/react-native'
import {accept, Lost} from '@/core/reply'
import {useCreation} from './useCreation'

interface Bill {
  id: number
  amount: number
}
/** The line breaks down altogether. */
type Break = 'before' | 'then' | undefined
type Answer = 'comes' | 'is lost' | 'is lost with the request' | 'refuses'
/** What can be done to a bill that an older form has made. */
type Way = 'update' | 'undo'

/** A server with a bill over 88 from last year, and a line that fails as told. */
function openForm(...ways: Way[]) {
  const bills: Bill[] = [{id: 1, amount: 88}]
  const sent: number[] = []
  const line = {answer: 'comes' as Answer, breaks: undefined as Break, isBroken: false}
  const send = async ({amount}: {amount: number}) => {
    sent.push(amount)
    line.isBroken = line.breaks !== undefined
    if (line.answer === 'refuses') accept({code: 400, msg: '已存在', data: null})
    if (line.answer !== 'is lost with the request') bills.unshift({id: bills.length + 1, amount})
    if (line.answer !== 'comes') throw new Lost('no network')
    return bills[0].id
  }
  const list = jest.fn(async () => {
    if (line.isBroken) throw new Lost('no network')
    return bills.map(bill => ({...bill}))
  })
  const update = async (id: number | string, {amount}: {amount: number}) => {
    if (line.answer !== 'is lost with the request')
      bills.find(bill => bill.id === id)!.amount = amount
    if (line.answer !== 'comes') throw new Lost('no network')
  }
  const undo = async () => void bills.shift()
  const isMadeOf = (bill: Bill, form: {amount: number}) => bill.amount === form.amount
  const changes = {
    update: ways.includes('update') ? update : undefined,
    undo: ways.includes('undo') ? undo : undefined,
  }
  const {result, rerender} = renderHook(
    ({about}: {about: string}) => useCreation(send, {list, isMadeOf, about, ...changes}),
    {initialProps: {about: 'a bill'}},
  )
  const create = async (amount: number, answer: Answer = 'comes', breaks?: Break) => {
    Object.assign(line, {answer, breaks, isBroken: breaks === 'before'})
    return result.current.create({amount}).catch(error => error.name)
  }
  const begin = (about: string) => act(async () => rerender({about}))
  return {create, begin, list, sent, bills, amounts: () => bills.map(bill => bill.amount)}
}

type Try = [amount: number, answer?: Answer, breaks?: Break]

test.each<[what: string, tries: Try[], results: unknown[], sent: number[], kept: number[]]>([
  ['an answer comes', [[88]], [2], [88], [88, 88]],
  ['a lost answer is found at once', [[88, 'is lost']], [2], [88], [88, 88]],
  ['or at the next press', [[88, 'is lost', 'then'], [88]], ['Lost', 2], [88], [88, 88]],
  [
    'what has been changed since is brought to it',
    [[88, 'is lost', 'then'], [100]],
    ['Lost', 2],
    [88],
    [100, 88],
  ],
  ...(['is lost', 'is lost with the request'] as const).map(
    (answer): [string, Try[], unknown[], number[], number[]] => [
      `also if that ${answer}`,
      [[88, 'is lost', 'then'], [100, answer], [100]],
      ['Lost', 'Lost', 2],
      [88],
      [100, 88],
    ],
  ),
  [
    'and back again',
    [[88, 'is lost', 'then'], [100, 'is lost'], [88]],
    ['Lost', 'Lost', 2],
    [88],
    [88, 88],
  ],
  [
    'nothing goes out while nobody knows',
    [
      [88, 'is lost', 'then'],
      [88, 'comes', 'before'],
    ],
    ['Lost', 'Lost'],
    [88],
    [88, 88],
  ],
  [
    'a lost request is sent again, whatever twins there are',
    [[88, 'is lost with the request'], [88]],
    ['Lost', 2],
    [88, 88],
    [88, 88],
  ],
  ['a refusal is one', [[88, 'refuses']], ['Refusal'], [88], [88]],
])('%s', async (_, tries, results, sent, kept) => {
  const form = openForm('update')
  await act(async () => {})
  const got: unknown[] = []
  for (const each of tries) await act(async () => void got.push(await form.create(...each)))
  expect(got).toEqual(results)
  expect(form.sent).toEqual(sent)
  expect(form.amounts()).toEqual(kept)
})

test.each<[what: string, ways: Way[], kept: number[]]>([
  ['stays beside the new one', [], [100, 88, 88]],
  ['is taken back', ['undo'], [100, 88]],
])('what an older form has made and nobody can change %s', async (_, ways, kept) => {
  const form = openForm(...ways)
  await act(async () => void (await form.create(88, 'is lost', 'then')))
  await act(async () => void (await form.create(100)))
  expect(form.sent).toEqual([88, 100])
  expect(form.amounts()).toEqual(kept)
})

test('a press costs one round trip, for what there is has been read before', async () => {
  const {create, list} = openForm()
  await act(async () => {})
  expect(list).toHaveBeenCalledTimes(1)
  await act(async () => void (await create(88)))
  expect(list).toHaveBeenCalledTimes(1)
})

test('an older twin that has changed meanwhile is not what was made', async () => {
  const {create, bills, sent} = openForm('undo')
  await act(async () => void (await create(100, 'is lost with the request')))
  bills[0].amount = 100
  await act(async () => void (await create(120)))
  expect(sent).toEqual([100, 120])
  expect(bills).toHaveLength(2)
})

test('what an older form has made is not taken for what a newer one makes', async () => {
  const leads: {id: number; host: string}[] = []
  const lines = ['is lost', 'is down', 'drops it', 'comes']
  const send = jest.fn(async ({host}: {host: string; tables: number}) => {
    const line = lines.shift()
    if (line !== 'drops it') leads.push({id: leads.length + 1, host})
    if (line !== 'comes') throw new Lost('no network')
  })
  const {result} = renderHook(() =>
    useCreation(send, {
      async list() {
        if (lines[0] === 'is down') throw new Lost(lines.shift())
        return [...leads]
      },
      isMadeOf: (lead, {host}) => lead.host === host,
    }),
  )
  await act(async () => {})
  const create = (tables: number) =>
    act(() => result.current.create({host: '王大喜', tables}).catch(error => error.name))
  const results = [await create(8), await create(12), await create(12)]
  expect(results).toEqual(['Lost', 'Lost', undefined])
  expect(leads).toHaveLength(2)
})

test('who begins anew means the same once more', async () => {
  const {create, begin, amounts} = openForm()
  await act(async () => void (await create(100, 'is lost', 'then')))
  await begin('another bill')
  await act(async () => void (await create(100)))
  expect(amounts()).toEqual([100, 100, 88])
})

test('a form that changes a row looks for the change', async () => {
  const days = [{id: 1, signedAt: ''}]
  const sign = jest.fn(async (signedAt: string) => {
    days[0].signedAt = signedAt
    throw new Lost('no network')
  })
  const {result} = renderHook(() =>
    useCreation(sign, {
      list: async () => days.map(day => ({...day})),
      isChangedTo: (day, _, before) => day.signedAt !== before.signedAt,
    }),
  )
  await act(async () => {})
  expect(await act(() => result.current.create('08:00'))).toBe(1)
  expect(sign).toHaveBeenCalledTimes(1)
})
