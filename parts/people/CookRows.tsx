import {Image, StyleSheet} from 'react-native'
import type {FeastReserveOrder} from '@/api/reserveOrders'
import {Button} from '@/components/Button'
import {InfoNote, InfoRow, PhoneRow} from '@/components/InfoCard'
import {px2dp} from '@/components/metrics'
import {thumbnail} from '@/components/remoteImages'
import {color, radius} from '@/components/theme'

interface CookRowsProps {
  order: Partial<Pick<FeastReserveOrder, 'cookInfo' | 'cookerApply' | 'cookerCellphone'>>
  /** The chef's number can be dialled here; else it stands elsewhere. */
  hasPhone?: boolean
  /** Opens the viewer. */
  onPicture: (url: string) => void
}

/** Who cooks: a chef, or somebody whose application still has to be approved. */
export function CookRows({order, hasPhone, onPicture}: CookRowsProps) {
  const {cookInfo, cookerApply, cookerCellphone} = order
  const cook = cookInfo ?? cookerApply
  if (!cook) return <InfoNote>暂无厨师信息</InfoNote>
  if (cookInfo && cookerApply) return null
  const {realName, address, profileImgUrl} = cook
  return (
    <>
      {cookerApply && <InfoRow label="类型：">厨师申请</InfoRow>}
      <InfoRow label="厨师姓名：">{realName}</InfoRow>
      <InfoRow label="地址：">{address}</InfoRow>
      {hasPhone && cookInfo && <PhoneRow label="电话：" number={cookerCellphone} />}
      <InfoRow label="头像：">
        {profileImgUrl ? (
          <Button onPress={() => onPicture(profileImgUrl)} aria-label="厨师头像">
            <Image source={thumbnail(profileImgUrl)} style={styles.portrait} />
          </Button>
        ) : (
          '暂无头像'
        )}
      </InfoRow>
    </>
  )
}

const side = px2dp(150)

const styles = StyleSheet.create({
  portrait: {width: side, height: side, borderRadius: radius.m, backgroundColor: color.page},
})
