import type {Texts} from '@/core/codes'
import type {PageAsk, PageOf} from '@/core/reply'
import type {Id, StoredImage} from './common'
import {post} from './operation'

export const PayWay = {cash: 10, online: 20} as const

export const payWayMap: Texts<typeof PayWay> = {10: '现金', 20: '网上支付'}

/** What an agent and a supplier agree on. */
export interface Terms {
  payWay: number
  /** They settle every so many days, from this day on: "2026-05-01". */
  balanceDays: number
  balanceStart: string
  distributionWay: number
  /** Where the goods change hands, unless they are sent: a place on the map, and how to find it. */
  poi: string
  latitude: number
  longitude: number
  cityName: string
  districtName: string
  address: string
  remark: string
}

/** The two sides of a relation, as their records name them. */
export interface Parties {
  agentName: string
  agentAddress: string
  agentCellphone: string
  agentChargePerson: string
  factoryName: string
  factoryAddress: string
  factoryCellphone: string
  factoryTelephone: string
  /** The person to talk to. */
  factoryLegalPerson: string
}

/** Somebody from whom an agent buys. What it is follows from which of the two ids it has. */
export interface AgentSupplier extends Parties, Terms {
  id: Id
  /** A supplier of the platform. */
  factoryId: Id | null
  /** One of the agent's own warehouses. */
  repositoryId: Id | null
  agentRepository: AgentRepository | null
  /** The agent's own note on a supplier that is not on the platform. */
  agentRemark: string
  createTime: string
}

export interface AgentRepository {
  id: Id
  repositoryNo: string
  repositoryLevelName: string
  repositoryName: string
  address: string
  phone: string
  note: string
}

/** Who asks for what. */
export const ApplyType = {
  agentBinds: 10,
  factoryBinds: 20,
  agentChanges: 30,
  factoryChanges: 40,
} as const

export const applyTypeMap: Texts<typeof ApplyType> = {
  10: '代理商申请绑定',
  20: '供应商申请绑定',
  30: '代理商修改绑定',
  40: '供应商修改绑定',
}

export const SupplierApplyStatus = {open: 10, approved: 20, rejected: 30} as const

export const supplierApplyStatusMap: Texts<typeof SupplierApplyStatus> = {
  10: '待审核',
  20: '审核通过',
  30: '审核拒绝',
}

/** One side asks the other for a relation, or for other terms. */
export interface AgentSupplierApply extends Parties, Terms {
  id: Id
  type: number
  status: number
  /** What a change would change, in words. */
  modifyesc: string
  createTime: string
}

/** Both sides look after their relations in the same way, each under its own prefix. */
const relationsOf = <Partner extends object>(side: 'agent' | 'factory') => ({
  revoke: post<{agentSupplierId: Id}>(`/${side}/agentSupplier/revoke`),
  /** Asks the other side for new terms. */
  update: post<Terms & {agentSupplierId: Id}>(`/${side}/agentSupplier/update`),
  getApplyPage: post<PageAsk, PageOf<AgentSupplierApply>>(
    `/${side}/agentSupplierApply/getAgentSupplierApplyPage`,
    {list: []},
  ),
  applyAdd: post<Terms & Partner>(`/${side}/agentSupplierApply/add`),
  applyApprove: post<{applyId: Id}>(`/${side}/agentSupplierApply/approve`),
  applyReject: post<{applyId: Id}>(`/${side}/agentSupplierApply/reject`),
})

/** What an agent writes down about a supplier that can't speak for itself. */
export interface SupplierContact {
  supplierName: string
  supplierCellphone: string
  realName: string
  supplierAddress: string
}

/** The terms with somebody who is not on the platform; a change leaves the first day as it is. */
type UnrelatedTerms = Omit<Terms, 'remark' | 'balanceStart'> & {agentRemark: string}

/** What a supplier's goods are for. Each list of suppliers has words of its own for it. */
export const SupplierType = {ordinary: 10, feast: 20, both: 30} as const

/** A supplier of the platform, as agents find it. */
export interface RegisteredSupplier {
  id: Id
  factoryName: string
  address: string
  legalPerson: string
  cellphone: string
  telephone: string
  supplierType: number
  latitude: number
  longitude: number
}

/** What a supplier sells to agents. Counts and prices are in its sales unit. */
export interface FactoryProduct {
  id: Id
  name: string
  specification: string
  imgs: StoredImage[]
  units: {id: Id; unitName: string}[]
  /** Which of the units is the sales unit. */
  startBatchUnit: Id
  minValue: number | null
  minBatchPrice: number | null
  updateTime: string
  priceOperateLogs: {createTime: string; minBatchPrice: number}[]
}

/** The agent's suppliers. */
export const agentSupplier = {
  ...relationsOf<{factoryId: Id}>('agent'),
  getPage: post<PageAsk & {supplierType?: number; supplierName?: string}, PageOf<AgentSupplier>>(
    '/agent/agentSupplier/getAgentSupplierPage',
    {list: []},
  ),
  addUnrelatedSupplier: post<SupplierContact & UnrelatedTerms & {balanceStart: string}>(
    '/agent/agentSupplier/addUnrelatedSupplier',
  ),
  updateUnrelatedSupplier: post<SupplierContact & UnrelatedTerms & {agentSupplierId: Id}>(
    '/agent/agentSupplier/updateUnrelatedSupplier',
  ),
  addRepositorySupplier: post<SupplierContact & {repositoryId: Id}>(
    '/agent/agentSupplier/addRepositorySupplier',
  ),
  updateRepositorySupplier: post<SupplierContact & {agentSupplierId: Id}>(
    '/agent/agentSupplier/updateRepositorySupplier',
  ),
  getSupplierList: post<{factoryName: string; supplierType: number | ''}, RegisteredSupplier[]>(
    '/agent/agentSupplier/getSupplierList',
    [],
  ),
  getAgentRepositoryList: post<object, AgentRepository[]>(
    '/agent/agentRepository/getAgentRepositoryList',
    [],
  ),
  getFactoryProductPage: post<
    PageAsk & {factoryId: Id; productName: string},
    PageOf<FactoryProduct>
  >('/agent/factoryProduct/getFactoryProductPage', {
    list: [{imgs: [], units: [], priceOperateLogs: []}],
  }),
}

/** An agent, as suppliers find it. */
export interface FoundAgent {
  id: Id
  agentName: string
  address: string
  cellphone: string
  latitude: number
  longitude: number
}

/** The supplier's agents. */
export const factoryAgentSupplier = {
  ...relationsOf<{agentId: Id}>('factory'),
  getPage: post<PageAsk, PageOf<AgentSupplier>>('/factory/agentSupplier/getAgentSupplierPage', {
    list: [],
  }),
  getAgentPageList: post<PageAsk & {agentName: string; agentType: ''}, PageOf<FoundAgent>>(
    '/factory/agentSupplier/getAgentPageList',
    {list: []},
  ),
  getAgentList: post<
    {agentName: string; supplierType: ''; latitude: number; longitude: number},
    FoundAgent[]
  >('/factory/agentSupplier/getAgentList', []),
}
