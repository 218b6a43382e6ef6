import {act, renderHook} from '@testing-library/react-native'
import {useQuestions} from '@/core/dialogs'
import {accept, Lost} from '@/core/reply'
import {useCreation} from './useCreation'

type Answer = 'comes' | 'is lost' | 'is lost with the request' | 'refuses'
/** After "then", nothing gets through for a while; "before" it has not yet come back. */
type Break = 'before' | 'then'
type Try = [amount: number, answer?: Answer, breaks?: Break]

/** A form for bills, on a server that has one over 88 from last year. */
async function openForm({readsAhead = false} = {}) {
  const bills = [{id: 1, amount: 88}]
  const sent: number[] = []
  const line = {answer: 'comes' as Answer, isBroken: false, breaks: undefined as Break | undefined}
  const send = async ({amount}: {amount: number}) => {
    sent.push(amount)
    line.isBroken = line.breaks !== undefined
    if (line.answer === 'refuses') accept({code: 400, msg: '余额不足', data: null})
    if (line.answer !== 'is lost with the request') bills.unshift({id: bills.length + 1, amount})
    if (line.answer !== 'comes') throw new Lost('no network')
    return bills[0].id
  }
  const list = jest.fn(async () => {
    if (line.isBroken) throw new Lost('no network')
    return [...bills]
  })
  const isMadeOf = (bill: {amount: number}, form: {amount: number}) => bill.amount === form.amount
  const {result, rerender} = renderHook(
    ({about}: {about: string | false}) => useCreation(send, {list, isMadeOf, about, readsAhead}),
    {initialProps: {about: 'a bill' as string | false}},
  )
  /** The user reads what he is told, if there is anything. */
  const read = async () => {
    const [question] = useQuestions.getState().open
    if (question) await act(async () => question.answer())
    return question !== undefined
  }
  /** Gives the amount of what has been made, and whether the user was told that it is another. */
  const create = async ([amount, answer = 'comes', breaks]: Try) => {
    Object.assign(line, {answer, breaks, isBroken: breaks === 'before'})
    let made: unknown
    await act(async () => {
      void result.current({amount}).then(
        ({form}) => (made = form.amount),
        error => (made = error.name),
      )
    })
    return (await read()) ? [made, 'told'] : made
  }
  await act(async () => {})
  return {
    create,
    list,
    sent,
    bills,
    /** Begins something when the line is up again, and gives whether the user was told anything. */
    async begin(about: string) {
      line.isBroken = false
      await act(async () => rerender({about: false}))
      await act(async () => rerender({about}))
      return read()
    },
    amounts: () => bills.map(({amount}) => amount),
  }
}

test.each<[what: string, tries: Try[], results: unknown[], sent: number[], kept: number[]]>([
  ['an answer comes', [[88]], [88], [88], [88, 88]],
  ['a refusal is one', [[88, 'refuses']], ['Refusal'], [88], [88]],
  ['a lost answer is found at once', [[88, 'is lost']], [88], [88], [88, 88]],
  ['or at the next press', [[88, 'is lost', 'then'], [88]], ['Lost', 88], [88], [88, 88]],
  [
    'who has changed the form since is told that this isn’t in it',
    [[88, 'is lost', 'then'], [100]],
    ['Lost', [88, 'told']],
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
    ['Lost', 88],
    [88, 88],
    [88, 88],
  ],
])('%s', async (_, tries, results, sent, kept) => {
  const form = await openForm()
  const got: unknown[] = []
  for (const each of tries) got.push(await form.create(each))
  expect(got).toEqual(results)
  expect(form.sent).toEqual(sent)
  expect(form.amounts()).toEqual(kept)
})

test('a twin that comes while the form is open doesn’t pass for what was never made', async () => {
  const {create, bills} = await openForm()
  bills.unshift({id: 2, amount: 100})
  expect(await create([100, 'is lost with the request'])).toBe('Lost')
})

test('a press costs one round trip where what there is has been read ahead', async () => {
  const {create, list} = await openForm({readsAhead: true})
  expect(list).toHaveBeenCalledTimes(1)
  await create([88])
  expect(list).toHaveBeenCalledTimes(1)
})

test.each([
  ['another bill', false],
  // He may have closed the form because he thought that nothing had arrived.
  ['a bill', true],
])('who begins %s means the same once more; told of the former: %s', async (about, isTold) => {
  const {create, begin, amounts} = await openForm()
  await create([100, 'is lost', 'then'])
  expect(await begin(about)).toBe(isTold)
  await create([100])
  expect(amounts()).toEqual([100, 100, 88])
})
