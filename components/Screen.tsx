import {useNavigation} from '@react-navigation/native'
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {NavBar, type NavBarProps} from './NavBar'
import {color} from './theme'

/** A full screen under its title bar; the arrow goes back unless the screen says otherwise. */
export function Screen({children, ...bar}: NavBarProps & {children?: ReactNode}) {
  const navigation = useNavigation()
  return (
    <View style={styles.screen}>
      <NavBar leftIcon="md-arrow-back" leftPress={() => navigation.goBack()} {...bar} />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: color.page},
})
