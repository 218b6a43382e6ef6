import {useState} from 'react'
import type {Id} from '@/api/common'
import {type Reloadable, useAction} from '@/components/useAction'
import {useAside} from '@/components/useAside'
import {useRemoval} from '@/components/useRemoval'
import {toast} from '@/core/dialogs'
import {withFields} from '@/core/rows'

/** What changes of a line of goods that the server holds. */
interface KeptLine {
  id: Id
  count: number
  remark: string | null
  /** 1 locks the line: it keeps its quantity and can't be deleted. */
  checkStatus?: number
}

/** A line as its editor shows it; records call some of these fields by other names. */
export interface LineFace extends KeptLine {
  name: string
  imgUrl: string
  specification: string
  unitName: string
  isGift?: boolean
}

interface LineRequests {
  setCount: (id: Id, count: number) => Promise<void>
  setRemark: (id: Id, remark: string) => Promise<void>
  remove: (id: Id) => Promise<void>
  setCheckStatus?: (id: Id, checkStatus: number) => Promise<void>
}

interface LineEditorOptions<Line> extends LineRequests {
  /** The record that holds the lines. */
  on: Reloadable
  /** Changes the lines on the screen, once the server has said yes. */
  change: (edit: (lines: Line[]) => Line[]) => void
  /** Follows a new quantity and a deletion: what the lines come to has changed. */
  onSum?: () => void
  /** Asks for the remark on a page of its own instead of a dialog. */
  askRemark?: (text: string, save: (remark: string) => unknown) => void
  /** Says which way a lock was turned, instead of only that something changed. */
  namesLocks?: boolean
}

/** Changes lines of goods one by one: each change goes out at once. `LineDialogs` asks for them. */
export function useLineEditor<Line extends KeptLine>(options: LineEditorOptions<Line>) {
  const {on, change, onSum, askRemark, namesLocks} = options
  const each = {on}
  const [counted, setCounted] = useState<LineFace>()
  const [remarked, setRemarked] = useState<LineFace>()

  const put = (id: Id, fields: Partial<KeptLine>) =>
    change(lines => withFields(lines, id, fields as Partial<Line>))
  const praise = () => toast.success('修改成功', 0.5)
  const setCount = useAction(async (id: Id, next: number) => {
    await options.setCount(id, next)
    put(id, {count: next})
    praise()
    onSum?.()
  }, each)
  const setRemark = useAction(async (id: Id, text: string) => {
    await options.setRemark(id, text)
    put(id, {remark: text})
    praise()
  }, each)
  const setCheckStatus = useAside<number>({
    on,
    refused: ({msg}) => toast.fail(msg, 3),
    show: (id, checkStatus) => put(id, {checkStatus}),
    async send(id, checkStatus) {
      await options.setCheckStatus!(id, checkStatus)
      if (namesLocks) toast.success(checkStatus === 1 ? '锁定成功' : '解锁成功', 1)
      else praise()
    },
  })
  const remove = useRemoval(on, {
    ask: {title: '提示', message: '', verb: '删除'},
    send: options.remove,
    done(id) {
      change(lines => lines.filter(line => line.id !== id))
      toast.success('删除成功', 0.5)
      onSum?.()
    },
  })

  return {
    canLock: options.setCheckStatus !== undefined,
    /** The lines whose quantity and remark are being asked for. */
    counted,
    remarked,
    askCount: setCounted,
    askRemark(line?: LineFace) {
      if (line && askRemark) askRemark(line.remark ?? '', text => setRemark(line.id, text))
      else setRemarked(line)
    },
    setCount,
    setRemark,
    toggleLock: ({id, checkStatus}: LineFace) =>
      void setCheckStatus(id, checkStatus === 1 ? 0 : 1, checkStatus ?? 0),
    remove: ({id, name}: LineFace) => void remove(id, `是否确定删除[${name}]`),
  }
}

export type LineEditor = ReturnType<typeof useLineEditor>
