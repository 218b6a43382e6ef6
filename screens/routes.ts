import type {NavigatorScreenParams} from '@react-navigation/native'
import type {NativeStackScreenProps} from '@react-navigation/native-stack'
import type {DeliveryAddress, PickedPlace} from '@/api/addr'
import type {AttendLeave, AttendRepairApply} from '@/api/attendance'
import type {AgentTotal, SupplierTotal} from '@/api/balances'
import type {Id} from '@/api/common'
import type {StaffMember} from '@/api/factoryStaff'
import type {SalesUnit} from '@/api/feast'
import type {FeastOrder, FeastOrderLogItem} from '@/api/feastOrders'
import type {FeeBillEntry, FeeCategory} from '@/api/fee'
import type {MerchantGradeApply, NearbyMerchant} from '@/api/merchantManage'
import type {KnownPartner} from '@/api/partner'
import type {FeastShareProfitModel} from '@/api/profitShares'
import type {PurchaseOrder} from '@/api/purchaseOrders'
import type {CookerApply, StoreRow} from '@/api/reserveOrders'
import type {
  AgentSupplier,
  AgentSupplierApply,
  FoundAgent,
  RegisteredSupplier,
} from '@/api/suppliers'
import type {FeastTakeBill, HandOver} from '@/api/takeBills'
import type {VisitCustomer} from '@/api/visits'
import type {Wish} from '@/parts/shop/useWish'

