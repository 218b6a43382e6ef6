import {Image, StyleSheet} from 'react-native'
import type {PurchaseOrder, Waybill} from '@/api/purchaseOrders'
import {Button} from '@/components/Button'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {color, radius} from '@/components/theme'
import {AddressRow, type PlaceOnMap} from '@/parts/places/AddressRow'
import {partnerSides} from '@/parts/suppliers/partnerSides'

interface DeliveryCardProps {
  order: PurchaseOrder
  onPlace: (place: PlaceOnMap) => void
}

/** Where the goods change hands, if that has been agreed. */
export function DeliveryCard({order, onPlace}: DeliveryCardProps) {
  const {distributionWay, distributionAddress: address, longitude, latitude} = order
  if (distributionWay == null) return null
  return (
    <InfoCard title="接货/送货信息">
      <InfoRow label="类型：">{partnerSides.factory.ways[distributionWay]}</InfoRow>
      {order.distributionPoi ? <InfoRow label="小区/村：">{order.distributionPoi}</InfoRow> : null}
      {address ? (
        <AddressRow
          label="地址："
          place={{title: '约定地址', address, longitude, latitude}}
          onPlace={onPlace}
        />
      ) : null}
    </InfoCard>
  )
}

interface WaybillCardProps {
  waybill: Waybill | null
  onPicture: (url: string) => void
}

/** How the goods have been sent. */
export const WaybillCard = ({waybill, onPicture}: WaybillCardProps) =>
  waybill && (
    <InfoCard title="快递信息">
      <InfoRow label="快递名称：">{waybill.logisticName}</InfoRow>
      <InfoRow label="快递单号：">{waybill.logisticsNo}</InfoRow>
      {waybill.logisticsImageUrl ? (
        <InfoRow label="快递单：">
          <Button onPress={() => onPicture(waybill.logisticsImageUrl)} aria-label="快递单">
            <Image source={{uri: waybill.logisticsImageUrl}} style={styles.picture} />
          </Button>
        </InfoRow>
      ) : null}
      <InfoRow label="备注：">{waybill.remark}</InfoRow>
    </InfoCard>
  )

const styles = StyleSheet.create({
  picture: {width: 100, height: 100, borderRadius: radius.m, backgroundColor: color.page},
})
