import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {type AttendRestSet, attendRestSet} from '@/api/attendance'
import {closeAfter} from '@/components/closeAfter'
import {Dialog} from '@/components/Dialog'
import {FactRow} from '@/components/Facts'
import {Field, InputField, Unit} from '@/components/Field'
import {MainButton} from '@/components/MainButton'
import {bottomInset} from '@/components/metrics'
import {MonthPicker} from '@/components/MonthPicker'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {usePaged} from '@/components/usePaged'
import {monthText} from '@/core/dates'
import {toast} from '@/core/dialogs'

/** How many days of each month are free. */
export default function AgentAttendManageRestSet() {
  const months = usePaged(attendRestSet.getAgentAttendRestSetList, {}, {refused: false})
  const [isOpen, setOpen] = useState(false)
  const [setting, setSetting] = useState<AttendRestSet>(() => ({
    settingMonth: monthText(new Date()),
    days: 1,
  }))
  const edit = ({settingMonth, days}: AttendRestSet) => {
    setSetting({settingMonth, days})
    setOpen(true)
  }
  const save = useAction(
    async (wanted: AttendRestSet) => {
      await attendRestSet.saveSetting([wanted])
      toast.success('新增成功')
      void months.refresh()
    },
    {on: months},
  )

  return (
    <Screen title="设置每月休息天数">
      <PagedList
        list={months}
        row={month => (
          <FactRow
            facts={[
              [
                ['月份：', month.settingMonth],
                ['休息天数：', month.days],
              ],
            ]}
            onPress={() => edit(month)}
          />
        )}
        keyExtractor={month => month.settingMonth}
      />
      <MainButton text="新增" style={styles.foot} onPress={() => setOpen(true)} />
      {isOpen && (
        <MonthDialog
          setting={setting}
          onChange={setSetting}
          onClose={() => setOpen(false)}
          onDone={() => save(setting)}
        />
      )}
    </Screen>
  )
}

interface MonthDialogProps {
  setting: AttendRestSet
  onChange: (setting: AttendRestSet) => void
  onClose: () => void
  onDone: () => Promise<boolean>
}

/** Asks how many days of a month are free. */
function MonthDialog({setting, onChange, onClose, onDone}: MonthDialogProps) {
  return (
    <Dialog
      visible
      title="新增"
      onClose={onClose}
      actions={[{text: '确定', onPress: () => void closeAfter(onDone(), onClose)}]}
    >
      <MonthPicker
        title="月份"
        value={setting.settingMonth}
        onPick={settingMonth => onChange({...setting, settingMonth})}
      >
        <Field label="月份：" isOpener>
          {setting.settingMonth}
        </Field>
      </MonthPicker>
      <InputField
        label="天数："
        keyboardType="number-pad"
        value={String(setting.days)}
        onChangeText={days => onChange({...setting, days})}
      >
        <Unit text="天" />
      </InputField>
    </Dialog>
  )
}

const styles = StyleSheet.create({
  foot: {marginBottom: gap.m + bottomInset},
})