/** What each screen is opened with. */
export type Routes = {
  MyTabs: NavigatorScreenParams<Record<TabName, object | undefined>> | undefined

  // account
  MyTab: undefined
  AgreeLicensePage: undefined
  BackPwd: undefined
  BankInfo: undefined
  Bill: undefined
  BindWechat: undefined
  ChangeNickName: undefined
  CommonWebview: {title: string; url: string}
  Login: {callback?: () => void} | undefined
  LoginWithCaptcha: {callback?: () => void} | undefined
  MyWallet: undefined
  PravacyPolicy: undefined
  Register: undefined
  /** The type says what the password is for: 1 a new account, 2 a WeChat binding, 3 a reset. */
  SetPassword: {cellphone: string; code: string; type: 1 | 2 | 3}
  Setting: undefined
  UserProfile: undefined
  Withdraw: undefined

  // home
  HomeTab: undefined
  JoinUs: undefined
  Search: undefined

  // places
  Address: undefined
  EditAddress: EditAddressParams
  feastReserveOrderAddr: {
    /** The customer; a platinum store may order before it has named one. */
    userId?: Id | null
    /** For a new address. */
    realName?: string
    cellphone?: string
    saveAddr?: (address: DeliveryAddress) => void
  }
  MapViewSelect: PlaceQuestion
  SearchLocation: PlaceQuestion
  SelectCityPage: {setCityName?: (cityName: string) => void}
  SelectLocation: undefined
  SettlementAddr: {saveAddr?: (address: DeliveryAddress) => void}

  // posts
  CustPublish: {type: 'all' | 'my'}
  CustPublishAdd: ({type: 'add'; id?: undefined} | {type: 'edit'; id: Id}) & {callback?: () => void}
  CustPublishDetail: {id: Id; callback?: () => void}

  // shop
  Banquet: Wish | undefined
  BanquetCart: undefined
  /** The server's record is in the product's first unit; `unit` is the one that was chosen. */
  BanquetDetail: {proId: Id; unit?: SalesUnit}
  BanquetIntroduce: undefined
  ComboDetail: {id: Id}
  ComboList: undefined
  SearchResult: undefined
  SettleAccount: undefined

  // orders
  AgentFeast: undefined
  AgentFeastOrder: undefined
  /** Calls back with the order as it stands there. */
  AgentFeastOrderDetail: {id: Id; callback?: (order: FeastOrder) => void}
  AgentFeastOrderAddProductList: AddOnParams
  /**
   * The id is a sub-order's; "takeBill" shows first from whom its goods come. Calls back when its
   * order may have changed with it.
   */
  AgentFeastOrderLogDetail: {id: Id; type: 'logDetail' | 'takeBill'; callback?: () => void}
  AgentFeastOrderReduceProductList: {
    /** The sub-order whose goods are taken off. */
    id: Id
    orderItems: FeastOrderLogItem[]
    callback?: () => void
  }
  AgentFeastOrderRefund: AddOnParams
  /** Calls back with the order as it stands there. */
  BanquetOrderDetail: {id: Id; callback?: (order: FeastOrder) => void}
  BanquetOrderDetailAddProd: AddOnParams
  /** The id is a sub-order's. */
  BanquetOrderDetailLogDetail: {id: Id}
  /** Calls back after each product added. */
  BanquetOrderDetailProductList: {orderId: Id; callback?: () => void}
  /** The status of the tab to open on. */
  BanquetOrderList: {status: number}
  BanquetReserveOrderDetail: {id: Id}
  BanquetReserveOrderList: undefined
  CookerOrderDetail: {id: Id}
  CookerOrderList: {status?: number} | undefined
  CookFeast: undefined
  CookFeastOrder: undefined
  CookFeastOrderDetail: {id: Id}
  CookFeastOrderLogDetail: {id: Id}
  MerchantFeastOrder: undefined
  MerchantFeastOrderDetail: {id: Id}
  MerchantFeastOrderLogDetail: {id: Id}

  // workbench
  WorkbenchTab: undefined
  Agent: Applicant & {agent: KnownPartner | null}
  CheckAgentExist: undefined
  CheckFactoryExist: undefined
  CheckMerchantExist: undefined
  EnterPage: Applicant & {merchant: KnownPartner | null}
  FeastInfo: undefined
  /** The number of the role whose earnings it shows. */
  MyIncomeList: {userType: number}
  Supplier: Applicant & {factory: KnownPartner | null}
  /** Hands the text back when it is saved, and closes when that is done, unless it gives false. */
  WorkbenchTabEditTextPage: {title: string; text?: string; callback?: (text: string) => unknown}

  // reserve
  CookFeastServeOrder: undefined
  CookFeastServeOrderDetail: ReserveOrderParams
  CookFeastServeOrderDetailProdList: OrderGoodsParams
  feastReserveOrder: undefined
  feastReserveOrderAddCookApply: CookApplicationParams | undefined
  feastReserveOrderAddProduct: OrderGoodsParams<
    'reserveOrder' | 'reserveOrderBonus' | 'addLog' | 'addLogBonus'
  >
  feastReserveOrderDetail: ReserveOrderParams
  /** A platinum store has rank 4, a gold one 3. */
  feastReserveOrderSelectMerchant: {merchantRank: number; callback?: (store: StoreRow) => void}
  MerchantFeastServeOrder: undefined
  MerchantFeastServeOrderAddCookApply: CookApplicationParams
  MerchantFeastServeOrderDetail: ReserveOrderParams
  MerchantFeastServeOrderDetailProdList: OrderGoodsParams

  // takeBills
  AgentFeastOrderLogList: {feastOrderId: Id}
  AgentFeastShipment: undefined
  /** The id is a sub-order's. Calls back with how its shipment stands. */
  AgentFeastShipmentDetail: {id: Id; callback?: (shipment: {shipmentStatus: number}) => void}
  AgentFeastShipmentOrderDetail: {id: Id}
  AgentFeastTakeBill: undefined
  /** Opens on the bills of one of the order's sub-orders. Calls back when somebody may have signed. */
  AgentFeastTakeBillDetail: {orderId: Id; logId: Id; callback?: () => void}
  AgentFeastTakeBillItemStatistics: {
    feastProductId: Id
    productName: string
    startDate: string
    endDate: string
  }
  /** Calls back once all bills of the sub-order are confirmed. */
  AgentFeastTakeBillPreview: {logId: Id; callback?: () => void}
  AgentFeastTakeBillStatistics: undefined
  agentRepoAllocaitonPreview: ProcureParams & {takeBill: FeastTakeBill}
  agentReserveOrderPreview: ProcureParams & {
    orderId: Id
    /** The take bill, where the opener knows it. */
    distributionInfo?: HandOver & {id: Id}
  }
  agentTakeBillOrderDetail: {logId: Id}

  // purchaseLists
  CookFeastCartFullProdList: undefined
  CookFeastCartProdList: undefined
  CookFeastCartSettleOrder: undefined
  CookFeastRecomProdList: undefined
  CookFeastReserveTemplate: undefined
  /** Calls back whenever it reads the template's sums. */
  CookFeastReserveTemplateAddProduct: {templateId: Id; callback?: () => void}
  CookFeastReserveTemplateDetail: {
    /** Empty for a new template. */
    id: Id
    /** "addFromCart" takes over the cook's purchase list. */
    type: 'add' | 'edit' | 'addFromCart'
    callback?: () => void
  }
  CookFeastReserveTemplateSettle: {id: Id}
  MerchantFeastCart: undefined
  MerchantFeastProductList: undefined
  MerchantFeastSettlement: undefined

  // merchant
  MerchantFeast: undefined

  // agent/catalogue
  /** Calls back after each save, and when the notice is published or deleted. */
  agentAddFeastNotice: {type: 'add' | 'edit'; id?: Id; callback?: () => void}
  agentFeastNotice: undefined
  /** Calls back when the notice is deleted, and hands the callback on to the editor. */
  agentFeastNoticeDetail: {id: Id; callback?: () => void}
  agentShareProfit: undefined
  agentShareProfitDetail: {id: Id}
  agentShareProfitTemplate: undefined
  /** Calls back when the template is saved or deleted. */
  agentShareProfitTemplateDetail: {
    type: 'add' | 'edit'
    item?: FeastShareProfitModel
    callback?: () => void
  }
  cookFeastNotice: undefined
  cookFeastNoticeDetail: {id: Id}
  feastBatchDetail: undefined
  /** Calls back when the dish has got its new materials. */
  feastBatchMaterialList: {feastProductId: Id; callback?: () => void}
  feastBatchPage: undefined
  feastBatchProductDetail: {feastProductId: Id}
  feastBatchProductList: undefined
  merchantFeastNotice: undefined
  merchantFeastNoticeDetail: {id: Id}

  // agent/purchasing
  agentAddAgentSupplier: {item: RegisteredSupplier}
  /** May open with something searched for. */
  agentAddAgentSupplierList: SupplierSearchParams
  agentAddAgentSupplierListByMap: SupplierSearchParams
  agentAddAgentUnrelatedSupplier: SupplierEditorParams
  agentAddRepoSupplier: SupplierEditorParams
  agentAgentSupplier: undefined
  agentAgentSupplierApply: undefined
  agentAgentSupplierApplyDetail: AgentSupplierApply
  /** Calls back with what has been changed, or with nothing once the relation is over. */
  agentAgentSupplierDetail: {
    item: AgentSupplier
    callback?: (changed?: Partial<AgentSupplier>) => void
  }
  AgentFactoryBalance: {item: SupplierTotal}
  AgentFactoryBalanceDetail: {balanceId: Id}
  AgentFactoryBalanceTotal: undefined
  agentModifyAgentSupplier: {item: AgentSupplier}
  AgentOrder: undefined
  AgentOrderAddRefond: {orderId: Id; callback?: () => void}
  /** Calls back with what has changed of the order. */
  AgentOrderDetail: {orderId: Id; callback?: (changed: Partial<PurchaseOrder>) => void}
  AgentOrderRefond: undefined
  AgentOrderRefondDetail: ReturnParams

  // factory
  factoryAddAgentSupplier: {item: FoundAgent}
  factoryAddAgentSupplierList: undefined
  factoryAddAgentSupplierListByMap: undefined
  FactoryAgentFeastReserveProdStatistics: undefined
  factoryAgentOrder: undefined
  factoryAgentOrderDetail: {orderId: Id; callback?: () => void}
  factoryAgentOrderItemStatistics: {factoryProductId: Id; productName: string}
  factoryAgentOrderManage: undefined
  factoryAgentOrderRefond: undefined
  factoryAgentOrderRefondDetail: ReturnParams
  factoryAgentOrderStatistics: undefined
  factoryAgentSupplier: undefined
  factoryAgentSupplierApply: undefined
  factoryAgentSupplierApplyDetail: AgentSupplierApply
  /** Calls back once the relation is over. */
  factoryAgentSupplierDetail: {item: AgentSupplier; callback?: () => void}
  FactoryFactoryBalance: {item: AgentTotal}
  FactoryFactoryBalanceDetail: {balanceId: Id}
  FactoryFactoryBalanceTotal: undefined
  factoryModifyAgentSupplier: {item: AgentSupplier}
  factoryProdManageList: undefined
  factoryStaffManageDetail: {item: StaffMember; callback?: () => void}
  factoryStaffManageEdit: ({type: 'add'; item?: undefined} | {type: 'edit'; item: StaffMember}) & {
    callback?: () => void
  }
  factoryStaffManageList: undefined
  FactoryUserAgent: undefined
  /** Calls back after each dealer added. */
  FactoryUserAgentAdd: {callback?: () => void} | undefined
  /** Calls back once the dealer is none any more. */
  FactoryUserAgentDetail: {id: Id; callback?: () => void}
  FactoryUserAgentMap: undefined

  // chef
  ApplyInfo: undefined
  /** 1 to become a chef, anything else a member. */
  ChefApply: {type: number}
  ChefInfo: undefined
  ChefIntro: undefined
  ChefList: undefined
  CookBookCommentList: {id: Id}
  CookBookDetail: {id: Id}
  CookBookList: undefined
  CookMenuCommentList: {id: Id}
  CookMenuDetail: {id: Id}
  CookMenuList: undefined
  CreatCookbook: {callback?: () => void} | undefined
  CreatMenu: {callback?: () => void} | undefined
  MyCookBookList: undefined
  MyCookMenuList: undefined
  /** The chef's account. */
  UserInfo: {userId: Id}

  // mall
  GroupBuy: Wish | undefined
  GroupCart: undefined
  GroupIntroduce: undefined
  GroupOrderDetail: {id: Id}
  /** The status of the tab to open on. */
  GroupOrderList: {status: number} | undefined
  GroupProDetail: {proId: Id}
  GroupSettle: undefined
  PointsCart: undefined
  PointsDecrease: undefined
  PointsIncrease: undefined
  PointsMall: undefined
  PointsOrderDetail: {id: Id}
  /** The status of the tab to open on. */
  PointsOrderList: {status: number}
  PointsPay: undefined
  PointsProductDetail: {id: Id}

  // agent/finance
  AgentFinance: undefined
  AgentFinanceCashFee: undefined
  AgentFinanceCashFeeAddEntry: EntryParams | undefined
  AgentFinanceCashFeeDetail: {id: Id; callback?: () => void}
  AgentFinanceCashFeeEdit: BillParams
  AgentFinanceCashFeeTypeList: FeeCategoryParams | undefined
  AgentFinanceFee: undefined
  AgentFinanceFeeAddEntry: EntryParams | undefined
  AgentFinanceFeeDetail: {id: Id; callback?: () => void}
  AgentFinanceFeeEdit: BillParams
  AgentFinanceFeeTypeList: FeeCategoryParams | undefined
  AgentFinanceFeeTypeSummary: undefined
  AgentFinanceFeeTypeSummaryDetail: FeeCategoryEntriesParams

  // agent/attendance
  AgentAttendManage: undefined
  /** Calls back once the application is with the server. */
  AgentAttendManageLeaveMyAdd:
    | {type: 'add'; leaveId?: undefined; callback?: () => void}
    | {type: 'edit'; leaveId: Id; callback?: () => void}
  /** Calls back with how the application stands, which the list below shows, too. */
  AgentAttendManageLeaveMyDetail: {leaveId: Id; callback?: (leave: AttendLeave) => void}
  AgentAttendManageMyLeave: undefined
  AgentAttendManageParam: undefined
  /** The same. */
  AgentAttendManageRepairDetail: {
    attendRepairId: Id
    callback?: (repair: AttendRepairApply) => void
  }
  AgentAttendManageRepairList: undefined
  AgentAttendManageRestSet: undefined
  AgentAttendManageSignAddRepairPage: {
    /** 10 makes up for coming, 20 for leaving. */
    repairType: number
    attendInfoId: Id
    attendDate: string
    /** Called once the application is with the server. */
    callback?: () => void
  }
  AgentAttendManageSignDetailPage: {infoId: Id}
  /** Without a person and a month: all days that one may see. */
  AgentAttendManageSignListPage:
    | {agentUserId: Id; agentUserName: string; attendMonth: string}
    | undefined
  AgentAttendManageSignManagePage: undefined
  AgentAttendManageSignPage: undefined

  // agent/field
  AgentCookManage: undefined
  AgentCookManageAddApply: CookApplicationParams
  /** The id is the cook's own, not the account's. */
  AgentCookManageApplyDetail: {id: Id}
  AgentCookManageApplyList: undefined
  AgentCookManageDetail: {id: Id}
  AgentCookManageIndex: undefined
  AgentCookManageMap: undefined
  /** The id is a store's. */
  AgentCustVisitCook: {id: Id}
  /** Calls back once the visit is recorded. */
  AgentCustVisitLeave: {item: VisitCustomer; callback?: () => void}
  AgentCustVisitMap: undefined
  AgentGoldenMerchant: undefined
  /** Calls back with how the store stands, which the list below shows, too. */
  AgentGoldenMerchantDetail: {id: Id; callback?: (store: NearbyMerchant) => void}
  AgentGoldenMerchantMap: undefined
  AgentMerchant: undefined
  AgentMerchantApplyAdd: undefined
  /** The same for an application. */
  AgentMerchantApplyDetail: {id: Id; callback?: (application: MerchantGradeApply) => void}
  AgentMerchantApplyList: undefined
  AgentUserMerchant: undefined

  // demo
  BillDetail: undefined
  Feast: undefined
  GoodsDetail: undefined
  Mine: undefined
  MyTopic: undefined
  Order: undefined
  QrScanner: undefined
  SpecialGoodsList: undefined

  // viewers
  ImageViewer: {images: {url: string}[]; index?: number}
  MapPointViewer: {latitude: number; longitude: number; title?: string; address?: string}
}

