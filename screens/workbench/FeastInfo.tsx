import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {FeastLead} from '@/api/feastInfo'
import {DatePicker} from '@/components/DatePicker'
import {AreaField, Field, InputField} from '@/components/Field'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {Segments} from '@/components/Segments'
import {useAction} from '@/components/useAction'
import {useCreation} from '@/components/useCreation'
import {dayText, parseDate} from '@/core/dates'
import {alert, toast} from '@/core/dialogs'
import {isPhone} from '@/core/texts'
import {feastInfo} from '@/models/feastInfo'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'

const blank: Omit<FeastLead, 'address'> = {
  feastType: 0,
  masterName: '',
  masterCellphone: '',
  hasSelectLocation: false,
  latitude: 0,
  longitude: 0,
  cityName: '',
  districtName: '',
  addr: '',
  holdDate: '',
}

const types = [
  {label: '红喜事', value: 0},
  {label: '白喜事', value: 1},
]

const firstDay = new Date(2020, 6, 1)

/** Tells the platform that a family is about to hold a banquet. */
export default function FeastInfo({navigation}: ScreenProps<'FeastInfo'>) {
  const [lead, setLead] = useState(blank)
  const change = (fields: Partial<FeastLead>) => setLead(now => ({...now, ...fields}))

  const {addFeastInfo, getMyInfoPage} = run(feastInfo)
  const create = useCreation(addFeastInfo, {
    list: async () => (await getMyInfoPage({page: 1, pageSize: 10})).list,
  })
  const submit = useAction(async () => {
    const problem = problemOf(lead)
    if (problem) return toast.fail(problem)
    const payload = {...lead, address: lead.addr}
    const {form: reported} = await create(payload)
    // Nobody can change a report: what is new in this one can be sent as another.
    if (reported !== payload) return false
    void alert('谢谢', '谢谢您提供的情报信息，我们将尽快与主家联系').then(() => navigation.goBack())
  })
  return (
    <Screen title="宴席情报">
      <KeyboardScroll>
        <Field label="宴席类型">
          <View style={styles.types}>
            <Segments
              options={types}
              value={lead.feastType}
              onChange={feastType => change({feastType})}
            />
          </View>
        </Field>
        <InputField
          label="主家姓名"
          placeholder="请输入主家姓名"
          value={lead.masterName}
          onChangeText={masterName => change({masterName})}
        />
        <InputField
          label="主家电话"
          placeholder="主家电话"
          keyboardType="number-pad"
          value={lead.masterCellphone}
          onChangeText={masterCellphone => change({masterCellphone})}
        />
        <Field
          label="村镇/小区"
          hint="点击选择"
          onPress={() =>
            navigation.navigate('MapViewSelect', {
              type: 'addAddr',
              setAddr: place => change({...place, hasSelectLocation: true}),
            })
          }
        >
          {lead.poi}
        </Field>
        <AreaField
          label="详细地址"
          lines={2}
          value={lead.addr}
          onChangeText={addr => change({addr})}
        />
        <DatePicker
          title="举办日期"
          min={firstDay}
          value={parseDate(lead.holdDate)}
          onPick={day => change({holdDate: dayText(day)})}
        >
          <Field label="举办日期" hint="选择宴席举办日期" isOpener>
            {lead.holdDate}
          </Field>
        </DatePicker>
        <AreaField
          label="备注信息"
          placeholder="告诉我们的业务员需要注意哪些事情哦"
          value={lead.remark}
          onChangeText={remark => change({remark})}
        />
        <MainButton text="提交" onPress={() => void submit()} />
      </KeyboardScroll>
    </Screen>
  )
}

function problemOf(lead: typeof blank): string | undefined {
  if (!lead.masterName) return '请输入主家姓名'
  if (!isPhone(lead.masterCellphone)) return '请输入11位主家电话'
  if (!lead.hasSelectLocation) return '请选择村镇/小区'
  if (!lead.addr) return '请输入详细地址'
  if (!lead.holdDate) return '请输入举办日期'
}

const styles = StyleSheet.create({
  types: {width: 180},
})
