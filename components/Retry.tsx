import {toast} from '@/core/dialogs'
import {Empty} from './Empty'
import {OutlineButton} from './OutlineButton'
import {color} from './theme'

/** Asks again for what was lost. Where that can't help, it is the server's word on why. */
export type Again = (() => void) | string

/** Stands where nothing could be loaded that might show. */
export function Retry({again}: {again: Again}) {
  if (typeof again === 'string') return <Empty text={again} />
  const retry = () => {
    toast.startAnew()
    again()
  }
  return (
    <Empty>
      <OutlineButton text="加载失败，点击重试" tint={color.brand} onPress={retry} />
    </Empty>
  )
}
