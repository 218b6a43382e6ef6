import {act, renderHook} from '@testing-library/react-native'
import {toast, useQuestions} from '@/core/dialogs'
import {type Envelope, Lost} from '@/core/reply'
import {loadAgain} from './useAction'
import {useRemoval} from './useRemoval'

const answer = (code: number, msg = ''): Envelope => ({code, msg, data: null})

const lose = () => {
  throw new Lost('no network')
}

beforeEach(() => {
  jest.spyOn(toast, 'fail').mockReset().mockReturnValue(false)
})

const rows = [{id: 1}, {id: 2}]
const rest = [{id: 2}]

test.each([
  ['a deletion', () => answer(200), rows, undefined],
  ['a deletion whose answer is lost', lose, rest, undefined],
  ['a deletion of what has gone already', () => answer(400, '菜谱不存在'), rest, undefined],
  ['a deletion that never arrived', lose, rows, '❌网络错误'],
  ['a deletion that is refused', () => answer(400, '请先下架'), rows, '请先下架'],
  ['a lost deletion, with no line to look after it', lose, undefined, '❌网络错误'],
])('%s says what has become of the row', async (_, reply, left, message) => {
  const send = jest.fn(async (_id: number) => reply())
  const done = jest.fn()
  const list = {reload: jest.fn(), load: async () => left}
  const {result} = renderHook(() => useRemoval<number>(list, {send, done}))

  let outcome: Promise<boolean>
  await act(async () => void (outcome = result.current(1, '红烧肉')))
  const [question] = useQuestions.getState().open
  expect(question.message).toBe('红烧肉')
  await act(async () => question.answer('确认'))
  expect(await outcome!).toBe(message === undefined)
  expect(done.mock.calls).toEqual(message === undefined ? [[1]] : [])
  expect(jest.mocked(toast.fail).mock.calls).toEqual(message === undefined ? [] : [[message]])
})

test('nothing is deleted before the user has agreed; of several rows all have to go', async () => {
  const send = jest.fn(async (_ids: number[]) => lose())
  let left = rows
  const cart = {reload: jest.fn(), load: async () => left}
  const {result} = renderHook(() => useRemoval<number[]>(cart, {send}))
  const remove = async (option: string) => {
    let outcome: Promise<boolean>
    await act(async () => void (outcome = result.current([1, 2])))
    await act(async () => useQuestions.getState().open[0].answer(option))
    return outcome!
  }
  expect(await remove('取消')).toBe(false)
  expect(send).not.toHaveBeenCalled()
  left = rest
  expect(await remove('确认')).toBe(false)
  left = []
  expect(await remove('确认')).toBe(true)
})

test.each([
  ['has gone', false, 'leave'],
  ['is still there', true, 'load'],
  ['can’t be looked after', undefined, 'load'],
])('who is refused a change of what %s', async (_, found, follows) => {
  const steps: string[] = []
  const page = {
    reload: () => steps.push('reload'),
    load: () => steps.push('load'),
    isThere: async () => found ?? lose(),
    leave: () => steps.push('leave'),
  }
  await loadAgain(page, 'refused')
  expect(steps).toEqual([follows])
})
