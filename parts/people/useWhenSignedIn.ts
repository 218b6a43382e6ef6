import {useLookUp} from '@/components/useLookUp'
import {isSignedIn} from '@/models/restoreLogin'

/** Does what only a signed-in user may do; others are led to the login instead. */
export const useWhenSignedIn = (logIn: () => unknown) =>
  useLookUp(
    (_act: () => unknown) => isSignedIn(),
    (isIt, act) => (isIt ? act : logIn)(),
  )
