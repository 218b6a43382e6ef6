import type {Id} from '@/api/common'
import {
  type NoticeForm,
  notices as api,
  NoticeStatus,
  NoticeType,
  noticeTypeMap,
} from '@/api/notices'
import {type Agent, agentFor, type AgentWorker} from '../agents/records'
import {find, need, numberOf, pageOf, refuse, textOf, type Wire} from '../requests'
import {type Handler, signedInAs} from '../service'
import {takeOut, type World} from '../world'
import {
  draftNotice,
  type KeptNotice,
  notices,
  publishNotice,
  revokeNotice,
  showNotice,
} from './records'

const {draft, published} = NoticeStatus

/** The newest first. */
const noticesOf = (world: World, agent: Agent) =>
  notices(world)
    .filter(notice => notice.agent === agent)
    .reverse()

const ownNotice = (world: World, {agent}: AgentWorker, ask: Wire<{id: Id}>) =>
  find(noticesOf(world, agent), need(ask, 'id'), '通知')

function readForm(ask: Wire<NoticeForm>): NoticeForm {
  const noticeType = numberOf(ask, 'noticeType')
  if (!noticeTypeMap[noticeType]) throw refuse('通知范围不正确')
  return {title: need(ask, 'title'), content: need(ask, 'content'), noticeType}
}

function ownDraft(world: World, worker: AgentWorker, ask: Wire<{id: Id}>): KeptNotice {
  const notice = ownNotice(world, worker, ask)
  if (notice.noticeStatus !== draft) throw refuse('只有草稿可以修改')
  return notice
}

/** Stores and cooks read what the agent of their district has published for them. */
function reading(role: 'merchant' | 'cook', noticeType: number): Handler[] {
  const {getMyAgentNoticePage, getDetail} = api[role]
  const readable = (world: World, reader: {cityName: string; districtName: string}) =>
    noticesOf(world, agentFor(world, reader)).filter(
      notice => notice.noticeType === noticeType && notice.noticeStatus === published,
    )
  return [
    signedInAs(role, getMyAgentNoticePage, (ask, reader, world) =>
      pageOf(readable(world, reader).map(showNotice), ask),
    ),
    signedInAs(role, getDetail, (ask, reader, world) =>
      showNotice(find(readable(world, reader), need(ask, 'noticeId'), '通知')),
    ),
  ]
}

export const noticeHandlers: Handler[] = [
  signedInAs('agent', api.agent.getAgentNoticePage, (ask, {agent}, world) => {
    const [status, title] = [textOf(ask, 'noticeStatus'), textOf(ask, 'title').trim()]
    const found = noticesOf(world, agent).filter(
      notice => (!status || String(notice.noticeStatus) === status) && notice.title.includes(title),
    )
    return pageOf(found.map(showNotice), ask)
  }),
  signedInAs('agent', api.agent.getDetail, (ask, {agent}, world) =>
    showNotice(find(noticesOf(world, agent), need(ask, 'noticeId'), '通知')),
  ),
  signedInAs(
    'agent',
    api.agent.add,
    (ask, worker, world) => draftNotice(world, worker, readForm(ask)).id,
  ),
  signedInAs('agent', api.agent.update, (ask, worker, world) => {
    Object.assign(ownDraft(world, worker, ask), readForm(ask))
  }),
  signedInAs('agent', api.agent.publish, (ask, worker, world) => {
    const form = readForm(ask)
    const notice = textOf(ask, 'id')
      ? ownDraft(world, worker, ask)
      : draftNotice(world, worker, form)
    publishNotice(Object.assign(notice, form))
  }),
  signedInAs('agent', api.agent.revoke, (ask, worker, world) => {
    const notice = ownNotice(world, worker, ask)
    if (notice.noticeStatus !== published) throw refuse('只有已发布的通知可以撤回')
    revokeNotice(notice)
  }),
  signedInAs('agent', api.agent.del, (ask, worker, world) => {
    const notice = ownNotice(world, worker, ask)
    if (notice.noticeStatus === published) throw refuse('请先撤回通知')
    takeOut(notices(world), [notice])
  }),
  ...reading('merchant', NoticeType.store),
  ...reading('cook', NoticeType.cook),
]
