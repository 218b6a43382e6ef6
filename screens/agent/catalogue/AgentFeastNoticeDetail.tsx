import {notices, NoticeStatus, noticeTypeMap} from '@/api/notices'
import {InfoRow} from '@/components/InfoCard'
import {MainButton} from '@/components/MainButton'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {tryLater} from '@/components/useChange'
import {useRecord} from '@/components/useRecord'
import {withOpener} from '@/components/withOpener'
import {alert, confirm} from '@/core/dialogs'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../../routes'
import {NoticeCard} from './NoticeCard'
import {useNoticeRemoval} from './useNoticeRemoval'

const {draft, published, revoked} = NoticeStatus

/** One of the agent's notices, and what can still be done with it. */
export default function AgentFeastNoticeDetail({
  navigation,
  route,
}: ScreenProps<'agentFeastNoticeDetail'>) {
  const {id, callback} = route.params
  const record = useRecord(() => notices.agent.getDetail({noticeId: id}))
  const on = withOpener(record, callback)
  const remove = useNoticeRemoval(on, () => {
    callback?.()
    navigation.goBack()
  })
  const revoke = useAction(
    async () => {
      const question = {title: '提示', message: '是否确认撤回该通知', verb: '撤回'}
      if (!(await confirm(question))) return false
      await notices.agent.revoke({id})
      void alert('结果', '撤回成功')
      await record.loadAnew()
    },
    {on, loading: false, lost: tryLater},
  )

  const notice = record.data
  if (!notice) return <Screen title="通知详情" retry={record.retry} />
  const {noticeStatus} = notice
  return (
    <Screen
      title="通知详情"
      rightIcon={noticeStatus === published ? undefined : 'ios-trash'}
      rightPress={() => void remove(id, notice.title)}
    >
      <Page>
        <NoticeCard notice={notice}>
          <InfoRow label="状态：">
            <StatusBadge of="notice" status={noticeStatus} />
          </InfoRow>
          <InfoRow label="范围：">{noticeTypeMap[notice.noticeType]}</InfoRow>
          <InfoRow label="发布人：">{notice.createUserName}</InfoRow>
          {noticeStatus !== draft && <InfoRow label="发布时间：">{notice.publishTime}</InfoRow>}
          {noticeStatus === revoked && <InfoRow label="撤销时间：">{notice.cancelTime}</InfoRow>}
        </NoticeCard>
        {noticeStatus === published && (
          <MainButton text="撤回" isPlain onPress={() => void revoke()} />
        )}
        {noticeStatus === draft && (
          <MainButton
            text="编辑"
            onPress={() => navigation.replace('agentAddFeastNotice', {type: 'edit', id, callback})}
          />
        )}
      </Page>
    </Screen>
  )
}
