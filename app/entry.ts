import 'react-native-gesture-handler'
import './fixedTextSize'
import {preventAutoHideAsync} from 'expo-splash-screen'
import {AppRegistry, LogBox} from 'react-native'
import {Container} from './Container'

LogBox.ignoreAllLogs()

// The launch picture stays until the home tab or the consent page takes it away.
void preventAutoHideAsync()

// The phone's native side starts the app by its own name, Expo's by "main".
for (const name of ['VezIzaZazRn', 'main']) AppRegistry.registerComponent(name, () => Container)
