import {useNavigation} from '@react-navigation/native'
import {useLookUp} from '@/components/useLookUp'
import {isSignedIn} from '@/models/restoreLogin'

/** Does what only a signed-in user may do; others are led to the login instead. */
export function useWhenSignedIn(logIn: () => unknown) {
  const {isFocused} = useNavigation()
  return useLookUp(
    (_act: () => unknown) => isSignedIn(),
    (isIt, act) => {
      if (isFocused()) void (isIt ? act : logIn)()
    },
  )
}
