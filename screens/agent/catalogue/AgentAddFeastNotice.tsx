import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {type NoticeForm, notices, NoticeStatus, NoticeType, noticeTypeMap} from '@/api/notices'
import {Field, InputField} from '@/components/Field'
import {InfoCard} from '@/components/InfoCard'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Picker} from '@/components/Picker'
import {Screen} from '@/components/Screen'
import {TextBox} from '@/components/TextBox'
import {gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {tryLater} from '@/components/useChange'
import {useRecord} from '@/components/useRecord'
import {withOpener} from '@/components/withOpener'
import {alert, confirm, toast} from '@/core/dialogs'
import type {ScreenProps} from '../../routes'
import {useNoticeRemoval} from './useNoticeRemoval'
import {useNoticeSender} from './useNoticeSender'

const audiences = Object.values(NoticeType).map(value => ({label: noticeTypeMap[value]!, value}))

const blank: NoticeForm = {title: '', content: '', noticeType: NoticeType.store}

/** Writes a notice. It is a draft from its first save on and closes with its publication. */
export default function AgentAddFeastNotice({
  navigation,
  route,
}: ScreenProps<'agentAddFeastNotice'>) {
  const {callback} = route.params
  const [id, setId] = useState(route.params.id)
  const record = useRecord<NoticeForm>(
    async () => {
      if (!id) return blank
      const notice = await notices.agent.getDetail({noticeId: id})
      // It may have been published though the answer was lost, or by somebody else.
      if (notice.noticeStatus !== NoticeStatus.draft) {
        navigation.replace('agentFeastNoticeDetail', {id, callback})
      }
      return notice
    },
    {loading: id ? undefined : false},
  )
  const [changes, setChanges] = useState<Partial<NoticeForm>>({})
  const {title, content, noticeType} = {...blank, ...record.data, ...changes}
  const change = (patch: Partial<NoticeForm>) => setChanges({...changes, ...patch})

  const on = withOpener(record, callback)
  const leave = () => {
    callback?.()
    navigation.goBack()
  }
  const sendNotice = useNoticeSender(id)
  const send = useAction(
    async (isPublished: boolean) => {
      if (!title) return toast.fail('请输入通知标题')
      if (!content) return toast.fail('请输入通知内容')
      const question = {title: '提示', message: '是否确认发布', verb: '发布'}
      if (isPublished && !(await confirm(question))) return false
      const notice = {title, content, noticeType}
      const sent = await sendNotice({notice, isPublished})
      if (sent.form.isPublished) return void alert('结果', '发布成功').then(leave)
      setId(sent.id)
      record.change(() => sent.form.notice)
      callback?.()
    },
    // After a refusal the form stays: a colleague may have published the notice, and loading it again
    // would take away what was typed.
    {on: {loadAnew: on.loadAnew}, loading: false, lost: tryLater},
  )
  const remove = useNoticeRemoval(on, leave)

  return (
    <Screen
      title={id ? '编辑通知' : '新增通知'}
      rightIcon={id ? 'ios-trash' : undefined}
      rightPress={() => void remove(id!, record.data?.title)}
      retry={record.retry}
    >
      {record.data && (
        <KeyboardScroll>
          <InputField
            label="标题："
            value={title}
            onChangeText={text => change({title: text})}
            placeholder="输入信息标题"
          />
          <InfoCard>
            <TextBox
              lines={10}
              value={content}
              onChangeText={text => change({content: text})}
              placeholder="通知内容"
              aria-label="通知内容"
            />
          </InfoCard>
          <View style={styles.audience}>
            <Picker
              title="范围"
              options={audiences}
              value={[noticeType]}
              onPick={({value}) => change({noticeType: Number(value)})}
            >
              <Field label="范围：" isOpener>
                {noticeTypeMap[noticeType]}
              </Field>
            </Picker>
          </View>
          <MainButton text="保存" isPlain onPress={() => void send(false)} />
          <MainButton text="发布" onPress={() => void send(true)} />
        </KeyboardScroll>
      )}
    </Screen>
  )
}

const styles = StyleSheet.create({audience: {marginTop: gap.m}})
