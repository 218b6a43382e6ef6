import {useRef, useState} from 'react'
import type {PlaceAsk, PointAsk} from '@/api/common'
import type {HomeFeed} from '@/api/home'
import {useLoading} from '@/components/useLoading'
import {alert, networkError, toast} from '@/core/dialogs'
import {emit} from '@/core/events'
import {Code, replyTo} from '@/core/reply'
import {settings} from '@/core/settings'
import {addr} from '@/models/addr'
import {banquet} from '@/models/banquet'
import {comboList} from '@/models/comboList'
import {home} from '@/models/home'
import {run} from '@/models/run'
import {servicePlace} from '@/models/servicePlace'
import {stateOf} from '@/models/store'

/** A feed of a place that nobody serves. */
const isUnserved = (feed: HomeFeed) => feed.feastBatchStatus === 10

type Lists = Pick<
  HomeFeed,
  'comboList' | 'cookbooks' | 'cookMenus' | 'nearCooks' | 'nearPublishInfos'
>

/** What the home tab shows for the service place. Only the newest load counts. */
export function useHomeFeed() {
  const [lists, setLists] = useState<Lists>()
  const [serviceTel, setServiceTel] = useState('')
  const [isLoading, setLoading] = useState(false)
  const [isRefreshing, setRefreshing] = useState(false)
  const [hasFailed, setFailed] = useState(false)
  const [showsDefault, setShowsDefault] = useState(false)
  const newest = useRef(0)
  const asked = useRef('')
  useLoading(isLoading)

  /** The default place may be unserved, too: then its lists show as they come. */
  async function load({isFallback = false} = {}) {
    const turn = (newest.current += 1)
    const isNewest = () => turn === newest.current
    const {latitude, longitude} = stateOf('addr')
    const place = {...servicePlace(), latitude, longitude}
    const isElsewhere = asked.current !== JSON.stringify(place)
    asked.current = JSON.stringify(place)
    if (isElsewhere) leaveFormerPlace()
    setLoading(true)
    const feed = replyTo(run(home).gethomeInfo(place))
    const isServed = feed
      .then(({code, data}) => code === Code.ok && (isFallback || !isUnserved(data)))
      .catch(() => !isElsewhere)
    askBeside(place, async () => (await isServed) && isNewest())
    try {
      const {code, data} = await feed
      if (!isNewest()) return
      if (code !== Code.ok) setFailed(true)
      else if (isUnserved(data) && !isFallback) showDefaultPlace()
      else show(data)
      if (!isElsewhere) emit('LocationChange2')
    } catch {
      // Lost, or nothing that can be read as a feed.
      if (!isNewest()) return
      toast.fail(networkError)
      setFailed(true)
    } finally {
      if (isNewest()) {
        setLoading(false)
        setRefreshing(false)
      }
    }
  }

  /** Its goods would land in a cart that nobody sees, and its store takes no orders from here. */
  function leaveFormerPlace() {
    setLists(undefined)
    setFailed(false)
    setServiceTel('')
    run(banquet).save(noStore)
    emit('LocationChange2')
  }

  function show(feed: HomeFeed) {
    setLists(feed)
    const {keywords, category, banners, groupbuyCategory, nearPublishInfos} = feed
    const shared = {keywords, category, banners, groupbuyCategory, nearPublishInfos}
    run(home).save({...shared, groupBanners: feed.groupbuyBanners, nobanquet: false})
  }

  /** The store and the service number need only the place, but count only where somebody serves. */
  function askBeside(place: PlaceAsk & PointAsk, counts: () => Promise<boolean>) {
    async function findStore(wait = 5_000) {
      const reply = await replyTo(run(banquet).getstoreList(place)).catch(() => undefined)
      if (!(await counts())) return
      // Orders would go out without their store.
      if (!reply) return void setTimeout(() => void findStore(Math.min(2 * wait, 30_000)), wait)
      const store = reply.code === Code.ok ? reply.data?.[0] : undefined
      run(banquet).save(store ? {hasGoldenMerchant: true, goldenMerchant: store} : noStore)
    }
    void findStore()
    void run(banquet).getIntroduce(place, async ({code, data}) => {
      if ((await counts()) && code === Code.ok) setServiceTel(data?.serviceTel ?? '')
    })
  }

  /** For those who may not or can't be located, and those whom nobody serves. */
  function showDefaultPlace() {
    setShowsDefault(true)
    void run(addr).saveLocationWithNoReverGep(settings.defaultPlace)
    const place = settings.defaultProvinceCity
    void alert('提示', `您所在的区域暂未开通服务，正在展示的是${place}数据。`)
    void load({isFallback: true})
  }

  function refresh() {
    setRefreshing(true)
    void load()
    const turn = newest.current
    void run(comboList).getComboList({...servicePlace(), page: 1, pageSize: 1}, ({code, data}) => {
      if (turn !== newest.current) return
      setRefreshing(false)
      if (code === Code.ok && data) setLists(now => now && {...now, comboList: data.list})
    })
  }

  return {
    /** Undefined until the feed of the place has come. */
    lists,
    serviceTel,
    isRefreshing,
    setRefreshing,
    /** Set while there is no feed to show because it could not be loaded. */
    retry: hasFailed && !lists ? () => void load() : undefined,
    showsDefault,
    setShowsDefault,
    load,
    refresh,
    showDefaultPlace,
  }
}

const noStore = {hasGoldenMerchant: false, goldenMerchant: {}}
