import {render, screen} from '@testing-library/react-native'
import {Text} from 'react-native'
import {SafeRow} from './SafeRow'

interface Order {
  host: {name: string}
}

test('a row that can’t be drawn is left out until it gets another record', () => {
  jest.spyOn(console, 'error').mockImplementation()
  const rows = (...orders: (Order | null)[]) =>
    orders.map((order, index) => (
      <SafeRow key={index} record={order as Order} draw={({host}) => <Text>{host.name}</Text>} />
    ))
  const names = () => screen.queryAllByText(/./).map(({props}) => props.children)

  render(<>{rows(null, {host: {name: '张'}}, {} as Order)}</>)
  expect(names()).toEqual(['张'])
  screen.rerender(<>{rows({host: {name: '李'}}, null, {host: {name: '王'}})}</>)
  expect(names()).toEqual(['李', '王'])
})
