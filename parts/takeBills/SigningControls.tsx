import type {Id} from '@/api/common'
import {OutlineButton} from '@/components/OutlineButton'
import {QuantityDialog} from '@/components/QuantityDialog'
import {color} from '@/components/theme'
import {LockSign} from '../goods/LineSign'
import type {Signing} from './useSigning'

/** What the one who signs for goods can do with a line of them. */
export function SigningControls({id, signing}: {id: Id; signing: Signing}) {
  const line = signing.lineOf(id)!
  return (
    <>
      {!line.isLocked && (
        <OutlineButton text="修改" tint={color.link} onPress={() => signing.askCount(line)} />
      )}
      <LockSign
        isLocked={line.isLocked}
        name={line.name}
        onPress={() => signing.toggleLock(line)}
      />
    </>
  )
}

/** Asks how much of a line has arrived. Belongs right under `Screen`. */
export const SigningDialog = ({signing, max}: {signing: Signing; max: number}) => (
  <QuantityDialog
    visible={signing.counted !== undefined}
    min={0.1}
    max={max}
    start={signing.counted?.signed ?? signing.counted?.sent ?? null}
    onClose={() => signing.askCount(undefined)}
    onDone={count => signing.setCount(signing.counted!.id, count)}
  />
)
