import {notices, NoticeStatus, noticeStatusMap, noticeTypeMap} from '@/api/notices'
import {FilterBar, FilterChoice} from '@/components/FilterBar'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {SearchBox} from '@/components/SearchBar'
import {useFiltered} from '@/components/useFiltered'
import type {PageAsk} from '@/core/reply'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../../routes'
import {NoticeRow} from './NoticeRow'

const statuses = [
  {label: '全部', value: 0},
  ...Object.values(NoticeStatus).map(value => ({label: noticeStatusMap[value]!, value})),
]

const load = ({noticeStatus, ...ask}: PageAsk & {noticeStatus: number; title: string}) =>
  notices.agent.getAgentNoticePage({
    ...ask,
    noticeStatus: noticeStatus ? String(noticeStatus) : '',
  })

/** What the agent has written to its stores and cooks. */
export default function AgentFeastNotice({navigation}: ScreenProps<'agentFeastNotice'>) {
  const list = useFiltered(load, {noticeStatus: 0, title: ''}, {refused: false})
  const {filter, edit, search} = list
  const callback = () => void list.refresh()
  const reload = () => void list.loadInPlace()
  return (
    <Screen
      title="通知管理"
      rightIcon="ios-add"
      rightPress={() => navigation.navigate('agentAddFeastNotice', {type: 'add', callback})}
    >
      <FilterBar onSearch={() => search()}>
        <SearchBox
          value={filter.title}
          onChange={title => edit({title})}
          onSearch={() => search()}
          placeholder="请输入标题"
        />
        <FilterChoice
          title="状态"
          options={statuses}
          value={filter.noticeStatus}
          onChange={noticeStatus => edit({noticeStatus})}
          verb="设置"
        />
      </FilterBar>
      <PagedList
        list={list}
        row={notice => (
          <NoticeRow
            notice={notice}
            facts={[
              [
                ['范围：', noticeTypeMap[notice.noticeType]],
                ['状态：', <StatusBadge key="status" of="notice" status={notice.noticeStatus} />],
              ],
              ['发布人：', notice.createUserName],
            ]}
            onPress={() =>
              navigation.navigate('agentFeastNoticeDetail', {id: notice.id, callback: reload})
            }
          />
        )}
      />
    </Screen>
  )
}
