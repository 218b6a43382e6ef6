import {StyleSheet, View} from 'react-native'
import type {DeliveryAddress} from '@/api/addr'
import {DatePicker} from '@/components/DatePicker'
import {InfoRow, SettingRow} from '@/components/InfoCard'
import {OutlineButton} from '@/components/OutlineButton'
import {Stepper} from '@/components/Stepper'
import {color} from '@/components/theme'
import {dayText, parseDate} from '@/core/dates'
import {wholeAddress} from '../places/addressText'

interface ArrivalSettingProps {
  arrivalTime: string | undefined
  /** The first day that can be picked. */
  min?: Date
  onPick?: (arrivalTime: string) => void
}

/** When the goods are to be there. */
export const ArrivalSetting = ({arrivalTime, min, onPick}: ArrivalSettingProps) => (
  <SettingRow
    label="到货时间："
    hint="到货时间"
    setter={
      onPick && (
        <DatePicker
          title="到货时间"
          value={parseDate(arrivalTime)}
          min={min}
          onPick={day => onPick(dayText(day))}
        >
          <OutlineButton text="选择" tint={color.link} />
        </DatePicker>
      )
    }
  >
    {arrivalTime}
  </SettingRow>
)

interface AddressSettingProps {
  address: DeliveryAddress | null | undefined
  hint?: string
  /** Opens the host's addresses. */
  onAsk?: () => void
}

/** Where they are to go. */
export const AddressSetting = ({address, hint, onAsk}: AddressSettingProps) => (
  <SettingRow
    label="地址："
    hint={hint}
    setter={onAsk && <OutlineButton text="选择" tint={color.link} onPress={onAsk} />}
  >
    {address && wholeAddress(address)}
  </SettingRow>
)

interface HiredSettingProps {
  label: string
  count: number | undefined
  onChange?: (count: number) => void
}

/** How many of something come with the goods. */
export const HiredSetting = ({label, count = 0, onChange}: HiredSettingProps) => (
  <InfoRow label={label}>
    {onChange ? (
      <View style={styles.stepper}>
        <Stepper
          value={count}
          min={0}
          max={500}
          isWhole
          onChange={(next, most = 0) => onChange(next ?? most)}
        />
      </View>
    ) : (
      count
    )}
  </InfoRow>
)

const styles = StyleSheet.create({
  stepper: {marginTop: -5, marginBottom: 3},
})
