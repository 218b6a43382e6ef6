import {useRef} from 'react'
import {readAfterAside} from '@/core/hold'

/**
 * Reads again what shows already, and once more if it has been changed on the screen meanwhile: an
 * older answer would take that back.
 */
export function useReading() {
  const changes = useRef(0)

  async function readAgain<Data>(request: () => Promise<Data>): Promise<Data> {
    const before = changes.current
    const found = await readAfterAside(request)
    return changes.current === before ? found : readAgain(request)
  }
  return {readAgain, noteChange: () => void (changes.current += 1)}
}
