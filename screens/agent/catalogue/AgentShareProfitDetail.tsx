import {useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import {type FeastShareProfit, profitShares, ShareStatus, shareUserType} from '@/api/profitShares'
import {AmountDialog} from '@/components/AmountDialog'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {InfoCard, InfoRow, SettingRow} from '@/components/InfoCard'
import {OutlineButton} from '@/components/OutlineButton'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {useRecord} from '@/components/useRecord'
import {money} from '@/core/money'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../../routes'
import {lost, useProfitSharing} from './useProfitSharing'

/** Who gets what of an order's profit. */
export default function AgentShareProfitDetail({route}: ScreenProps<'agentShareProfitDetail'>) {
  const ask = () => profitShares.getDetail({profitId: route.params.id})
  const record = useRecord(ask, {lost})
  const sharing = useProfitSharing(record)
  const [edited, setEdited] = useState<FeastShareProfit['details'][number]>()
  const profit = record.data
  if (!profit) return <Screen title="订单详情" retry={record.retry} />

  const {shareStatus, details} = profit
  const isToPay = shareStatus === ShareStatus.toPay
  return (
    <Screen title="订单详情">
      <Page>
        <InfoCard title="订单信息">
          <InfoRow label="订单号：">{profit.feastOrderNo}</InfoRow>
          <InfoRow label="主家：">{profit.custRealName}</InfoRow>
          <InfoRow label="地址：">{profit.custAddr}</InfoRow>
          <InfoRow label="金额：" tint={color.ok}>
            {money(profit.orderAmount, {sign: '¥ '})} 元
          </InfoRow>
          <InfoRow label="结账时间：">{profit.createTime}</InfoRow>
        </InfoCard>
        {isToPay && <Text style={styles.note}>请在pc端发起支付，完成此次分润</Text>}
        <InfoCard
          title="分润信息"
          side={
            (isToPay || shareStatus === ShareStatus.toShare) && (
              <OutlineButton text="重新生成分润" tint={color.link} onPress={sharing.share} />
            )
          }
        >
          <InfoRow label="分润金额：">
            {profit.shareAmount ? `${money(profit.shareAmount, {sign: '￥ '})} 元` : '未生成分润'}
          </InfoRow>
          <InfoRow label="分润模板：">{profit.shareModelName}</InfoRow>
          <InfoRow label="分润状态：">
            <StatusBadge of="profitShare" status={shareStatus} />
          </InfoRow>
        </InfoCard>
        {details.map((detail, index) => (
          <InfoCard
            key={detail.id}
            title={`分润项${index + 1}`}
            side={
              <Button
                onPress={() => void sharing.remove(detail.id, `分润项${index + 1}`)}
                aria-label={`删除分润项${index + 1}`}
                hitSlop={14}
              >
                <Icon name="ios-trash" size={22} color={color.price} />
              </Button>
            }
          >
            <InfoRow label="分润对象：">{shareUserType[detail.userType]}</InfoRow>
            <SettingRow
              label="分润金额："
              setter={
                <OutlineButton text="修改" tint={color.link} onPress={() => setEdited(detail)} />
              }
            >
              {money(detail.amount)} 元
            </SettingRow>
          </InfoCard>
        ))}
      </Page>
      {edited && (
        <AmountDialog
          title="编辑分润金额"
          label="金额："
          start={edited.amount.toFixed(2)}
          onClose={() => setEdited(undefined)}
          onDone={typed => sharing.setAmount(edited.id, typed)}
        />
      )}
    </Screen>
  )
}

const styles = StyleSheet.create({
  note: {
    marginTop: gap.m,
    marginHorizontal: gap.m,
    fontSize: font.m,
    lineHeight: 20,
    color: color.warn,
  },
})
