import {fireEvent, render, screen} from '@testing-library/react-native'
import {useState} from 'react'
import {QuantityDialog} from './QuantityDialog'
import {Stepper} from './Stepper'

jest.mock('@react-navigation/native', () => ({useIsFocused: () => true}))
jest.mock('./Icon', () => ({Icon: () => null}))

const heard = jest.fn()
beforeEach(() => heard.mockClear())

function Counter({start, min = 0.01, max = 9999}: {start: number; min?: number; max?: number}) {
  const [count, setCount] = useState(start)
  const change = (next: number) => {
    heard(next)
    setCount(next)
  }
  return <Stepper value={count} min={min} max={max} onChange={change} />
}

const field = () => screen.getByLabelText('数量')
const type = (text: string) => fireEvent.changeText(field(), text)
const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}))

test.each([
  {start: 0.1, sign: '增加', shows: '1.1'},
  {start: 1.1, sign: '减少', shows: '0.1'}, // not 0.10000000000000009
  {start: 0.5, sign: '减少', shows: '0.01'},
  {start: 9998.5, sign: '增加', shows: '9999'},
  {start: 20000, sign: '减少', shows: '9999'},
])('$sign from $start gives $shows', ({start, sign, shows}) => {
  render(<Counter start={start} />)
  expect(field().props.value).toBe(String(start))
  press(sign)
  expect(field().props.value).toBe(shows)
})

test('typing leaves the text alone and reports only quantities within the range', () => {
  render(<Counter start={3} />)
  for (const text of ['', '0', '0.', '0.5']) {
    type(text)
    expect(field().props.value).toBe(text)
  }
  type('12000')
  expect(heard.mock.calls.flat()).toEqual([0.01, 0.5, 9999])
  fireEvent(field(), 'blur')
  expect(field().props.value).toBe('9999')

  type('')
  fireEvent(field(), 'blur')
  expect(field().props.value).toBe('9999')
})

test('whole ranges take no fractions', () => {
  render(<Counter start={3} min={1} max={500} />)
  type('2.5')
  expect(field().props.value).toBe('2')
})

test('a quantity dialog takes its start when it opens and answers after it has closed', () => {
  const steps: unknown[] = []
  const dialog = (visible: boolean, start: number) => (
    <QuantityDialog
      visible={visible}
      start={start}
      min={0.1}
      onClose={() => steps.push('closed')}
      onDone={count => steps.push(count)}
    />
  )
  const {rerender} = render(dialog(false, 1))
  rerender(dialog(true, 0))
  rerender(dialog(true, 7))
  expect(field().props.value).toBe('0')
  type('2.5')
  type('')
  press('确定')
  expect(steps).toEqual(['closed', 2.5])
})
