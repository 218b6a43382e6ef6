import type {OrderNotices} from '@/api/home'
import {Code} from '@/core/reply'
import {home} from '@/models/home'
import {run} from '@/models/run'

const pause = 6000

interface NoticeOptions {
  /**
   * Whether the home tab is in front. New orders are fetched only then; those fetched before are
   * still told.
   */
  isInFront: () => boolean
  tell: (notice: string) => void
}

/**
 * Tells of others' orders, one after another, until the returned function is called. The first
 * fetch that the server doesn't answer ends it, too.
 */
export function tellOfOrders({isInFront, tell}: NoticeOptions): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined
  let batch: OrderNotices = {noticeOrderList: [], seconds: 0}
  const wait = () => void (timer = setTimeout(next, pause))

  function next() {
    if (!(batch.seconds > 0)) return fetchBatch()
    batch.seconds -= 1
    const order = batch.noticeOrderList?.pop()
    if (order) tell(`用户${order.realName}已下单`)
    wait()
  }

  function fetchBatch() {
    if (!isInFront()) return wait()
    void run(home).getNoticeOrder(undefined, ({code, data}) => {
      if (code !== Code.ok || !data) return
      batch = data
      wait()
    })
  }

  fetchBatch()
  return () => clearTimeout(timer)
}
