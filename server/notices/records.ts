import {type AgentNotice, type NoticeForm, NoticeStatus} from '@/api/notices'
import {timeText} from '@/core/dates'
import type {Agent, AgentWorker} from '../agents/records'
import {pick} from '../pick'
import {newId, share, type World} from '../world'

export interface KeptNotice extends AgentNotice {
  agent: Agent
}

export const notices = share((): KeptNotice[] => [])

export function draftNotice(world: World, {agent, username}: AgentWorker, form: NoticeForm) {
  const notice: KeptNotice = {
    id: newId(),
    agent,
    ...form,
    noticeStatus: NoticeStatus.draft,
    createUserName: username,
    publishTime: null,
    cancelTime: null,
  }
  notices(world).push(notice)
  return notice
}

export function publishNotice(notice: KeptNotice, time = new Date()) {
  notice.noticeStatus = NoticeStatus.published
  notice.publishTime = timeText(time)
}

export function revokeNotice(notice: KeptNotice, time = new Date()) {
  notice.noticeStatus = NoticeStatus.revoked
  notice.cancelTime = timeText(time)
}

export const showNotice = (notice: KeptNotice): AgentNotice => ({
  ...pick(notice, 'id', 'title', 'content', 'noticeType', 'noticeStatus'),
  ...pick(notice, 'createUserName', 'publishTime', 'cancelTime'),
})
