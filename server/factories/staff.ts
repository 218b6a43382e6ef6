import {
  type Branch,
  factoryStaff,
  hasBranch,
  type StaffMember,
  StaffRole,
  userRoleMap,
} from '@/api/factoryStaff'
import {UserType} from '@/core/codes'
import {timeText} from '@/core/dates'
import {accountOf, openAccount} from '../accounts/records'
import {leaveRole, partnerIn} from '../partners'
import {pick} from '../pick'
import {find, need, numberOf, pageOf, phoneOf, refuse, textOf, type Wire} from '../requests'
import {type Handler, signedInAs} from '../service'
import {newId, share, type World} from '../world'
import {type Factory, type FactoryWorker, factoryWorkers} from './records'

export interface KeptStaff extends StaffMember {
  factory: Factory
}

/** Who works for the suppliers, and who has. */
export const staff = share((): KeptStaff[] => [])

export const branchesOf = ({id, factoryName, shortName}: Factory): Branch[] => [
  {id, factoryName},
  ...['城区', '南岳', '耒阳'].map((place, index) => ({
    id: Number(id) * 10 + index,
    factoryName: `${shortName}${place}办事处`,
  })),
]

const levelNames: Record<number, string> = {1: '总经理', 2: '经理', 3: '职员'}

/** Whoever works for a supplier finds its tools in the app. */
function letIn(world: World, {cellphone, username, userLevel, factory}: KeptStaff) {
  const account = openAccount(world, cellphone, {nickName: username})
  const known = partnerIn.factory(world, account)
  if (known?.factory === factory) known.realName = username
  if (known) return
  factoryWorkers(world).push({
    account,
    factory,
    realName: username,
    userLevel: {id: userLevel, name: levelNames[userLevel] ?? ''},
  })
}

function lockOut(world: World, {cellphone, factory}: KeptStaff) {
  const account = accountOf(world, cellphone)
  if (!account || partnerIn.factory(world, account)?.factory !== factory) return
  leaveRole(world, account, UserType.factory)
}

const texts = [
  'idNumber',
  'jobPost',
  'jobPostNumber',
  'email',
  'workerNo',
  'description',
  'deptNo',
  'domain',
  'path',
  'fileName',
] as const

function readMember(world: World, factory: Factory, form: Wire<StaffMember>, id: string) {
  const username = textOf(form, 'username').trim()
  const roleId = Number(textOf(form, 'roleId'))
  if (!username) throw refuse('请输入姓名')
  const cellphone = phoneOf(form, 'cellphone')
  if (!userRoleMap[roleId]) throw refuse('请选择角色')
  const isKnown = staff(world).some(
    other => other.status === 'Y' && other.cellphone === cellphone && String(other.id) !== id,
  )
  if (isKnown) throw refuse('该手机号已经是职员')
  const branch = hasBranch(roleId)
    ? branchesOf(factory).find(each => String(each.id) === textOf(form, 'branchId'))
    : {id: '', factoryName: ''}
  if (!branch) throw refuse('请选择办事处')
  return {
    ...Object.fromEntries(texts.map(field => [field, textOf(form, field)])),
    username,
    cellphone,
    roleId,
    sex: need(form, 'sex'),
    workDate: textOf(form, 'workDate'),
    userLevel: numberOf(form, 'userLevel'),
    branchId: branch.id,
    factoryName: branch.factoryName,
    updateTime: timeText(new Date()),
  } as Omit<StaffMember, 'id'>
}

const showMember = (member: KeptStaff): StaffMember => ({
  ...pick(member, 'id', 'username', 'cellphone', 'sex', 'roleId', 'userLevel', 'workDate'),
  ...pick(member, 'branchId', 'factoryName', 'status', 'createTime', 'updateTime'),
  ...pick(member, ...texts),
})

const ownStaff = (world: World, factory: Factory) =>
  staff(world).filter(member => member.factory === factory)

type Ranked = Pick<StaffMember, 'cellphone' | 'roleId' | 'userLevel'>

/** The owner comes before the managers, they before all others; then it goes by level. */
const rankOf = ({roleId = StaffRole.salesman, userLevel}: Omit<Ranked, 'cellphone'>) =>
  Math.min(roleId, StaffRole.accountant) * 10 + userLevel

/** The founder isn't on the staff list: he may decide about everybody. */
const founder = {roleId: StaffRole.owner, userLevel: 1}

/**
 * Nobody decides about those above him, nor puts anybody there. He doesn't lower himself either:
 * nothing would lead him back.
 */
function checkRank(world: World, {factory, account}: FactoryWorker, ...members: Ranked[]) {
  const isSelf = ({cellphone}: Ranked) => cellphone === account.cellphone
  const own = rankOf(
    ownStaff(world, factory).find(member => member.status === 'Y' && isSelf(member)) ?? founder,
  )
  if (members.some(member => rankOf(member) < own)) throw refuse('您的级别不能执行此操作')
  if (members.some(member => isSelf(member) && rankOf(member) > own)) {
    throw refuse('不能降低自己的级别')
  }
}

export const staffHandlers: Handler[] = [
  signedInAs('factory', factoryStaff.getPage, (ask, worker, world) =>
    pageOf(ownStaff(world, worker.factory).map(showMember), ask),
  ),
  signedInAs('factory', factoryStaff.add, (ask, worker, world) => {
    const {factory} = worker
    const member = {...readMember(world, factory, ask, ''), id: newId()}
    checkRank(world, worker, member)
    const hired = {...member, factory, status: 'Y', createTime: member.updateTime}
    staff(world).unshift(hired)
    letIn(world, hired)
  }),
  signedInAs('factory', factoryStaff.update, (ask, worker, world) => {
    const {factory, account} = worker
    const known = find(ownStaff(world, factory), need(ask, 'id'), '职员')
    if (known.status !== 'Y') throw refuse('该职员已离职')
    const member = readMember(world, factory, ask, String(known.id))
    checkRank(world, worker, known, member)
    if (member.cellphone !== known.cellphone) {
      // He logs in with this number: a change would lock him out.
      if (known.cellphone === account.cellphone) throw refuse('不能修改自己的手机号码')
      lockOut(world, known)
    }
    letIn(world, Object.assign(known, member))
  }),
  signedInAs('factory', factoryStaff.leave, (ask, worker, world) => {
    const member = find(ownStaff(world, worker.factory), need(ask, 'workerId'), '职员')
    if (member.cellphone === worker.account.cellphone) throw refuse('不能将自己设为离职')
    checkRank(world, worker, member)
    if (member.status !== 'Y') return
    lockOut(world, member)
    member.status = 'N'
  }),
  signedInAs('factory', factoryStaff.getBranchList, (_, {factory}) => branchesOf(factory)),
]
