import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {type AgentFeastBatch, feastBatch, type FeastBatchForm} from '@/api/feastBatch'
import {BarButton} from '@/components/BarButton'
import {InputField} from '@/components/Field'
import {InfoCard, InfoRow, RowText} from '@/components/InfoCard'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {OutlineButton} from '@/components/OutlineButton'
import {Screen} from '@/components/Screen'
import {TextBox} from '@/components/TextBox'
import {color, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {alert, confirm, toast} from '@/core/dialogs'
import type {ScreenProps} from '../../routes'
import {AmountField} from './AmountField'

/** The agent's terms for banquets, and what stands behind them. */
export default function FeastBatchDetail({navigation}: ScreenProps<'feastBatchDetail'>) {
  const leaveAfter = async (message: string) => {
    await alert('提示', message)
    navigation.goBack()
  }
  const record = useRecord(async () => {
    const batch = await feastBatch.getFeastBatch({})
    if (!batch) void leaveAfter('未查找有宴席模板，请核实后再查看')
    return {batch}
  })
  // What the user has changed, kept apart from the record: so it survives when that loads again.
  const [changes, setChanges] = useState<Partial<FeastBatchForm>>({})
  const batch = record.data?.batch
  const save = useAction(
    async (form: FeastBatchForm) => {
      await feastBatch.update(form)
      toast.success('保存成功')
    },
    {on: record},
  )
  const cancel = useAction(
    async () => {
      const message = '撤销后，将不能再提供宴席服务'
      if (!(await confirm({title: '提示', message, verb: '撤销'}))) return false
      await feastBatch.cancel({batchId: batch!.id})
      void leaveAfter('撤销成功')
    },
    {on: record},
  )
  if (!batch) return <Screen title="模板信息" retry={record.retry} />

  return (
    <Screen title="模板信息" rightView={<BarButton text="撤销" onPress={() => void cancel()} />}>
      <KeyboardScroll>
        <TermsForm
          terms={{...termsOf(batch), ...changes}}
          onChange={patch => setChanges(now => ({...now, ...patch}))}
          onSave={form => void save(form)}
        />
        <InfoCard
          title="产品信息"
          side={
            <OutlineButton
              text="管理"
              tint={color.brand}
              onPress={() => navigation.navigate('feastBatchProductList')}
            />
          }
        >
          <InfoRow label="总产品数量：">{batch.productCnt}种</InfoRow>
          <InfoRow label="在售商品：">{batch.onsaleProductCnt}种</InfoRow>
        </InfoCard>
        <InfoCard title="销售地区">
          {batch.feastLocations.map(({id, provinceName, cityName, districtName}) => (
            <RowText key={id} style={styles.region}>
              {[provinceName, cityName, districtName].join(' - ')}
            </RowText>
          ))}
        </InfoCard>
      </KeyboardScroll>
    </Screen>
  )
}

/** What the agent can change of it. */
const termsOf = (batch: AgentFeastBatch): FeastBatchForm => ({
  batchId: batch.id,
  serviceTel: batch.serviceTel,
  starterAmount: batch.starterAmount,
  depositRate: batch.depositRate,
  batchDescription: batch.batchDescription,
})

interface TermsFormProps {
  terms: FeastBatchForm
  onChange: (patch: Partial<FeastBatchForm>) => void
  onSave: (terms: FeastBatchForm) => void
}

function TermsForm({terms, onChange, onSave}: TermsFormProps) {
  return (
    <>
      <InputField
        label="服务电话："
        value={terms.serviceTel}
        onChangeText={text => onChange({serviceTel: text})}
        placeholder="请输入服务电话"
        keyboardType="phone-pad"
        maxLength={11}
      />
      <AmountField
        label="起送金额："
        value={terms.starterAmount}
        unit="元"
        onChangeText={text => onChange({starterAmount: text})}
        placeholder="请输入起送金额"
      />
      <AmountField
        label="定金比例："
        value={terms.depositRate}
        unit="%"
        onChangeText={text => onChange({depositRate: text})}
        placeholder="请输入定金额比例"
      />
      <InfoCard title="宴席说明：">
        <TextBox
          lines={6}
          value={terms.batchDescription}
          onChangeText={text => onChange({batchDescription: text})}
          placeholder="请输入宴席说明"
          aria-label="宴席说明"
        />
      </InfoCard>
      <MainButton text="保存" onPress={() => onSave(terms)} />
    </>
  )
}

const styles = StyleSheet.create({
  region: {paddingVertical: gap.xs},
})
