import {Keyboard} from 'react-native'
import {create} from 'zustand'
import {useQuestions} from './dialogs'

const useHolders = create(() => ({count: 0}))
const change = (step: number) => useHolders.setState(({count}) => ({count: count + step}))

/** Until the returned function is called, the app takes no taps, no typing and no Back, but answers to questions. */
export function holdApp(): () => void {
  Keyboard.dismiss()
  change(1)
  return () => change(-1)
}

export const isAppHeld = () =>
  useHolders.getState().count > 0 && useQuestions.getState().open.length === 0

export function useIsAppHeld(): boolean {
  const isAsked = useQuestions(({open}) => open.length > 0)
  return useHolders(({count}) => count > 0) && !isAsked
}
