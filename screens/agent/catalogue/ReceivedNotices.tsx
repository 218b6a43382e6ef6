import {notices} from '@/api/notices'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {usePaged} from '@/components/usePaged'
import type {ScreenProps} from '../../routes'
import {NoticeRow} from './NoticeRow'

interface ReceivedNoticesProps
  extends Pick<ScreenProps<'cookFeastNotice' | 'merchantFeastNotice'>, 'navigation'> {
  /** Who reads them. */
  role: 'cook' | 'merchant'
}

/** What the agent has published for its cooks, or for its stores. */
export function ReceivedNotices({navigation, role}: ReceivedNoticesProps) {
  const list = usePaged(notices[role].getMyAgentNoticePage, {}, {refused: false})
  return (
    <Screen title="通知管理">
      <PagedList
        list={list}
        row={notice => (
          <NoticeRow
            notice={notice}
            facts={[
              ['发布人：', notice.createUserName],
              ['发布时间：', notice.publishTime],
            ]}
            onPress={() => navigation.navigate(`${role}FeastNoticeDetail`, {id: notice.id})}
          />
        )}
      />
    </Screen>
  )
}
