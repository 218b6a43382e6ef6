import {fireEvent, render, screen} from '@testing-library/react-native'
import {Tabs} from './Tabs'

test('a tab can be pressed before the phone has laid it out', () => {
  const heard = jest.fn()
  const options = [
    {label: '待付款', value: 10},
    {label: '待收货', value: 30},
  ]
  render(<Tabs options={options} value={10} onPress={heard} />)
  fireEvent.press(screen.getByText('待收货'))
  expect(heard).toHaveBeenCalledWith(30)
})
