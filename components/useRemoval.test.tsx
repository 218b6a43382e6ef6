import {act, renderHook} from '@testing-library/react-native'
import {toast, useQuestions} from '@/core/dialogs'
import {accept, Lost} from '@/core/reply'
import {useRemoval} from './useRemoval'

const refuse = (msg: string) => () => accept({code: 400, msg, data: null})
const agree = () => null

const lose = () => {
  throw new Lost('no network')
}

beforeEach(() => {
  jest.spyOn(toast, 'fail').mockReset().mockReturnValue(false)
})

test.each<[what: string, replies: (() => unknown)[], message: string | undefined]>([
  ['a deletion', [agree], undefined],
  ['a deletion that never arrived', [lose, agree], undefined],
  ['a deletion whose answer is lost', [lose, refuse('菜谱不存在')], undefined],
  ['a deletion that is refused', [refuse('请先下架')], '请先下架'],
  ['a deletion on a busy server', [lose, refuse('服务器繁忙')], '服务器繁忙'],
  ['a deletion on a line that is down', [lose, lose], '❌网络错误'],
])('%s says what has become of the row', async (_, replies, message) => {
  const send = jest.fn(async (_id: number) => replies.shift()!())
  const done = jest.fn()
  const {result} = renderHook(() => useRemoval<number>({}, {send, done}))

  let outcome: Promise<boolean>
  await act(async () => void (outcome = result.current(1, '红烧肉')))
  expect(send).not.toHaveBeenCalled()
  const [question] = useQuestions.getState().open
  expect(question.message).toBe('红烧肉')
  await act(async () => question.answer('确认'))
  expect(await outcome!).toBe(message === undefined)
  expect(replies).toEqual([])
  expect(done.mock.calls).toEqual(message === undefined ? [[1]] : [])
  expect(jest.mocked(toast.fail).mock.calls).toEqual(message === undefined ? [] : [[message]])
})
