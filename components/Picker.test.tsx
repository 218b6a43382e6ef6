import {NavigationContainer} from '@react-navigation/native'
import {fireEvent, render, screen} from '@testing-library/react-native'
import type {ReactNode} from 'react'
import {Text} from 'react-native'
import {dayText} from '@/core/dates'
import {DatePicker} from './DatePicker'
import {MonthPicker} from './MonthPicker'
import {OverScreens} from './OverScreens'
import {Picker} from './Picker'
import {TimePicker} from './TimePicker'

jest.mock('./Icon', () => ({Icon: () => null}))

const press = (...texts: string[]) => {
  for (const text of texts) fireEvent.press(screen.getByText(text))
}
const middle = () => screen.getAllByRole('option', {selected: true}).map(row => row.props.children)

const App = ({children}: {children: ReactNode}) => (
  <NavigationContainer>
    {children}
    <OverScreens />
  </NavigationContainer>
)

const places = [
  {
    label: '湖南省',
    value: 43,
    children: [
      {label: '衡阳市', value: 1},
      {label: '长沙市', value: 2},
    ],
  },
  {label: '北京市', value: 11},
  {
    label: '广东省',
    value: 44,
    children: [
      {label: '广州市', value: 1},
      {label: '深圳市', value: 3},
    ],
  },
]

test('each wheel offers what the one before leads to; only "确定" picks', () => {
  const onPick = jest.fn()
  render(
    <Picker title="地区" options={places} value={[43, 2]} onPick={onPick}>
      <Text>选择</Text>
    </Picker>,
    {wrapper: App},
  )
  press('选择')
  expect(middle()).toEqual(['湖南省', '长沙市'])
  press('广东省', '深圳市', '取消')
  expect(onPick).not.toHaveBeenCalled()

  press('选择')
  expect(middle()).toEqual(['湖南省', '长沙市'])
  press('北京市')
  expect(middle()).toEqual(['北京市'])
  press('广东省', '深圳市', '确定')
  expect(onPick.mock.calls[0].map((option: {label: string}) => option.label)).toEqual([
    '广东省',
    '深圳市',
  ])
})

test('"确定" takes the rows in the middle of wheels that still turn', () => {
  const onPick = jest.fn()
  const pick = (from: number[], ...turned: [text: string, row: number][]) => {
    const {unmount} = render(
      <Picker
        title="地区"
        options={places}
        value={from}
        onPick={(...all) => onPick(all.map(each => each.label))}
      >
        <Text>选择</Text>
      </Picker>,
      {wrapper: App},
    )
    press('选择')
    for (const [text, row] of turned) {
      fireEvent.scroll(screen.getByText(text), {nativeEvent: {contentOffset: {y: row * 40 + 7}}})
    }
    press('确定')
    unmount()
    return onPick.mock.lastCall[0]
  }
  expect(pick([43, 1], ['衡阳市', 1])).toEqual(['湖南省', '长沙市'])
  expect(pick([43, 2], ['湖南省', 2])).toEqual(['广东省', '广州市'])
  expect(pick([43, 1], ['湖南省', 2], ['衡阳市', 1])).toEqual(['广东省', '广州市'])
  expect(onPick).toHaveBeenCalledTimes(3)
})

test.each([
  {from: [2028, 0, 31], turn: ['2月'], picked: '2028-02-29'},
  {from: [2028, 1, 29], turn: ['2027年'], picked: '2027-02-28'},
  {from: [2026, 7, 20], turn: ['2025年'], picked: '2025-08-20'},
  {from: [2026, 1, 3], turn: ['2025年'], picked: '2025-03-10'}, // the first day on offer
])('turning $turn from $from picks $picked', ({from, turn, picked}) => {
  const onPick = jest.fn()
  const [year, month, day] = from as [number, number, number]
  render(
    <DatePicker
      title="日期"
      value={new Date(year, month, day)}
      min={new Date(2025, 2, 10)}
      onPick={onPick}
    >
      <Text>选择</Text>
    </DatePicker>,
    {wrapper: App},
  )
  press('选择', ...turn, '确定')
  expect(dayText(onPick.mock.calls[0][0])).toBe(picked)
})

test('a day stays though Android can’t scroll to its row before that is laid out', () => {
  const onPick = jest.fn()
  render(
    <DatePicker
      title="日期"
      value={new Date(2025, 2, 31)}
      min={new Date(2025, 2, 10)}
      onPick={onPick}
    >
      <Text>选择</Text>
    </DatePicker>,
    {wrapper: App},
  )
  press('选择', '5月')
  const row = screen.getByText('31日')
  fireEvent.scroll(row, {nativeEvent: {contentOffset: {y: 21 * 40}}})
  fireEvent(row, 'contentSizeChange')
  press('确定')
  expect(dayText(onPick.mock.calls[0][0])).toBe('2025-05-31')
})

test.each([
  [TimePicker, '08:05', ['09', '06'], '09:06'],
  [MonthPicker, '2026-11', ['2027年', '2月'], '2027-02'],
])('%p turns %s by %s to %s', (Each, value, turns, picked) => {
  const onPick = jest.fn()
  render(
    <Each title="时间" value={value} onPick={onPick}>
      <Text>选择</Text>
    </Each>,
    {wrapper: App},
  )
  press('选择', '取消')
  expect(onPick).not.toHaveBeenCalled()
  press('选择')
  turns.forEach((text, wheel) => fireEvent.press(screen.getAllByText(text).at(wheel ? -1 : 0)!))
  press('确定')
  expect(onPick.mock.calls).toEqual([[picked]])
})
