import {NavigationContainer} from '@react-navigation/native'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {handleBack} from '@/core/back'
import {alert, choose, confirm, prompt} from '@/core/dialogs'
import {Questions} from './Questions'

jest.mock('./Icon', () => ({Icon: () => null}))

const press = (text: string) => () => void fireEvent.press(screen.getByText(text))
const write = (text: string, button: string) => () => {
  fireEvent.changeText(screen.getByDisplayValue('少辣'), text)
  press(button)()
}
const leave = () => void act(() => void handleBack())

test.each([
  ['a message', () => alert('提示', '已提交'), [press('确定'), undefined], [leave, undefined]],
  [
    'a question',
    () => confirm({title: '提示', message: '是否删除', verb: '删除'}),
    [press('删除'), true],
    [press('取消'), false],
    [leave, false],
  ],
  [
    'a line of text',
    () => prompt('备注', '', '少辣'),
    [press('确定'), '少辣'],
    [write('', '确定'), ''],
    [write('多辣', '取消'), undefined],
    [leave, undefined],
  ],
  [
    'a sheet',
    () => choose('分享', ['微信好友', '朋友圈']),
    [press('朋友圈'), '朋友圈'],
    [press('取消'), undefined],
    [leave, undefined],
  ],
])('%s gives what was pressed', async (_, ask, ...ways) => {
  render(<Questions />, {wrapper: NavigationContainer})
  for (const [way, answer] of ways as [() => void, unknown][]) {
    let given: Promise<unknown>
    act(() => void (given = ask()))
    way()
    expect(await given!).toBe(answer)
    expect(screen.queryByRole('button')).toBeNull()
  }
})

test('questions wait for each other', async () => {
  render(<Questions />, {wrapper: NavigationContainer})
  act(() => {
    void alert('提示', '第一')
    void alert('提示', '第二')
  })
  expect(screen.queryByText('第二')).toBeNull()
  press('确定')()
  expect(screen.queryByText('第一')).toBeNull()
  expect(screen.getByText('第二')).toBeTruthy()
})
