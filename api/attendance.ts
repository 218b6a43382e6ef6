import type {Texts} from '@/core/codes'
import type {PageAsk, PageOf} from '@/core/reply'
import type {Id, PointAsk} from './common'
import {post, postJson} from './operation'

/** The company's rules for clocking in. */
export interface AttendBaseParam {
  /** The working day, "08:30" to "17:30". */
  signInTime: string
  signOutTime: string
  /** Where one clocks in, and from how many metres around. */
  address: string
  longitude: number
  latitude: number
  distance: number | string
  /** How many forgotten signs somebody may make up for in a month. */
  repairCount: number | string
}

/** How many days of a month, "2026-05", are free. */
export interface AttendRestSet {
  settingMonth: string
  days: number | string
}

/** Where a sign is made: at the company or out in the field. */
export const SignType = {company: 10, outside: 20} as const

/** A sign is late when somebody comes late or leaves early; an approved application makes up for it. */
export const SignResult = {onTime: 10, late: 20, madeUp: 30, missing: 40} as const

/** The two signs of a day, by how the fields about them begin. */
export type DayPart = 'signIn' | 'signOut'

export interface Sign {
  /** Empty or `missing` while there is none. */
  Result: number | null
  Time: string | null
  Type: number | null
  Address: string | null
  Longitude: number | null
  Latitude: number | null
  Description: string | null
  Img: string | null
}

export type SignFields<Part extends DayPart> = {
  [Field in keyof Sign as `${Part}${Field}`]: Sign[Field]
}

/** What one person's day looks like. */
export interface AttendInfo extends SignFields<'signIn'>, SignFields<'signOut'> {
  id: Id
  agentUserId: Id
  agentUserName: string
  agentUserImgUrl: string | null
  attendDate: string
}

export interface AttendInfoDetail extends AttendInfo {
  repairApplies: AttendRepairApply[]
}

/** One person's month in days. */
export interface AttendMonthTotal {
  agentUserId: Id
  agentUserName: string
  signInDays: number
  signInLateDays: number
  signInRepairDays: number
  noSignInDays: number
  signOutDays: number
  signOutEarlyDays: number
  signOutRepairDays: number
  noSignOutDays: number
  leaveDays: number
}

/** The states of an application to make up for a sign, and of one for leave. */
export const ApplyStatus = {inAudit: 10, approved: 20, rejected: 30, withdrawn: 40} as const

interface Audit {
  checkUserName: string | null
  checkTime: string | null
  checkNote: string | null
}

/** Which sign of a day an application makes up for. */
export const RepairType = {signIn: 10, signOut: 20} as const

/** Asks for a forgotten sign to count. */
export interface AttendRepairApply extends Audit {
  id: Id
  attendInfoId: Id
  agentUserId: Id
  agentUserName: string
  repairType: number
  repairTime: string
  repairStatus: number
  remark: string
  /** Where the applicant stood when applying. */
  address: string
  longitude: number
  latitude: number
  imgUrl: string
  createTime: string
}

export const repairStatusMap: Texts<typeof ApplyStatus> = {
  10: '待审核',
  20: '审核通过',
  30: '审核退回',
  40: '已撤销',
}

/** Asks for some days off. */
export interface AttendLeave extends Audit {
  id: Id
  agentUserId: Id
  agentUserName: string
  beginTime: string
  endTime: string
  leaveDays: number
  leaveType: number
  imgUrl: string
  reason: string
  status: number
  createTime: string
}

export const LeaveTypeMap: Texts = {
  10: '事假',
  20: '调休',
  30: '病假',
  40: '年假',
  50: '婚假',
  60: '产假',
  70: '陪产假',
}

export const LeaveTypeArr = Object.entries(LeaveTypeMap).map(([value, label]) => ({
  value: Number(value),
  label: label!,
}))

export const LeaveStatusMap: Texts<typeof ApplyStatus> = {
  10: '待审核',
  20: '审批通过',
  30: '审批拒绝',
  40: '已撤消',
}

