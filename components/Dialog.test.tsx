import {NavigationContainer} from '@react-navigation/native'
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {Keyboard, KeyboardAvoidingView, TextInput} from 'react-native'
import {Dialog} from './Dialog'

test('a window that opens while one writes stands above the keyboard', async () => {
  const keyboard = {screenX: 0, screenY: 500, width: 375, height: 312}
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true)
  jest.spyOn(Keyboard, 'metrics').mockReturnValue(keyboard)
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({} as never)
  render(<Dialog visible title="备注" />, {wrapper: NavigationContainer})
  const frame = screen
    .UNSAFE_getByType(KeyboardAvoidingView)
    .find(({type}) => typeof type === 'string')
  const layout = {x: 0, y: 0, width: 375, height: 812}
  fireEvent(frame, 'layout', {nativeEvent: {layout}, persist() {}})
  await waitFor(() => expect(frame).toHaveStyle({paddingBottom: keyboard.height}))
})
