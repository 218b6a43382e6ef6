import type {ReactNode} from 'react'
import type {purchaseLists} from '@/api/purchaseLists'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {useRecord} from '@/components/useRecord'
import {withOpener} from '@/components/withOpener'
import {emit, type EventName, useEvent} from '@/core/events'
import {LineDialogs} from '@/parts/goods/EditedLine'
import {useLineEditor} from '@/parts/goods/useLineEditor'
import type {Gathered, GatheredLine} from './gathered'
import {GoodsCard, SumCard} from './GoodsCard'

type Requests = Pick<
  typeof purchaseLists.cook,
  'modifyFeastCart' | 'modifyFeastCartRemark' | 'delFeastCart'
>

interface PurchaseListProps {
  title: string
  rightView?: ReactNode
  load: () => Promise<Gathered>
  requests: Requests
  /** Tells the list and the catalogue behind it that something of it has changed. */
  event: EventName
  /** As in `useLineEditor`. */
  askRemark?: (text: string, save: (remark: string) => unknown) => void
  isPlatinum?: boolean
  onPicture: (url: string) => void
  /** On to the order. */
  onSettle: () => void
}

/** What somebody has gathered for a banquet at his own prices, before he orders it. */
export function PurchaseList(props: PurchaseListProps) {
  const {title, rightView, load, requests, event, askRemark, isPlatinum, onPicture, onSettle} =
    props
  const list = useRecord(load, {lost: '网络异常，请稍后再试'})
  useEvent(event, () => void list.loadAnew())
  const on = withOpener(list, () => emit(event))
  const editor = useLineEditor<GatheredLine>({
    on,
    change: edit =>
      list.change(({lines, sum}) => ({
        sum,
        lines: lines.flatMap(line => (line ? edit([line]) : [line])),
      })),
    setCount: (cartId, count) => requests.modifyFeastCart({cartId, count}),
    setRemark: (cartId, remark) => requests.modifyFeastCartRemark({cartId, remark}),
    remove: id => requests.delFeastCart({feastCartIdList: id}),
    // The server knows what is earned by a line, too.
    onSum: () => emit(event),
    askRemark,
  })
  return (
    <Screen title={title} rightView={rightView} retry={list.retry}>
      {list.data && (
        <KeyboardScroll onRefresh={list.loadInPlace}>
          <GoodsCard lines={list.data.lines} editor={editor} onPicture={onPicture} />
          <SumCard sum={list.data.sum} isPlatinum={isPlatinum} />
          <MainButton text="去下单" onPress={onSettle} />
        </KeyboardScroll>
      )}
      <LineDialogs editor={editor} min={0.01} />
    </Screen>
  )
}
