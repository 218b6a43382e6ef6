import {useAction} from '@/components/useAction'
import {isSignedIn} from '@/models/restoreLogin'

/** Does what only a signed-in user may do; others are led to the login instead. */
export function useWhenSignedIn(logIn: () => unknown) {
  const start = useAction(async (act: () => unknown) => {
    const next = (await isSignedIn()) ? act : logIn
    // Other apps may take part in it, and nobody knows for how long.
    void next()
  })
  return (act: () => unknown) => void start(act)
}
