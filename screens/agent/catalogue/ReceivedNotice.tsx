import {notices} from '@/api/notices'
import {InfoRow} from '@/components/InfoCard'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {useRecord} from '@/components/useRecord'
import type {ScreenProps} from '../../routes'
import {NoticeCard} from './NoticeCard'

interface ReceivedNoticeProps
  extends Pick<ScreenProps<'cookFeastNoticeDetail' | 'merchantFeastNoticeDetail'>, 'route'> {
  /** Who reads it. */
  role: 'cook' | 'merchant'
}

/** One notice as its readers see it. */
export function ReceivedNotice({route, role}: ReceivedNoticeProps) {
  const {data: notice, retry} = useRecord(() =>
    notices[role].getDetail({noticeId: route.params.id}),
  )
  return (
    <Screen title="通知详情" retry={retry}>
      {notice && (
        <Page>
          <NoticeCard notice={notice}>
            <InfoRow label="发布人：">{notice.createUserName}</InfoRow>
            <InfoRow label="发布时间：">{notice.publishTime}</InfoRow>
          </NoticeCard>
        </Page>
      )}
    </Screen>
  )
}
