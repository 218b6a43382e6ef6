import {StyleSheet, View} from 'react-native'
import {InfoCard} from '@/components/InfoCard'
import {Labelled} from '@/components/Labelled'
import {TextBox} from '@/components/TextBox'
import {gap} from '@/components/theme'
import {PhotoSlot} from '@/parts/photos/PhotoSlot'

/** As it is sent; the record names some of it otherwise. */
export const noWaybill = {logisticsName: '', logisticsNo: '', imgUrl: '', remark: ''}

interface WaybillFormProps {
  waybill: typeof noWaybill
  onChange: (edit: (now: typeof noWaybill) => typeof noWaybill) => void
  onPicture: (url: string) => void
}

/** How the goods are about to travel. None of it must be known. */
export function WaybillForm({waybill, onChange, onPicture}: WaybillFormProps) {
  const edit = (fields: Partial<typeof noWaybill>) => onChange(now => ({...now, ...fields}))
  return (
    <InfoCard title="快递信息">
      <View style={styles.form}>
        <Labelled label="快递名称：">
          <TextBox
            aria-label="快递名称"
            placeholder="请输入快递名称"
            value={waybill.logisticsName}
            onChangeText={logisticsName => edit({logisticsName})}
          />
        </Labelled>
        <Labelled label="快递单号：">
          <TextBox
            aria-label="快递单号"
            placeholder="请输入快递单号"
            value={waybill.logisticsNo}
            onChangeText={logisticsNo => edit({logisticsNo})}
          />
        </Labelled>
        <Labelled label="发货单图片：">
          <PhotoSlot
            url={waybill.imgUrl}
            onChange={imgUrl => edit({imgUrl})}
            onView={onPicture}
            loading={false}
          />
        </Labelled>
        <Labelled label="备注：">
          <TextBox
            aria-label="备注"
            placeholder="请输入备注"
            lines={2}
            value={waybill.remark}
            onChangeText={remark => edit({remark})}
          />
        </Labelled>
      </View>
    </InfoCard>
  )
}

const styles = StyleSheet.create({
  form: {marginTop: gap.xs, gap: gap.m},
})
