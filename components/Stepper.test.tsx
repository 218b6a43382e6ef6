import {NavigationContainer} from '@react-navigation/native'
import {fireEvent, render, screen} from '@testing-library/react-native'
import {useState} from 'react'
import {toast} from '@/core/dialogs'
import {QuantityDialog} from './QuantityDialog'
import {Stepper} from './Stepper'

jest.mock('./Icon', () => ({Icon: () => null}))

jest.mock('@/core/dialogs', () => ({toast: {fail: jest.fn()}}))

const heard = jest.fn()
beforeEach(() => heard.mockClear())

function Counter({start, ...rest}: {start: number; isWhole?: boolean; step?: number}) {
  const [count, setCount] = useState<number | undefined>(start)
  const change = (...[next, ...most]: [next?: number, most?: number]) => {
    heard(next, ...most)
    setCount(next)
  }
  return <Stepper value={count} min={0.1} max={9999} onChange={change} {...rest} />
}

const field = () => screen.getByLabelText('数量')
const type = (text: string) => fireEvent.changeText(field(), text)
const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}))

test.each([
  {start: 0.1, sign: '增加', shows: '1.1'},
  {start: 1.3, sign: '减少', shows: '0.3'}, // not 0.30000000000000004
  {start: 1, sign: '减少', shows: '1'}, // 0 is no quantity, and 0.1 no whole step away
  {start: 9998.5, sign: '增加', shows: '9999'},
  {start: 20000, sign: '减少', shows: '9999'},
  {start: 0.2, sign: '增加', step: 0.1, shows: '0.3'},
  {start: 0.2, sign: '减少', step: 0.1, shows: '0.1'},
])('$sign from $start gives $shows', ({start, sign, step, shows}) => {
  render(<Counter start={start} step={step} />)
  expect(field().props.value).toBe(String(start))
  press(sign)
  expect(field().props.value).toBe(shows)
})

test('typing leaves the text alone and reports quantities of the range or none', () => {
  render(<Counter start={3} />)
  for (const text of ['', '0', '0.', '0.5']) {
    type(text)
    expect(field().props.value).toBe(text)
  }
  type('12000')
  expect(heard.mock.calls.flat()).toEqual([undefined, undefined, undefined, 0.5, undefined, 9999])
  expect(toast.fail).toHaveBeenCalledWith('不能超过9999')
  fireEvent(field(), 'blur')
  expect(field().props.value).toBe('12000')
})

test.each([
  ['2.126', '2.12', 2.12],
  ['1,200', '1,200', undefined],
  ['1.2.3', '1.2.3', undefined],
  ['1e2', '1e2', undefined],
  ['１２', '１２', undefined],
])('typing %s leaves %s, which counts as %s', (text, shown, count) => {
  render(<Counter start={3} />)
  type(text)
  expect(field().props.value).toBe(shown)
  expect(heard.mock.calls).toEqual([[count]])
})

test('whole quantities take no fractions', () => {
  render(<Counter start={3} isWhole />)
  type('2.5')
  expect(field().props.value).toBe('2')
})

test('a quantity dialog answers what stands in its field, then closes', () => {
  const steps: unknown[] = []
  const dialog = (visible: boolean, start: number) => (
    <QuantityDialog
      visible={visible}
      start={start}
      min={1}
      max={999}
      onClose={() => steps.push('closed')}
      onDone={count => steps.push(count)}
    />
  )
  const {rerender} = render(dialog(false, 1), {wrapper: NavigationContainer})
  rerender(dialog(true, 0))
  rerender(dialog(true, 7))
  expect(field().props.value).toBe('0')
  press('确定')
  for (const refused of ['', '1498']) {
    type('2.5')
    type(refused)
    press('确定')
    expect(toast.fail).toHaveBeenLastCalledWith('请输入1到999之间的数量')
  }
  expect(steps).toEqual([])
  type('2.5')
  press('确定')
  expect(steps).toEqual([2.5, 'closed'])
})
