import 'react-native-gesture-handler'
import './fixedTextSize'
import {preventAutoHideAsync} from 'expo-splash-screen'
import {Appearance, AppRegistry, LogBox} from 'react-native'
import {Container} from './Container'

LogBox.ignoreAllLogs()

// In its dark mode an Android phone would write white on our white.
Appearance.setColorScheme('light')

// The launch picture stays until the home tab or the consent page takes it away.
void preventAutoHideAsync()

// The phone's native side starts the app by its own name, Expo's by "main".
for (const name of ['VezIzaZazRn', 'main']) AppRegistry.registerComponent(name, () => Container)
