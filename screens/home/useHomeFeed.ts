import {useRef, useState} from 'react'
import type {PlaceAsk, PointAsk} from '@/api/common'
import type {HomeFeed} from '@/api/home'
import {useLoading} from '@/components/useLoading'
import {alert, networkError, toast} from '@/core/dialogs'
import {emit} from '@/core/events'
import {Code, Lost} from '@/core/reply'
import {settings} from '@/core/settings'
import {servicePlace} from '@/models/servicePlace'
import {dispatch, stateOf} from '@/models/store'

/** The `feastBatchStatus` of a place that nobody serves. */
const notServed = 10

type Lists = Pick<
  HomeFeed,
  'comboList' | 'cookbooks' | 'cookMenus' | 'nearCooks' | 'nearPublishInfos'
>

const nothing: Lists = {
  comboList: [],
  cookbooks: [],
  cookMenus: [],
  nearCooks: [],
  nearPublishInfos: [],
}

/** What the home tab shows for the service place. Only the newest load counts. */
export function useHomeFeed() {
  const [lists, setLists] = useState(nothing)
  const [serviceTel, setServiceTel] = useState('')
  const [isLoading, setLoading] = useState(false)
  const [isRefreshing, setRefreshing] = useState(false)
  const [wasLost, setLost] = useState(false)
  const [showsDefault, setShowsDefault] = useState(false)
  const newest = useRef(0)
  useLoading(isLoading)

  /** The default place may be unserved, too: then its lists show as they come. */
  async function load({isFallback = false} = {}) {
    const turn = (newest.current += 1)
    const isNewest = () => turn === newest.current
    const {latitude, longitude} = stateOf('addr')
    const place = {...servicePlace(), latitude, longitude}
    setLoading(true)
    try {
      const {code, data} = await dispatch({type: 'home/gethomeInfo', payload: place})
      if (!isNewest()) return
      if (code === Code.ok) {
        if (data.feastBatchStatus === notServed && !isFallback) showDefaultPlace()
        else show(data, place, isNewest)
      }
      emit('LocationChange2')
    } catch (error) {
      if (!(error instanceof Lost)) throw error
      if (!isNewest()) return
      toast.fail(networkError)
      setLost(true)
    } finally {
      if (isNewest()) {
        setLoading(false)
        setRefreshing(false)
      }
    }
  }

  function show(feed: HomeFeed, place: PlaceAsk & PointAsk, isNewest: () => boolean) {
    setLists(feed)
    const {keywords, category, groupbuyCategory, banners, nearPublishInfos} = feed
    const shared = {keywords, category, groupbuyCategory, banners, nearPublishInfos}
    const payload = {...shared, groupBanners: feed.groupbuyBanners, nobanquet: false}
    dispatch({type: 'home/save', payload})
    void dispatch({
      type: 'banquet/getstoreList',
      payload: place,
      callback({code, data}) {
        if (!isNewest()) return
        const store = code === Code.ok ? data?.[0] : undefined
        dispatch({
          type: 'banquet/save',
          payload: {hasGoldenMerchant: Boolean(store), goldenMerchant: store ?? {}},
        })
      },
    })
    void dispatch({
      type: 'banquet/getIntroduce',
      payload: place,
      callback({code, data}) {
        if (isNewest() && code === Code.ok) setServiceTel(data.serviceTel)
      },
    })
  }

  /** For those who may not or can't be located, and those whom nobody serves. */
  function showDefaultPlace() {
    setShowsDefault(true)
    void dispatch({type: 'addr/saveLocationWithNoReverGep', payload: settings.defaultPlace})
    const place = settings.defaultProvinceCity
    void alert('提示', `您所在的区域暂未开通服务，正在展示的是${place}数据。`)
    void load({isFallback: true})
  }

  function refresh() {
    setRefreshing(true)
    void load()
    const turn = newest.current
    void dispatch({
      type: 'comboList/getComboList',
      payload: {...servicePlace(), page: 1, pageSize: 1},
      callback({code, data}) {
        if (turn !== newest.current) return
        setRefreshing(false)
        if (code === Code.ok) setLists(now => ({...now, comboList: data.list}))
      },
    })
  }

  return {
    lists,
    serviceTel,
    isRefreshing,
    setRefreshing,
    /** Set while there is no feed to show because its request was lost. */
    retry: wasLost && lists === nothing ? () => void load() : undefined,
    showsDefault,
    setShowsDefault,
    load,
    refresh,
    showDefaultPlace,
  }
}
