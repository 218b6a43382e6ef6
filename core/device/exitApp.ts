import {BackHandler} from 'react-native'
import {isAndroid} from '../platform'
import {native} from './phone'

const ExitApp = native<{exit(): void}>('ExitApp')

/** Ends the app. Only Android lets an app end itself; an iPhone needs our native part for it. */
export const exitApp = () => (isAndroid ? BackHandler.exitApp() : ExitApp.exit())
