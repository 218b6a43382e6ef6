import type {ReactNode} from 'react'
import {ScrollView, type ScrollViewProps, StyleSheet} from 'react-native'
import {bottomInset} from './metrics'
import {RefreshControl} from './RefreshControl'
import {gap} from './theme'

export interface PageProps extends Omit<ScrollViewProps, 'refreshControl'> {
  /** Loads it anew when it is pulled down. */
  onRefresh?: () => unknown
  /** What stands fixed under it and keeps clear of the phone's lower bar by itself. */
  bar?: ReactNode
}

/** The scroll view of a whole page. One with fields to fill in is a `KeyboardScroll`. */
export function Page({onRefresh, bar, contentContainerStyle, ...props}: PageProps) {
  return (
    <>
      <ScrollView
        contentContainerStyle={[bar ? styles.overBar : styles.content, contentContainerStyle]}
        keyboardShouldPersistTaps="handled"
        refreshControl={
          // It springs back at once: the loading toast says how long it takes.
          onRefresh && <RefreshControl refreshing={false} onRefresh={() => void onRefresh()} />
        }
        {...props}
      />
      {bar}
    </>
  )
}

const styles = StyleSheet.create({
  content: {paddingBottom: gap.m + bottomInset},
  overBar: {paddingBottom: gap.m},
})
