import type {ReactNode} from 'react'
import {ScrollView, StyleSheet, Text, View} from 'react-native'
import type {FeastTakeBill, FeastTakeBillItem, HandOver} from '@/api/takeBills'
import {Button} from '@/components/Button'
import {InfoCard, InfoNote, InfoRow, LabelWidth, PhoneRow} from '@/components/InfoCard'
import {px2dp} from '@/components/metrics'
import {Page} from '@/components/Page'
import {color, font, gap} from '@/components/theme'
import {distributionWayMap, TakeStatus} from '@/core/codes'
import {AddressRow, type PlaceOnMap} from '../places/AddressRow'
import {StatusBadge} from '../status/StatusBadge'
import {arrivalFacts, BillGoods} from './BillGoods'

/** Where a picture and a place are looked at. */
export interface BillViewers {
  onPicture: (url: string) => void
  onPlace: (place: PlaceOnMap) => void
}

interface TakeBillsProps extends BillViewers {
  bills: FeastTakeBill[]
  /** The one that shows. */
  bill: FeastTakeBill | undefined
  onChoose: (bill: FeastTakeBill) => void
  /** Turns a bill's name green. */
  isDone?: (bill: FeastTakeBill) => boolean
  /** Cards between the supplier and the goods. */
  children?: ReactNode
  /** What can be done with the bill, over its goods. */
  actions?: ReactNode
  /** What can be done with a line. */
  controls?: (line: FeastTakeBillItem) => ReactNode
}

const isTaken = ({takeStatus}: FeastTakeBill) => takeStatus === TakeStatus.taken

/** From whom the goods of a sub-order come: the suppliers at the left, the chosen one's bill beside them. */
export function TakeBills(props: TakeBillsProps) {
  const {bills, bill, onChoose, isDone = isTaken, children, actions, controls, ...viewers} = props
  return (
    <View style={styles.columns}>
      <ScrollView
        role="tablist"
        style={styles.rail}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        {bills.map(each => (
          <Button
            key={each.id}
            role="tab"
            aria-selected={each === bill}
            style={[styles.supplier, each === bill && styles.chosen]}
            onPress={() => onChoose(each)}
          >
            <Text
              style={[styles.name, each === bill && styles.chosenName, isDone(each) && styles.done]}
              numberOfLines={3}
            >
              {each.supplierName}
            </Text>
          </Button>
        ))}
      </ScrollView>
      {bill && (
        <LabelWidth value={70}>
          {/* Another supplier's bill starts at its top. */}
          <Page key={bill.id} style={styles.bill}>
            <BillSupplier
              name={bill.supplierName}
              person={bill.supplierRealName}
              number={bill.supplierCellphone}
              address={bill.supplierAddress}
            >
              {bill.takeStatus !== TakeStatus.preview && (
                <InfoRow label="状态：">
                  <StatusBadge of="takeBill" status={bill.takeStatus} />
                </InfoRow>
              )}
            </BillSupplier>
            {children}
            {!bill.repositoryId && <HandOverCard place={bill} onPlace={viewers.onPlace} />}
            <BillGoods
              actions={actions}
              lines={bill.items}
              factsOf={({count, realCount, signCount, productUnitName: unit}) => [
                `采购数：${count} ${unit}`,
                ...arrivalFacts(realCount, signCount, unit),
              ]}
              controls={controls}
              onPicture={viewers.onPicture}
              size={56}
            />
          </Page>
        </LabelWidth>
      )}
    </View>
  )
}

interface BillSupplierProps {
  name: string
  person: string
  number: string
  address: string
  children?: ReactNode
}

export const BillSupplier = ({name, person, number, address, children}: BillSupplierProps) => (
  <InfoCard title="供应商">
    <InfoRow label="名称：">{name}</InfoRow>
    <InfoRow label="联系人：">{person}</InfoRow>
    <PhoneRow label="电话：" number={number} />
    <InfoRow label="地址：">{address}</InfoRow>
    {children}
  </InfoCard>
)

interface HandOverCardProps extends Pick<BillViewers, 'onPlace'> {
  place: HandOver | undefined
}

export const HandOverCard = ({place, onPlace}: HandOverCardProps) => (
  <InfoCard title="提货/接货信息">
    {place ? (
      <>
        <InfoRow label="类型：">{distributionWayMap[place.distributionWay]}</InfoRow>
        <InfoRow label="小区/村：">{place.distributionPoi}</InfoRow>
        <AddressRow
          label="地址："
          place={{
            title: '接货/提货地址',
            address: place.distributionAddress,
            longitude: place.distributionLongitude,
            latitude: place.distributionLatitude,
          }}
          onPlace={onPlace}
        />
      </>
    ) : (
      <InfoNote>暂无提货/接货信息</InfoNote>
    )}
  </InfoCard>
)

const styles = StyleSheet.create({
  columns: {flex: 1, flexDirection: 'row'},
  rail: {width: px2dp(83), flexGrow: 0, backgroundColor: color.line},
  supplier: {minHeight: 52, padding: gap.s, alignItems: 'center', justifyContent: 'center'},
  chosen: {backgroundColor: color.card},
  name: {textAlign: 'center', fontSize: font.s, lineHeight: 17, color: color.soft},
  chosenName: {fontWeight: 'bold', color: color.text},
  done: {color: color.ok},
  bill: {flex: 1},
})
