import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {topInset} from '@/components/metrics'
import {color} from '@/components/theme'

/** A page without a title bar: only the phone's own Back leads out of it. */
export const DemoPage = ({children}: {children: ReactNode}) => (
  <View style={styles.page}>
    <View style={styles.statusBar} />
    {children}
  </View>
)

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: color.page},
  statusBar: {height: topInset, backgroundColor: color.brand},
})
