import {useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import type {FactoryUser} from '@/api/auth'
import {factoryStaff, type StaffMember} from '@/api/factoryStaff'
import {BarButton} from '@/components/BarButton'
import {DatePicker} from '@/components/DatePicker'
import {AreaField, Field, InputField} from '@/components/Field'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Picker} from '@/components/Picker'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useCreation} from '@/components/useCreation'
import {useRemoval} from '@/components/useRemoval'
import {dayText, parseDate} from '@/core/dates'
import {alert} from '@/core/dialogs'
import {supplierRights} from '@/core/rights'
import {useModel} from '@/models/store'
import {PhotoSquare} from '@/parts/photos/PhotoSquare'
import {urlOf} from '@/parts/photos/urlOf'
import {usePhoto} from '@/parts/photos/usePhoto'
import type {ScreenProps} from '../routes'
import {RoleFields} from './RoleFields'

const lost = '❌网络错误，请稍后再试'

/** Some have worked there since before the app's other dates begin. */
const longAgo = new Date(1950, 0, 1)

const sexes = ['男', '女'].map(sex => ({label: sex, value: sex}))

/** Hires somebody, or changes what is known of him until he leaves. */
export default function FactoryStaffManageEdit({
  navigation,
  route,
}: ScreenProps<'factoryStaffManageEdit'>) {
  const {item, callback} = route.params
  const user = useModel('user', ({otherLoginRes}) => otherLoginRes.fatoryUser)
  const [member, setMember] = useState(() => draftOf(item, user))
  const edit = (fields: Partial<StaffMember>) => setMember(now => ({...now, ...fields}))

  const takePhoto = usePhoto()
  const on = {loadAnew: callback, loadInPlace: callback}
  const finish = (message: string) =>
    void alert('提示', message).then(() => {
      navigation.goBack()
      callback?.()
    })
  const create = useCreation(factoryStaff.add, {
    list: async () => (await factoryStaff.getPage({page: 1, pageSize: 999})).list,
    isMadeOf: ({cellphone}, hired) => cellphone === hired.cellphone,
    about: !item,
  })
  const save = useAction(
    async () => {
      if (item) await factoryStaff.update({...member, createTime: '', updateTime: ''})
      else await create(member)
      finish(item ? '更新成功' : '新增成功')
    },
    {on, lost},
  )
  const dismiss = useRemoval(on, {
    ask: {title: '警告', message: '是否确认该员工离职', verb: '离职'},
    send: workerId => factoryStaff.leave({workerId}),
    done: () => finish('离职操作成功'),
    lost,
  })

  const input = (field: TextField, label: string, maxLength = 20) => ({
    label,
    maxLength,
    placeholder: `请输入${label}`,
    value: member[field],
    onChangeText: (text: string) => edit({[field]: text}),
  })
  return (
    <Screen
      title={item ? '编辑职员' : '新增职员'}
      rightView={
        item && <BarButton text="离职" onPress={() => void dismiss(item.id, item.username)} />
      }
    >
      <KeyboardScroll>
        <View style={styles.portrait}>
          <PhotoSquare
            url={urlOf(member)}
            label="头像"
            style={styles.picture}
            onPress={() => void takePhoto(url => edit({fileName: url, domain: '', path: ''}))}
          />
          <Text style={styles.caption}>点击图片上传</Text>
        </View>
        <InputField {...input('username', '姓名')} />
        <InputField {...input('idNumber', '身份证号', 18)} />
        <Picker
          title="性别"
          verb="修改"
          options={sexes}
          value={[member.sex]}
          onPick={({value}) => edit({sex: String(value)})}
        >
          <Field label="性别" isOpener>
            {member.sex}
          </Field>
        </Picker>
        <DatePicker
          title="入职时间"
          min={longAgo}
          value={parseDate(member.workDate)}
          onPick={day => edit({workDate: dayText(day)})}
        >
          <Field label="入职时间" hint="请选择入职时间" isOpener>
            {member.workDate}
          </Field>
        </DatePicker>
        <InputField
          {...input('cellphone', '手机号', 11)}
          label="手机号码"
          keyboardType="number-pad"
        />
        <RoleFields member={member} user={user} onChange={edit} />
        <InputField {...input('jobPost', '职位')} />
        <InputField {...input('jobPostNumber', '职位编号')} />
        <InputField {...input('email', '邮箱')} keyboardType="email-address" />
        <InputField {...input('workerNo', '工号')} />
        <AreaField {...input('description', '备注')} lines={5} />
        <MainButton text="保存" onPress={() => void save()} />
      </KeyboardScroll>
    </Screen>
  )
}

type TextField =
  | 'username'
  | 'idNumber'
  | 'cellphone'
  | 'jobPost'
  | 'jobPostNumber'
  | 'email'
  | 'workerNo'
  | 'description'

const nobody: StaffMember = {
  id: '',
  username: '',
  sex: '男',
  idNumber: '',
  workDate: '',
  cellphone: '',
  userLevel: 1,
  branchId: '',
  factoryName: '',
  jobPost: '',
  jobPostNumber: '',
  email: '',
  workerNo: '',
  description: '',
  deptNo: '',
  domain: '',
  path: '',
  fileName: '',
}

/** A copy to write in. Who is bound to a branch hires for that branch only. */
function draftOf(item: StaffMember | undefined, user: FactoryUser | undefined): StaffMember {
  const {isBoundToBranch} = supplierRights(user)
  const draft = item ?? {...nobody, userLevel: isBoundToBranch ? 3 : 1}
  if (!isBoundToBranch) return {...draft}
  const {id: branchId, factoryName} = user!.factory
  return {...draft, branchId, factoryName}
}

const styles = StyleSheet.create({
  portrait: {padding: gap.l, alignItems: 'center', gap: gap.s, backgroundColor: color.card},
  picture: {width: 100, height: 100},
  caption: {fontSize: font.s, color: color.faint},
})
