import {Keyboard} from 'react-native'
import {create} from 'zustand'
import {useQuestions} from './dialogs'

const useHolders = create(() => ({count: 0}))
const change = (step: number) => useHolders.setState(({count}) => ({count: count + step}))

/**
 * Until the returned function is called, the app takes no taps, no typing and no Back, but answers to
 * questions.
 */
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

const aside = new Set<Promise<string>>()
let begun = 0

/** Notes what is sent while the user goes on, and hands its outcome on. */
export async function runAside<Outcome extends string>(work: Promise<Outcome>): Promise<Outcome> {
  begun += 1
  aside.add(work)
  try {
    return await work
  } finally {
    aside.delete(work)
  }
}

/** Waits until all that runs aside has been answered; false if some of it has failed. */
export const waitForAside = async () =>
  (await Promise.all(aside)).every(outcome => outcome === 'done')

/**
 * Reads what may be changed aside: after all that has been sent, and once more if the user has gone
 * on meanwhile. Else what he sees would jump back.
 */
export async function readAfterAside<Data>(read: () => Promise<Data>): Promise<Data> {
  // While one is waited for, the user may have changed the next.
  while (aside.size > 0) await waitForAside()
  const before = begun
  const data = await read()
  return begun === before ? data : readAfterAside(read)
}
