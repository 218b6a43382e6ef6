import {hasBranch, StaffRole} from '@/api/factoryStaff'
import {dayText, timeText} from '@/core/dates'
import {daysAgo} from '../daysAgo'
import type {World} from '../world'
import {type Factory, factories, factoryWorkers} from './records'
import {branchesOf, staff} from './staff'

const {manager, accountant, cashier, storekeeper, dispatcher, salesman} = StaffRole

const posts: Record<number, string> = {
  [StaffRole.owner]: '总经理',
  [manager]: '区域经理',
  [accountant]: '主办会计',
  [cashier]: '出纳',
  [storekeeper]: '冷库仓管',
  [dispatcher]: '配送调度',
  [salesman]: '渠道业务',
}

const roles = [salesman, storekeeper, salesman, dispatcher, accountant, salesman, cashier, manager]
const families = ['阳', '廖', '旷', '邹', '龙', '贺', '谢']
const givenNames = ['小勇', '翠英', '志平', '美玲', '光明', '冬梅']

function add(world: World, factory: Factory, member: [string, string, number, number]) {
  const [username, cellphone, roleId, userLevel] = member
  const turn = staff(world).length
  const branches = branchesOf(factory)
  const branch = hasBranch(roleId) ? branches[turn % branches.length] : {id: '', factoryName: ''}
  const hired = daysAgo(1900 - turn * 47)
  const isWoman = /[英玲梅燕]$/.test(username)
  const birthday = dayText(new Date(1966 + ((turn * 7) % 31), turn % 12, 1 + ((turn * 5) % 28)))
  staff(world).push({
    id: 7301 + turn,
    factory,
    username,
    cellphone,
    roleId,
    userLevel,
    sex: isWoman ? '女' : '男',
    idNumber: `430422${birthday.replaceAll('-', '')}00${isWoman ? 2 : 1}X`,
    workDate: dayText(hired),
    branchId: branch.id,
    factoryName: branch.factoryName,
    jobPost: posts[roleId],
    jobPostNumber: `GW${roleId}0${turn % 10}`,
    email: '',
    workerNo: `XJ${String(turn + 1).padStart(3, '0')}`,
    description: turn % 6 === 0 ? '持有冷链运输上岗证' : '',
    deptNo: '',
    domain: turn % 4 === 3 ? '' : '/pictures',
    path: turn % 4 === 3 ? '' : '/people/',
    fileName: turn % 4 === 3 ? '' : `agent-${3 * turn + (isWoman ? 1 : 2)}.jpg`,
    status: turn > 2 && turn % 9 === 5 ? 'N' : 'Y',
    createTime: timeText(hired),
    updateTime: timeText(hired),
  })
}

/** Who works for the sample supplier: those with an account first. */
export function sampleStaff(world: World) {
  const [factory] = factories(world)
  for (const {account, realName, userLevel, factory: own} of factoryWorkers(world)) {
    const role = userLevel.id === 1 ? StaffRole.owner : manager
    if (own === factory) add(world, factory, [realName, account.cellphone, role, userLevel.id])
  }
  for (let turn = 0; turn < 36; turn += 1) {
    const name = families[turn % families.length] + givenNames[turn % givenNames.length]
    const phone = `138073411${String(turn).padStart(2, '0')}`
    add(world, factory, [name, phone, roles[turn % roles.length], 3])
  }
}
