import {toast, useMessages} from './dialogs'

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
