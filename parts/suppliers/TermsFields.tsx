import {useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import type {PickedPlace} from '@/api/addr'
import {PayWay, payWayMap} from '@/api/suppliers'
import type {Choice} from '@/components/choice'
import {DatePicker} from '@/components/DatePicker'
import {AreaField, Field} from '@/components/Field'
import {FormCard} from '@/components/FormCard'
import {Icon} from '@/components/Icon'
import {RadioRows} from '@/components/RadioRows'
import {Stepper} from '@/components/Stepper'
import {color, font, gap} from '@/components/theme'
import {DistributionWay, distributionWayMap, hasMeetingPlace} from '@/core/codes'
import {addDays, dayText, parseDate} from '@/core/dates'
import type {TermsForm} from './useTerms'

/** Opens the map on which a place is picked, and gets what takes it. */
export type PickPlace = (take: (place: PickedPlace) => void) => void

interface TermsFieldsProps {
  form: TermsForm
  onPickPlace: PickPlace
  /** With somebody who is not on the platform nothing is paid online, and nothing is sent. */
  isOffline?: boolean
  /** Takes the place of choosing to pay online. */
  onPayOnline?: () => void
  /** Terms that are already in force keep their first day. */
  hasStart: boolean
  longestPeriod?: number
  remarkHint?: string
}

/** The form for what an agent and a supplier agree on. */
export function TermsFields(props: TermsFieldsProps) {
  const {form, onPickPlace, isOffline, onPayOnline, hasStart, longestPeriod = 200} = props
  const {terms, edit, hasPlace, pickPlace} = form
  const [tomorrow] = useState(() => addDays(new Date(), 1))
  return (
    <FormCard title="约定信息">
      <Text style={styles.label}>付款方式：</Text>
      <RadioRows
        options={termChoices(payWayMap, isOffline ? PayWay.online : undefined)}
        value={terms.payWay}
        onChange={payWay => {
          if (payWay === PayWay.online && onPayOnline) onPayOnline()
          else edit({payWay})
        }}
      />
      <Text style={styles.label}>收货方式：</Text>
      <RadioRows
        options={termChoices(distributionWayMap, isOffline ? DistributionWay.sent : undefined)}
        value={terms.distributionWay}
        onChange={distributionWay => edit({distributionWay})}
      />
      {hasMeetingPlace(terms.distributionWay) && (
        <>
          <Field label="小区/村：" onPress={() => onPickPlace(pickPlace)}>
            {hasPlace ? (
              terms.poi
            ) : (
              <View style={styles.row}>
                <Icon name="md-pin" size={18} color={color.hint} />
                <Text style={styles.hint}>点击选择</Text>
              </View>
            )}
          </Field>
          <AreaField
            label="地址："
            value={terms.address}
            onChangeText={address => edit({address})}
            placeholder="请输入地址"
            lines={2}
          />
        </>
      )}
      {hasStart && (
        <DatePicker
          title="结算开始日期"
          min={tomorrow}
          value={parseDate(terms.balanceStart)}
          onPick={day => edit({balanceStart: dayText(day)})}
        >
          <Field label="结算开始：" hint="结算开始日期" isOpener>
            {terms.balanceStart}
          </Field>
        </DatePicker>
      )}
      <Field label="结算周期：">
        <View style={styles.row}>
          <Stepper
            value={terms.balanceDays}
            min={1}
            max={longestPeriod}
            isWhole
            onChange={(days, most = 1) => edit({balanceDays: days ?? most})}
          />
          <Text style={styles.unit}>天</Text>
        </View>
      </Field>
      <AreaField
        label="备注信息："
        value={terms.remark}
        onChangeText={remark => edit({remark})}
        placeholder={props.remarkHint ?? '要告诉供应商注意么(限100字)'}
        lines={5}
        maxLength={120}
      />
    </FormCard>
  )
}

/** The codes of a table as rows to choose from, but for one that is off. */
const termChoices = (texts: object, off?: number): (Choice<number> & {isOff: boolean})[] =>
  Object.entries(texts).map(([code, label]) => ({
    label,
    value: Number(code),
    isOff: Number(code) === off,
  }))

const styles = StyleSheet.create({
  label: {paddingTop: gap.m, paddingHorizontal: gap.l, fontSize: font.m, color: color.soft},
  row: {flexDirection: 'row', alignItems: 'center', gap: gap.xs},
  hint: {fontSize: font.m, color: color.hint},
  unit: {fontSize: font.m, color: color.text},
})
