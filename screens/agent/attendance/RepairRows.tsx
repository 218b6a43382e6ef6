import type {AttendRepairApply} from '@/api/attendance'
import {InfoRow} from '@/components/InfoCard'
import {StatusBadge} from '@/parts/status/StatusBadge'
import {PhotoRow, PlaceRow, RowButton} from './RecordRows'
import {repairTypeText} from './signs'

interface RepairRowsProps {
  repair: AttendRepairApply
  /** Set where it can be withdrawn here. */
  onWithdraw?: () => void
}

/** What an application to make up for a sign says. */
export const RepairRows = ({repair, onWithdraw}: RepairRowsProps) => (
  <>
    <InfoRow label="补签状态：">
      <StatusBadge of="repair" status={repair.repairStatus} />
      {onWithdraw && <RowButton text="撤销" onPress={onWithdraw} />}
    </InfoRow>
    <InfoRow label="补签类型：">{repairTypeText(repair.repairType)}</InfoRow>
    <InfoRow label="补签时间：">{repair.repairTime}</InfoRow>
    <PlaceRow
      title="补签地址"
      address={repair.address}
      longitude={repair.longitude}
      latitude={repair.latitude}
    />
    <InfoRow label="补签备注：">{repair.remark}</InfoRow>
    <PhotoRow label="补签场景：" url={repair.imgUrl} none="未上传图片" />
  </>
)
