import {useIsFocused} from '@react-navigation/native'
import {Fragment, type ReactNode, useId, useLayoutEffect} from 'react'
import {create} from 'zustand'

const useLifted = create<Record<string, ReactNode>>(() => ({}))

/**
 * Draws its children over every screen, wherever it stands itself, while its own screen is in
 * front. Not for fields to write in: on a phone they would lose letters on the way.
 */
export function Over({children}: {children: ReactNode}) {
  const id = useId()
  const isFocused = useIsFocused()
  useLayoutEffect(() => useLifted.setState({[id]: isFocused && children}))
  useLayoutEffect(() => () => useLifted.setState(({[id]: _, ...others}) => others, true), [id])
  return null
}

/** Where they are drawn. */
export const Lifted = () =>
  Object.entries(useLifted()).map(([id, children]) => <Fragment key={id}>{children}</Fragment>)
