import type {World} from '../world'
import {type Account, openAccount} from './records'

/** What every phone of the sample data gets by SMS. */
export const sampleSmsCode = '123456'

/** One account of each role, and more where people of one role have different rights. */
export const samplePhones = {
  顾客: '13800000001',
  厨师: '13800000002',
  商户: '13800000003',
  代理商: '13800000004',
  供应商: '13800000005',
  业务员: '13800000006',
  白金商户: '13800000007',
  多重身份: '13800000008',
  会员: '13800000009',
  供应商经理: '13800000010',
}

type Profile = [nickName: string, portrait: string, more?: Partial<Account>]

const profiles: Record<keyof typeof samplePhones, Profile> = {
  顾客: ['周阿姨', 'aunt-1', {amount: 1286.5}],
  厨师: ['刘师傅', 'cook-2', {amount: 3420}],
  商户: ['向阳超市', 'keeper-2', {amount: 560}],
  代理商: ['衡南服务中心', 'agent-3'],
  供应商: ['湘江食品厂', 'agent-2'],
  业务员: ['何志强', 'agent-5'],
  白金商户: ['万家福批发', 'keeper-5'],
  多重身份: ['谭老板', 'keeper-8'],
  会员: ['彭大姐', 'aunt-4', {roleId: 2, amount: 126}],
  供应商经理: ['李春燕', 'agent-7'],
}

export function sampleAccounts(world: World) {
  for (const [role, [nickName, portrait, more]] of Object.entries(profiles)) {
    openAccount(world, samplePhones[role as keyof typeof samplePhones], {
      password: 'yanxi123',
      nickName,
      wechatAvastar: `/pictures/people/${portrait}.jpg`,
      ...more,
    })
  }
}
