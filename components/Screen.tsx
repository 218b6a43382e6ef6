import {useNavigation} from '@react-navigation/native'
import type {ReactNode} from 'react'
import {KeyboardAvoidingView, StyleSheet} from 'react-native'
import {isAndroid} from '@/core/platform'
import {NavBar, type NavBarProps} from './NavBar'
import {type Again, Retry} from './Retry'
import {color} from './theme'

interface ScreenProps extends NavBarProps {
  /** Stands in the content's place while it is set. */
  retry?: Again
  children?: ReactNode
}

/** A full screen under its title bar; the arrow goes back unless the screen says otherwise. */
export function Screen({retry, children, ...bar}: ScreenProps) {
  const navigation = useNavigation()
  return (
    // Android leaves it to the app to make room for the keyboard; an iPhone's scroll views do it.
    <KeyboardAvoidingView style={styles.screen} behavior="padding" enabled={isAndroid}>
      <NavBar leftIcon="md-arrow-back" leftPress={() => navigation.goBack()} {...bar} />
      {retry ? <Retry again={retry} /> : children}
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: color.page},
})
