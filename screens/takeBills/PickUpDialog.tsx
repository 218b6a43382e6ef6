import {StyleSheet, Text, View} from 'react-native'
import {closeAfter} from '@/components/closeAfter'
import {DatePicker} from '@/components/DatePicker'
import {Dialog} from '@/components/Dialog'
import {Icon} from '@/components/Icon'
import {color, font, gap, radius} from '@/components/theme'
import {TimePicker} from '@/components/TimePicker'
import {dayText, parseDate} from '@/core/dates'
import {toast} from '@/core/dialogs'

/** A day as "YYYY-MM-DD", empty until it is picked, and a time as "HH:mm". */
export interface PickUpTime {
  day: string
  clock: string
}

interface PickUpDialogProps {
  time: PickUpTime
  onChange: (time: PickUpTime) => void
  onClose: () => void
  /** Confirms the bill; the dialog closes when that is done. */
  onDone: () => Promise<boolean>
}

/** Asks when the goods of a bill are to be taken, from today on. It is there as long as it is drawn. */
export function PickUpDialog({time, onChange, onClose, onDone}: PickUpDialogProps) {
  const take = () => {
    if (time.day) void closeAfter(onDone(), onClose)
    else toast.fail('请选择收货/提货日期')
  }
  return (
    <Dialog visible title="确认提货单" onClose={onClose} actions={[{text: '确定', onPress: take}]}>
      <Text style={styles.label}>收货/提货日期：</Text>
      <DatePicker
        title="收货/提货日期"
        min={parseDate(dayText(new Date()))}
        value={parseDate(time.day)}
        onPick={day => onChange({...time, day: dayText(day)})}
      >
        <Field text={time.day} hint="收货/提货日期" />
      </DatePicker>
      <Text style={styles.label}>收货/提货时间：</Text>
      <TimePicker
        title="收货/提货时间"
        value={time.clock}
        onPick={clock => onChange({...time, clock})}
      >
        <Field text={time.clock} />
      </TimePicker>
    </Dialog>
  )
}

const Field = ({text, hint}: {text: string; hint?: string}) => (
  <View style={styles.field}>
    <Text style={[styles.text, !text && styles.hint]}>{text || hint}</Text>
    <Icon name="ios-calendar" size={18} color={color.faint} />
  </View>
)

const styles = StyleSheet.create({
  label: {marginBottom: gap.xs, fontSize: font.m, lineHeight: 20, color: color.soft},
  field: {
    height: 40,
    marginBottom: gap.m,
    paddingHorizontal: gap.m,
    borderRadius: radius.s,
    backgroundColor: color.page,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  text: {fontSize: font.m, color: color.text},
  hint: {color: color.hint},
})
