import {NavigationContainer} from '@react-navigation/native'
import {fireEvent, render, screen} from '@testing-library/react-native'
import {useState} from 'react'
import {QuantityDialog} from './QuantityDialog'
import {Stepper} from './Stepper'

jest.mock('./Icon', () => ({Icon: () => null}))

jest.mock('@/core/dialogs', () => ({toast: {fail: jest.fn()}}))

const heard = jest.fn()
beforeEach(() => heard.mockClear())

function Counter({start, ...rest}: {start: number; isWhole?: boolean; step?: number}) {
  const [count, setCount] = useState<number | undefined>(start)
  const change = (next: number | undefined) => {
    heard(next)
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
  expect(heard.mock.calls.flat()).toEqual([undefined, undefined, undefined, 0.5, 9999])
  fireEvent(field(), 'blur')
  expect(field().props.value).toBe('9999')
})

test('whole quantities take no fractions', () => {
  render(<Counter start={3} isWhole />)
  type('2.5')
  expect(field().props.value).toBe('2')
})

test('a quantity dialog answers what stands in its field, after it has closed', () => {
  const steps: unknown[] = []
  const dialog = (visible: boolean, start: number) => (
    <QuantityDialog
      visible={visible}
      start={start}
      min={1}
      onClose={() => steps.push('closed')}
      onDone={count => steps.push(count)}
    />
  )
  const {rerender} = render(dialog(false, 1), {wrapper: NavigationContainer})
  rerender(dialog(true, 0))
  rerender(dialog(true, 7))
  expect(field().props.value).toBe('0')
  press('确定')
  type('2.5')
  type('')
  press('确定')
  expect(steps).toEqual([])
  type('2.5')
  press('确定')
  expect(steps).toEqual(['closed', 2.5])
})
