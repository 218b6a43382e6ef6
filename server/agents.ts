import type {Worker} from '@/api/agent'
import type {PlaceAsk} from '@/api/common'
import {samplePhones} from './accounts'
import {servedDistricts} from './catalogue'

const seats: Record<string, string> = {
  衡南县: '云集街道云集大道88号',
  蒸湘区: '红湘街道解放大道16号',
}

/** The service centre that answers for a district's orders, as orders name it. */
export function agentOf({districtName}: Pick<PlaceAsk, 'districtName'>) {
  const {serviceTel} =
    servedDistricts.find(served => served.districtName === districtName) ?? servedDistricts[0]
  return {
    agentName: `${districtName}服务中心`,
    agentAddr: `${districtName}${seats[districtName] ?? ''}`,
    agentCellphone: serviceTel,
  }
}

/** Who works for the sample agent; the first is the agent's own account. */
export const workers: Worker[] = [
  {userId: 401, username: '陈建国', cellphone: samplePhones.代理商},
  {userId: 402, username: '何志强', cellphone: '13807340402'},
  {userId: 403, username: '廖晓燕', cellphone: '13807340403'},
  {userId: 404, username: '唐海军', cellphone: '13807340404'},
]
