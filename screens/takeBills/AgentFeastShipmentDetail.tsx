import type {FeastShipmentItem} from '@/api/shipments'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {MainButton} from '@/components/MainButton'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {logTypeNameMap, ShipmentStatus} from '@/core/codes'
import {confirm} from '@/core/dialogs'
import {withFields} from '@/core/rows'
import {agentFeastShipment} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import {HostCard} from '@/parts/orders/HostCard'
import {StaffCard} from '@/parts/orders/StaffCard'
import {useAgentUser} from '@/parts/people/useAgentUser'
import {StatusBadge} from '@/parts/status/StatusBadge'
import {arrivalFacts, BillGoods} from '@/parts/takeBills/BillGoods'
import {SigningControls, SigningDialog} from '@/parts/takeBills/SigningControls'
import {useSigning} from '@/parts/takeBills/useSigning'
import type {ScreenProps} from '../routes'
import {viewersOf} from './viewersOf'

const arrived = ({id, productName, shipmentNum, signNum, checkFlag}: FeastShipmentItem) => ({
  id,
  name: productName,
  sent: shipmentNum,
  signed: signNum,
  isLocked: checkFlag === 1,
})

/** The goods of one sub-order on their way to the family, where who brings them signs. */
export default function AgentFeastShipmentDetail({
  navigation,
  route,
}: ScreenProps<'AgentFeastShipmentDetail'>) {
  const {id: logId, callback} = route.params
  const {isOwn} = useAgentUser()
  const shown = useRecord(() => run(agentFeastShipment).detail({logId}), {
    keep: callback,
  })
  const {data: shipment, retry} = shown
  const signing = useSigning({
    on: shown,
    lines: shipment?.items.map(arrived) ?? [],
    setCount: (id, signNum) => run(agentFeastShipment).updateSignNum({id, signNum}),
    lock: (id, signNum) => run(agentFeastShipment).lockItem({id, signNum}),
    unlock: id => run(agentFeastShipment).unlockItem({id}),
    change(id, {signed, isLocked}) {
      const edit = (line: FeastShipmentItem) => ({
        signNum: signed ?? line.signNum,
        checkFlag: Number(isLocked ?? line.checkFlag === 1),
      })
      shown.change(now => ({...now, items: withFields(now.items, id, edit)}))
    },
  })
  const sign = useAction(
    async () => {
      if (!(await confirm({title: '提示', message: '是否确认签收', verb: '签收'}))) return false
      await run(agentFeastShipment).sign({shipmentId: shipment!.id})
      shown.change(now => ({...now, shipmentStatus: ShipmentStatus.signed}))
    },
    {on: shown},
  )

  if (!shipment) return <Screen title="发货单详情" retry={retry} />

  const {shipmentStatus, operateType, signTime, items} = shipment
  const canSign =
    shipmentStatus === ShipmentStatus.sent && isOwn({agentUserId: shipment.shipmentUserId})
  return (
    <Screen title="发货单详情">
      <Page>
        <HostCard order={shipment} look="followedOrder" />
        <StaffCard order={shipment} />
        <InfoCard title="发货单信息">
          <InfoRow label="子单类型：">{logTypeNameMap[operateType]}</InfoRow>
          <InfoRow label="发货状态：">
            <StatusBadge of="shipment" status={shipmentStatus} />
          </InfoRow>
          <InfoRow label="签收时间：">{signTime}</InfoRow>
        </InfoCard>
        <BillGoods
          title="订单商品"
          lines={items}
          factsOf={line => arrivalFacts(line.shipmentNum, line.signNum, line.productUnitName)}
          controls={canSign ? ({id}) => <SigningControls id={id} signing={signing} /> : undefined}
          onPicture={viewersOf(navigation).onPicture}
        />
        {canSign && <MainButton text="确认签收" onPress={() => void sign()} />}
      </Page>
      <SigningDialog signing={signing} max={9999} />
    </Screen>
  )
}
