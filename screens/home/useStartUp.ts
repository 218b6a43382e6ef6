import {hide as hideSplash} from 'expo-splash-screen'
import {useEffect, useEffectEvent, useState} from 'react'
import {Initializer} from '@/core/device/map'
import {wechat} from '@/core/device/wechat'
import {emit, listen} from '@/core/events'
import {isAndroid} from '@/core/platform'
import {StorageUtil} from '@/core/StorageUtil'
import {restoreSession} from '@/models/restoreLogin'
import {checkUpgrade} from './checkUpgrade'

interface Steps {
  askConsent: () => void
  locate: () => void
  /** The user has picked another service place. */
  reload: () => void
}

function setUpMap() {
  Initializer.agreePrivacy()
  Initializer.init('').catch(error => console.debug('map not set up:', error))
}

/**
 * What the app does once when it starts. Until the user has agreed to the privacy terms it only
 * asks for that: no request, no permission, no outside service.
 */
export function useStartUp(steps: Steps) {
  const [hasStarted, setStarted] = useState(false)
  const [hasWechat, setHasWechat] = useState(false)

  const askConsent = useEffectEvent(() => steps.askConsent())
  const reload = useEffectEvent(() => steps.reload())
  /** Each step only begins here; none waits for another. */
  const start = useEffectEvent(() => {
    setStarted(true)
    void restoreSession()
    steps.locate()
    void checkUpgrade()
  })

  useEffect(() => {
    const ends: (() => void)[] = []
    async function checkConsent() {
      if ((await StorageUtil.getString('agreeUserLicenseV6100')) !== 'agree') return askConsent()
      if (isAndroid) setUpMap()
      start()
      const timer = setTimeout(() => {
        hideSplash()
        wechat.isInstalled().then(setHasWechat, () => {})
      }, 2000)
      ends.push(
        () => clearTimeout(timer),
        listen('LocationChange', () => reload()),
      )
      emit('agree_private_license')
    }
    ends.push(listen('AgreePrivateLicense', () => void checkConsent()))
    void checkConsent()
    return () => ends.forEach(end => end())
  }, [])

  return {hasStarted, hasWechat}
}
