import {toast} from '@/core/dialogs'
import {Empty} from './Empty'
import {OutlineButton} from './OutlineButton'
import {color} from './theme'

/** Loads the lost data again, or says in the server's words why that can't help. */
export type Again = (() => void) | string

/** Takes the place of the content when it could not be loaded. */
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
