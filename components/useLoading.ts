import {useEffect} from 'react'
import {toast} from '@/core/dialogs'

/** Shows the loading toast while something runs; it never outlives the screen. */
export function useLoading(isRunning: boolean, text?: string) {
  useEffect(() => {
    if (isRunning) return toast.loading(text)
  }, [isRunning, text])
}
