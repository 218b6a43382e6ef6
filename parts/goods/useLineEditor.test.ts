import {act, renderHook} from '@testing-library/react-native'
import {useRecord} from '@/components/useRecord'
import {toast, useQuestions} from '@/core/dialogs'
import {Lost} from '@/core/reply'
import {type LineFace, useLineEditor} from './useLineEditor'

const duck = {id: 1, count: 2, remark: null, name: '麻鸭'} as LineFace

test.each([
  ['has acted', [], ['success', '删除成功', 0.5]],
  ['has not', [duck], ['fail', '❌网络错误']],
] as const)('a deletion without an answer says whether the server %s', async (_, left, said) => {
  const heard: unknown[] = []
  jest.spyOn(toast, 'success').mockImplementation((...words) => !heard.push(['success', ...words]))
  jest.spyOn(toast, 'fail').mockImplementation((...words) => !heard.push(['fail', ...words]))
  let items: readonly LineFace[] = [duck]
  const unused = async () => ({code: 200, msg: '', data: null})
  const {result} = renderHook(() => {
    const record = useRecord(async () => ({items: [...items]}))
    return useLineEditor<LineFace>({
      on: record,
      change: edit => record.change(order => ({items: edit(order.items)})),
      setCount: unused,
      setRemark: unused,
      async remove() {
        items = left
        throw new Lost('no network')
      },
    })
  })
  await act(async () => {})
  await act(async () => result.current.remove(duck))
  const [question] = useQuestions.getState().open
  expect(question.message).toBe('是否确定删除[麻鸭]')
  await act(async () => question.answer('删除'))
  expect(heard).toEqual([said])
})