export interface SignAsk extends PointAsk {
  address: string
  imgUrl: string
  description: string
  signType: number
}

export interface RepairAsk extends PointAsk {
  address: string
  attendInfoId: Id
  /** "2026-05-01 08:30". */
  repairTime: string
  repairType: number
  imgUrl: string
  remark: string
}

export interface LeaveAsk
  extends Pick<
    AttendLeave,
    'beginTime' | 'endTime' | 'leaveDays' | 'leaveType' | 'imgUrl' | 'reason'
  > {
  /** The application that changes; empty for a new one. */
  applyId: Id
}

interface Decision {
  applyId: Id
  checkNote: string
}

export const attendBaseParam = {
  getAgentAttendBaseParam: post<object, AttendBaseParam | null>(
    '/agent/attendBaseParam/getAgentAttendBaseParam',
  ),
  saveBaseSetting: post<AttendBaseParam>('/agent/attendBaseParam/saveBaseSetting'),
}

export const attendRestSet = {
  getAgentAttendRestSetList: post<PageAsk, PageOf<AttendRestSet>>(
    '/agent/attendRestSet/getAgentAttendRestSetList',
    {list: []},
  ),
  saveSetting: postJson<AttendRestSet[]>('/agent/attendRestSet/saveSetting'),
}

export const attendInfo = {
  signIn: post<SignAsk>('/agent/attendInfo/signIn'),
  signOut: post<SignAsk>('/agent/attendInfo/signOut'),
  getAgentAttendInfo: post<{userId: Id; workDate: string}, AttendInfo | null>(
    '/agent/attendInfo/getAgentAttendInfo',
  ),
  /** An empty month or person means all that one may see. */
  getAgentAttendInfoPage: post<{attendMonth: string; userId: Id} & PageAsk, PageOf<AttendInfo>>(
    '/agent/attendInfo/getAgentAttendInfoPage',
    {list: []},
  ),
  getAgentAttendInfoTotalPage: post<{attendMonth: string} & PageAsk, PageOf<AttendMonthTotal>>(
    '/agent/attendInfo/getAgentAttendInfoTotalPage',
    {list: []},
  ),
  getAgentAttendInfoDetail: post<{attendInfoId: Id}, AttendInfoDetail>(
    '/agent/attendInfo/getAgentAttendInfoDetail',
    {repairApplies: []},
  ),
}

export const attendRepairApply = {
  getAgentAttendRepairApplyPage: post<{realName: string} & PageAsk, PageOf<AttendRepairApply>>(
    '/agent/attendRepairApply/getAgentAttendRepairApplyPage',
    {list: []},
  ),
  getAgentAttendRepairApplyDetail: post<{attendRepairId: Id}, AttendRepairApply>(
    '/agent/attendRepairApply/getAgentAttendRepairApplyDetail',
  ),
  add: post<RepairAsk>('/agent/attendRepairApply/add'),
  cancel: post<{applyId: Id}>('/agent/attendRepairApply/cancel'),
  approve: post<Decision>('/agent/attendRepairApply/approve'),
  reject: post<Decision>('/agent/attendRepairApply/reject'),
}

export const attendLeave = {
  getAgentOrderPage: post<{realName: string} & PageAsk, PageOf<AttendLeave>>(
    '/agent/attendLeave/getAgentAttendLeavePage',
    {list: []},
  ),
  getAgentAttendLeaveDetail: post<{leaveId: Id}, AttendLeave>(
    '/agent/attendLeave/getAgentAttendLeaveDetail',
  ),
  add: post<LeaveAsk>('/agent/attendLeave/add'),
  modify: post<LeaveAsk>('/agent/attendLeave/modify'),
  cancel: post<{applyId: Id}>('/agent/attendLeave/cancel'),
  approve: post<Decision>('/agent/attendLeave/approve'),
  reject: post<Decision>('/agent/attendLeave/reject'),
}