/** What the check of a phone number has found out about somebody who applies. */
export interface Applicant {
  /** 1 somebody who is a partner already, 2 a new one. */
  type: 1 | 2
  cellphone: string
}

/** Its list can be told to load again. */
interface ReturnParams {
  refundId: Id
  callback?: () => void
}

type SupplierSearchParams = {factoryName?: string; supplierType?: number} | undefined

/** Adds a supplier, or edits `item`. Calls back with what has been changed there. */
type SupplierEditorParams =
  | {
      item?: undefined
      pageType?: 'add'
      callback?: (changed?: Partial<AgentSupplier>) => void
    }
  | {
      item: AgentSupplier
      pageType: 'edit'
      callback?: (changed?: Partial<AgentSupplier>) => void
    }
  | undefined

interface AddOnParams {
  /** The order that gets the goods, or gives them back. */
  id: Id
  /** Called once they are a sub-order. */
  callback?: () => void
}

/** The goods of a take bill are ordered there. */
interface ProcureParams {
  /** The sub-order that they are for. */
  logId: Id
  /** Called once they may have been ordered. */
  callback?: () => void
}

/** The callback follows whatever changes the list that the order is in. */
export type ReserveOrderParams = {callback?: () => void} & (
  | {type: 'add'; id?: undefined}
  | {type: 'edit'; id: Id}
)

