import {QuantityDialog, type QuantityDialogProps} from '@/components/QuantityDialog'

/** Asks how much of some goods is wanted; whoever buys them takes it as an estimate. */
export const EstimateDialog = (props: QuantityDialogProps) => (
  <QuantityDialog note="注意:数量可以为预估数量，可以完善备注告诉工作人员具体采购需求" {...props} />
)
