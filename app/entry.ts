import 'react-native-gesture-handler'
import './fixedTextSize'
import {AppRegistry, LogBox} from 'react-native'
import {Container} from './Container'

LogBox.ignoreAllLogs()

// The phone's native side starts the app by its own name, Expo's by "main".
for (const name of ['VezIzaZazRn', 'main']) AppRegistry.registerComponent(name, () => Container)
