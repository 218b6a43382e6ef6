import {beginAlone, confirm, toast, useMessages, useQuestions} from './dialogs'

jest.useFakeTimers()

const wait = (seconds: number) => jest.advanceTimersByTime(seconds * 1000)

test.each<[what: string, happens: () => void, stands: boolean]>([
  ['goes with the next attempt', () => wait(1), false],
  ['stays while its own attempt goes on', () => {}, true],
  [
    'stays on the screen that follows',
    () => {
      toast.changeScreen()
      wait(1)
    },
    true,
  ],
])('a message %s', (_, happens, stands) => {
  toast.fail('请先同意筵络通隐私协议。')
  happens()
  toast.startAnew()
  wait(0)
  expect(Boolean(useMessages.getState().said)).toBe(stands)
})

test('what begins after its screen has gone asks nothing', async () => {
  const isAgreed = beginAlone(() => confirm({title: '提示', message: '是否确认提交采购单'}))
  expect(useQuestions.getState().open).toEqual([])
  expect(await isAgreed).toBe(false)
  void confirm({title: '提示', message: '是否确认签收'})
  expect(useQuestions.getState().open).toHaveLength(1)
})
