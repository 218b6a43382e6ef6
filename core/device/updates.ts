import * as Updates from 'expo-updates'
import {AppState} from 'react-native'

/**
 * Fetches a newer bundle if there is one. An ordinary one starts when the app is opened again, a
 * mandatory one at once; the user is asked nothing, and a failure leaves the running bundle in use.
 */
export async function updateBundle() {
  if (!Updates.isEnabled) return
  const {isAvailable, manifest} = await Updates.checkForUpdateAsync()
  if (!isAvailable) return
  await Updates.fetchUpdateAsync()
  const isMandatory = (manifest as {extra?: {mandatory?: boolean}} | undefined)?.extra?.mandatory
  if (isMandatory) await Updates.reloadAsync()
  else reloadOnResume()
}

function reloadOnResume() {
  let wasAway = false
  const subscription = AppState.addEventListener('change', state => {
    // An iPhone's own dialogs only make the app inactive: whoever answers them is still using it.
    if (state === 'background') wasAway = true
    if (state !== 'active' || !wasAway) return
    subscription.remove()
    void Updates.reloadAsync()
  })
}
