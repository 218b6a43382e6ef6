import {hide as hideSplash} from 'expo-splash-screen'
import {useState} from 'react'
import {brand, isTablet} from '@/core/device/deviceInfo'
import {Dialog4RnModule} from '@/core/device/Dialog4RnModule'
import {locate} from '@/core/device/map'
import {request} from '@/core/device/permissions'
import {confirm} from '@/core/dialogs'
import {checkPermission, requestPermission, requestPermissionSilent} from '@/core/permissions'
import {isAndroid} from '@/core/platform'
import {StorageUtil} from '@/core/StorageUtil'
import {addr} from '@/models/addr'
import {run} from '@/models/run'
import {stateOf} from '@/models/store'
import type {useHomeFeed} from './useHomeFeed'

const question = ['请求权限', '为了更好的为您服务，App需请求位置权限'] as const

/** An Android phone that has been refused once isn't asked again when it starts. */
function remember(isRefused: boolean) {
  return StorageUtil.saveString('isRejectLocationReq', String(isRefused)).catch(() => {})
}

/** Says for a second why the app asks; the system's question itself doesn't. */
function explain() {
  if (!isAndroid) return
  Dialog4RnModule.showPopNotification({
    title: '位置权限使用说明',
    message: '根据您的位置信息为您推荐您附近的服务站点',
  })
  setTimeout(() => Dialog4RnModule.dissmissPopNotification(), 1000)
}

/** After so many milliseconds without a fix the feed of the place held shows. */
const patience = 5000

/** From the phone's position, if the user allows it, to the place that the feed is loaded for. */
export function useLocationRoad(feed: ReturnType<typeof useHomeFeed>, isInFront: () => boolean) {
  const [hasPermission, setPermission] = useState(false)

  async function goToFix() {
    const {latitude: start} = stateOf('addr')
    const hasMoved = () => stateOf('addr').latitude !== start
    let isLate = false
    const timer = setTimeout(() => {
      isLate = true
      if (!hasMoved()) void feed.load()
    }, patience)
    const {latitude, longitude} = await locate()
    clearTimeout(timer)
    // What the user has picked meanwhile, or already shops for, stays.
    if (hasMoved() || (isLate && !isInFront())) return
    const payload = {latitude: latitude.toFixed(8), longitude: longitude.toFixed(8)}
    // Where the map provider can't name the point, the place held so far serves.
    await run(addr)
      .saveLocation(payload)
      .catch(() => {})
    void feed.load()
  }

  function granted() {
    setPermission(true)
    void remember(false)
    void goToFix()
  }

  async function askOnAndroid() {
    explain()
    const answer = await request('location')
    Dialog4RnModule.dissmissPopNotification()
    if (answer === 'granted') {
      setPermission(true)
      void goToFix()
    } else if (answer === 'denied' || answer === 'blocked') {
      void remember(true)
      setPermission(false)
      feed.showDefaultPlace()
    }
  }

  async function startOnAndroid() {
    const isRefused = (await StorageUtil.getString('isRejectLocationReq')) === 'true'
    await checkPermission('location', granted, async () => {
      if (isRefused) return feed.showDefaultPlace()
      hideSplash()
      // These makers' phones keep the location off for an app until it is turned on by hand.
      if (brand === 'huawei' || brand === 'honor') {
        const isWanted = await confirm({
          title: '定位服务未授权',
          message: '请开启定位服务授权以获取附近宴席服务站',
          verb: '立即开启',
        })
        void remember(!isWanted)
        if (!isWanted) return feed.showDefaultPlace()
      }
      await askOnAndroid()
    })
  }

  /** When the app starts. */
  async function start() {
    feed.setRefreshing(true)
    if (isAndroid) return startOnAndroid()
    const refused = () => {
      void remember(true)
      void feed.load()
    }
    if (!isTablet)
      return requestPermissionSilent('location', granted, ...question, refused, refused)
    await remember(true)
    void feed.load()
  }

  /** When the user has second thoughts. */
  function askAgain() {
    explain()
    feed.setRefreshing(true)
    const allowed = () => {
      feed.setShowsDefault(false)
      granted()
    }
    const refused = () => feed.setRefreshing(false)
    void requestPermission('location', allowed, ...question, refused, refused)
  }

  return {hasPermission, start, askAgain}
}
