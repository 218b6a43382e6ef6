import {useState} from 'react'
import {useOpening} from '@/components/useOpening'
import {useTelling} from '@/components/useTelling'
import {addr} from '@/models/addr'
import {run} from '@/models/run'
import {stateOf} from '@/models/store'
import {useFix} from './useFix'

/** The app's last fix as requests send it. */
function lastPosition() {
  const {originLongitude, originLatitude, originAddress} = stateOf('addr')
  return {longitude: originLongitude, latitude: originLatitude, address: originAddress}
}

/**
 * Where somebody signs or visits: at first where the app last found the phone, then where it stands
 * now. `locate` looks again.
 */
export function usePosition(loading?: string) {
  const [position, setPosition] = useState(lastPosition)
  const findFix = useFix()
  const tell = useTelling({loading})
  const locate = () =>
    tell(async () => {
      const fix = await findFix()
      if (!fix) return
      // The former place's address must not stay with the new one where none can be found.
      run(addr).save({originAddress: ''})
      const payload = {latitude: fix.latitude.toFixed(8), longitude: fix.longitude.toFixed(8)}
      try {
        await run(addr).saveLocationOrigin(payload)
      } finally {
        setPosition(lastPosition())
      }
    })
  useOpening(locate)
  return {...position, locate}
}
