import {useState} from 'react'
import {type Telling, useTelling} from './useTelling'

/** What a `Picker` offers, read when it first opens. An opening that has found nothing reads again. */
export function useOptions<Row>(read: () => Promise<Row[]>, telling?: Telling) {
  const [rows, setRows] = useState<Row[]>([])
  const tell = useTelling(telling)
  const onOpen = () => {
    if (rows.length === 0) void tell(async () => setRows(await read()))
  }
  return {rows, onOpen}
}
