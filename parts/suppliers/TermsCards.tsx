import type {ReactNode} from 'react'
import {StyleSheet, Text} from 'react-native'
import {payWayMap, type Terms} from '@/api/suppliers'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {color, font, gap} from '@/components/theme'
import {distributionWayMap, hasMeetingPlace, type Texts} from '@/core/codes'

/** What `MapPointViewer` needs to know of the place where the goods change hands. */
export interface AgreedPlace {
  title: string
  address: string
  longitude: number
  latitude: number
}

interface TermsCardProps {
  terms: Terms
  onPlace: (place: AgreedPlace) => void
  /** Where a screen words the ways in its own way. */
  ways?: Texts
  /** Rows above the terms, and below. */
  head?: ReactNode
  children?: ReactNode
}

/** What an agent and a supplier have agreed on, or would like to. */
export function TermsCard(props: TermsCardProps) {
  const {terms, onPlace, ways = distributionWayMap, head, children} = props
  const {address, longitude, latitude} = terms
  return (
    <InfoCard title="约定信息">
      {head}
      <InfoRow label="结算天数：">{`${terms.balanceDays} 天`}</InfoRow>
      <InfoRow label="开始结算：">{terms.balanceStart}</InfoRow>
      <InfoRow label="支付方式：">{payWayMap[terms.payWay]}</InfoRow>
      <InfoRow label="配送类型：">{ways[terms.distributionWay]}</InfoRow>
      {hasMeetingPlace(terms.distributionWay) && (
        <PlaceRow
          label="约定地址："
          address={address}
          onPress={() => onPlace({title: '约定地址', address, longitude, latitude})}
        />
      )}
      {children}
    </InfoCard>
  )
}

interface PlaceRowProps {
  label: string
  address: string
  /** Shows it on a map; without it nobody knows where that is. */
  onPress?: () => void
}

export const PlaceRow = ({label, address, onPress}: PlaceRowProps) => (
  <InfoRow label={label}>
    <Button style={styles.place} onPress={onPress}>
      <Text style={styles.address}>{address}</Text>
      {onPress && <Icon name="md-map" size={20} color={color.ok} />}
    </Button>
  </InfoRow>
)

/** When somebody asked for it, and what he said. */
export const RemarkCard = ({createTime, remark}: {createTime: string; remark: string}) => (
  <InfoCard title="其他信息">
    <InfoRow label="申请时间：">{createTime}</InfoRow>
    <InfoRow label="备注：">{remark}</InfoRow>
  </InfoCard>
)

const styles = StyleSheet.create({
  place: {flex: 1, flexDirection: 'row', gap: gap.s},
  address: {flexShrink: 1, fontSize: font.l, lineHeight: 22, color: color.text},
})
