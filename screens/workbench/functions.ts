import type {WorkbenchFunctionIcon} from '@/api/workbench'
import {type For, UserType} from '@/core/codes'
import {openPartnerPage, RNOldappInterface} from '@/core/device/RNOldappInterface'
import {toast} from '@/core/dialogs'
import {stateOf} from '@/models/store'
import type {ScreenProps} from '../routes'

/** The screen or the native page behind a function that the app knows by its name. */
const functions = {
  [UserType.factory]: {
    我的经销商: () => RNOldappInterface.assigneSalesman(),
    工作规划: () => RNOldappInterface.ywy_gzgh({}),
    销售作业: () => RNOldappInterface.ywy_xszy({}),
    考勤打卡: () => RNOldappInterface.ywy_attend({}),
    客户管理: 'factoryAgentSupplier',
    结算明细: 'FactoryFactoryBalanceTotal',
    订单管理: 'factoryAgentOrderManage',
    职员管理: 'factoryStaffManageList',
    商品管理: 'factoryProdManageList',
  },
  [UserType.agent]: {
    考勤打卡: 'AgentAttendManageSignPage',
    门店拜访: () =>
      RNOldappInterface.ywy_vist({userLevel: stateOf('user').otherLoginRes.agUser!.userLevel.id}),
    宴席订单: 'AgentFeast',
    供应商管理: 'agentAgentSupplier',
    外勤考勤: 'AgentAttendManage',
    宴席管理: 'feastBatchPage',
    门店管理: 'AgentMerchant',
    厨师管理: 'AgentCookManageIndex',
    客户拜访: 'AgentCustVisitMap',
    财务管理: 'AgentFinance',
  },
  [UserType.merchant]: {
    采购管理: () => RNOldappInterface.openMcMainPage(),
    宴席管理: 'MerchantFeast',
  },
} as const satisfies For<Omit<typeof UserType, 'customer' | 'member' | 'chef'>, object>

type Target = {
  [Role in keyof typeof functions]: (typeof functions)[Role][keyof (typeof functions)[Role]]
}[keyof typeof functions]

const known: Partial<Record<number, Partial<Record<string, Target>>>> = functions

/** Opens a function of a role, wherever it lies. */
export function openFunction(
  {name, value}: WorkbenchFunctionIcon,
  userType: number,
  {navigate}: ScreenProps<'WorkbenchTab'>['navigation'],
) {
  const target = known[userType]?.[name]
  // The supplier's goods have moved into the app, whatever address the server still gives.
  if (value !== '#' && target !== 'factoryProdManageList') openPartnerPage(value)
  else if (typeof target === 'string') navigate(target)
  else if (target) target()
  else if (userType === UserType.merchant) toast.info('功能开发中， 请稍后再试')
}
