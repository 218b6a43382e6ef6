import {useEffect, useState} from 'react'
import {wechat} from '@/core/device/wechat'

/** Whether the phone has WeChat; false until it has answered. */
export function useWechatInstalled() {
  const [isInstalled, setInstalled] = useState(false)
  useEffect(() => {
    wechat.isInstalled().then(setInstalled, () => {})
  }, [])
  return isInstalled
}
