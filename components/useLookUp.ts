import {useNavigation} from '@react-navigation/native'
import {useEffect, useRef} from 'react'
import {toast} from '@/core/dialogs'
import {type Telling, useTelling} from './useTelling'

/**
 * What a button starts to find something out. It holds nobody: who asks for something else meanwhile
 * gets only that, and who is on another screen by then gets nothing.
 */
export function useLookUp<Args extends unknown[], Found>(
  find: (...args: Args) => Promise<Found>,
  take: (found: Found, ...args: Args) => unknown,
  telling?: Telling,
): (...args: Args) => void {
  const {isFocused} = useNavigation()
  const newest = useRef(0)
  const tell = useTelling(telling)
  useEffect(() => () => void (newest.current = -1), [])

  return (...args) => {
    const turn = (newest.current += 1)
    toast.startAnew()
    void tell(async () => {
      const found = await find(...args)
      if (turn === newest.current && isFocused()) take(found, ...args)
    })
  }
}
