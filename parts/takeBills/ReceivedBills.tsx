import type {ReactNode} from 'react'
import type {FeastTakeBill} from '@/api/takeBills'
import {OutlineButton} from '@/components/OutlineButton'
import {color} from '@/components/theme'
import {TakeStatus} from '@/core/codes'
import {SigningControls, SigningDialog} from './SigningControls'
import {type BillViewers, TakeBills} from './TakeBills'
import type {Receiving} from './useReceiving'

interface ReceivedBillsProps extends BillViewers {
  receiving: Receiving
  /** Only the order's distributor receives its goods. */
  isDistributor: boolean
  /** What he can do with a bill before its goods have been sent. */
  actions?: (bill: FeastTakeBill) => ReactNode
  /** Cards between the supplier and the goods. */
  children?: (bill: FeastTakeBill) => ReactNode
}

/** The take bills of a sub-order, where its distributor counts the goods and signs. Belongs right under `Screen`. */
export function ReceivedBills(props: ReceivedBillsProps) {
  const {receiving, isDistributor, actions, children, ...viewers} = props
  const {bills, bill, choose, signing, sign} = receiving
  const isHere = isDistributor && bill?.takeStatus === TakeStatus.toPickUp
  return (
    <>
      <TakeBills
        bills={bills}
        bill={bill}
        onChoose={choose}
        actions={
          isHere ? (
            <OutlineButton text="确认签收" tint={color.brand} onPress={() => sign(bill)} />
          ) : (
            isDistributor && bill && actions?.(bill)
          )
        }
        controls={isHere ? ({id}) => <SigningControls id={id} signing={signing} /> : undefined}
        {...viewers}
      >
        {bill && children?.(bill)}
      </TakeBills>
      <SigningDialog signing={signing} max={999} />
    </>
  )
}
