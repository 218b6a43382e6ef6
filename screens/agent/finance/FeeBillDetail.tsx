import {billStatus, fee, feeTypeMap} from '@/api/fee'
import {BarButton} from '@/components/BarButton'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {MainButton} from '@/components/MainButton'
import {px2dp} from '@/components/metrics'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {color} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {withOpener} from '@/components/withOpener'
import {photosIn} from '@/parts/photos/photosIn'
import {PhotoStrip} from '@/parts/photos/PhotoStrip'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../../routes'
import {feeAmount} from './feeAmount'
import {FeeEntryCard} from './FeeEntryCard'
import {type Kind, kindOf} from './kinds'

interface FeeBillDetailProps
  extends ScreenProps<'AgentFinanceFeeDetail' | 'AgentFinanceCashFeeDetail'> {
  kind: Kind
}

/** One bill; until it is submitted, it can be changed from here. */
export function FeeBillDetail({navigation, route, kind}: FeeBillDetailProps) {
  const {id, callback} = route.params
  const shown = useRecord(() => fee.getFeeDetail({id}))
  const {data: bill, loadInPlace, retry} = shown
  const on = withOpener(shown, callback)
  const submit = useAction(
    async () => {
      await fee.submitById({id})
      await on.loadAnew()
    },
    {on},
  )
  const title = `${kind.name}详情`
  if (!bill) return <Screen title={title} retry={retry} />

  // A category's entries lead here from bills of both kinds.
  const edit = () =>
    navigation.navigate(kindOf(bill.billType).editor, {
      type: 'edit',
      id,
      callback: on.loadAnew,
    })
  const isDraft = bill.status === billStatus.draft
  const photos = photosIn(bill.originalImg)
  return (
    <Screen title={title} rightView={isDraft && <BarButton text="编辑" onPress={edit} />}>
      <Page onRefresh={loadInPlace}>
        <InfoCard title="费用单信息">
          <InfoRow label="单号：">{bill.billNo}</InfoRow>
          <InfoRow label="单据类型：">{feeTypeMap[bill.feeType]}</InfoRow>
          <InfoRow label="日期：">{bill.billDate}</InfoRow>
          <InfoRow label="摘要：">{bill.remark}</InfoRow>
          <InfoRow label="费用金额：" tint={color.ok}>
            {feeAmount(bill.amount)}
          </InfoRow>
          <InfoRow label="费用状态：">
            <StatusBadge of="feeBill" status={bill.status} />
          </InfoRow>
          <InfoRow label="制单时间：">{bill.createTime}</InfoRow>
          <InfoRow label="审核时间：">{bill.auditTime}</InfoRow>
          <InfoRow label="制单人：">{bill.createUserRealName}</InfoRow>
          <InfoRow label="审核人：">{bill.auditUserRealName}</InfoRow>
          <InfoRow label="经手人：">{bill.empRealName}</InfoRow>
          <InfoRow label="原始单据：">
            <PhotoStrip
              urls={photos}
              side={px2dp(70)}
              onView={index =>
                navigation.navigate('ImageViewer', {images: photos.map(url => ({url})), index})
              }
            />
          </InfoRow>
        </InfoCard>
        {bill.items.map((entry, index) => (
          <FeeEntryCard key={entry.id} entry={entry} index={index} />
        ))}
        {isDraft && <MainButton text="提交审核" onPress={() => void submit()} />}
      </Page>
    </Screen>
  )
}
