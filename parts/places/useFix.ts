import {useEffect, useRef} from 'react'
import {awaitFix, type Point} from '@/core/device/map'
import {toast} from '@/core/dialogs'

/** Milliseconds in which a phone that may be located has found itself. */
const patience = 15_000

/**
 * Asks where the phone stands right now. There is one question at a time; it ends without an answer
 * when none comes in time, which the user is told, and when the screen goes.
 */
export function useFix(): () => Promise<Point | undefined> {
  const end = useRef<() => void>(undefined)
  useEffect(() => () => end.current?.(), [])
  return () =>
    new Promise(resolve => {
      end.current?.()
      const finish = (fix?: Point) => {
        clearTimeout(timer)
        stopWaiting()
        resolve(fix)
      }
      const stopWaiting = awaitFix(finish)
      const timer = setTimeout(() => {
        toast.fail('定位失败，请检查定位权限后重试')
        finish()
      }, patience)
      end.current = finish
    })
}