interface OrderGoodsParams<Type = 'reserveOrder'> {
  /** A reserve order; for the add-on types a feast order. */
  orderId: Id
  type: Type
  /** Called after each product added. */
  callback?: () => void
}

interface CookApplicationParams {
  cookerCellphone?: string
  callback?: (application: CookerApply) => void
}

/** "addAddr" hands the picked place to `setAddr`; else it becomes the service place. */
interface PlaceQuestion {
  type: 'addAddr' | 'ShowMapView'
  setAddr?: (place: PickedPlace) => void
}

type BillParams = ({type: 'add'; id?: undefined} | {type: 'edit'; id: Id}) & {
  /** Called once the bill is saved or submitted. */
  callback?: () => void
}

/** The entry form and the list of categories hand back what they are there for. */
interface EntryParams {
  callback?: (entry: FeeBillEntry) => void
}

interface FeeCategoryParams {
  from?: string
  callback?: (category: FeeCategory) => void
}

interface FeeCategoryEntriesParams {
  typeName: string
  inOutTypeId: Id
  /** Whose entries; "" is everybody. */
  userId: Id
  userRealName: string
  dateFrom: string
  dateTo: string
}

interface EditAddressParams {
  title: string
  /** 1 edits `data`, 2 adds an address for the customer `userId`, none adds one of the user's. */
  pageType?: 1 | 2
  data?: DeliveryAddress
  userId?: Id | null
  realName?: string
  cellphone?: string
  /** Called once an address is saved or deleted. */
  callback?: () => void
}

export const tabNames = ['HomeTab', 'WorkbenchTab', 'Banquet', 'MyTab'] as const
export type TabName = (typeof tabNames)[number]
export const isTab = (name: string) => tabNames.includes(name as TabName)

export type RouteName = keyof Routes

/** What `navigation` does when it is used late, after an answer, stands in `app/moves.ts`. */
export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<Routes, Name>
