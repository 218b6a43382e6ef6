import type {ComponentType} from 'react'
import {type BuiltRoutes, isTab, type RouteName, type ScreenProps, unbuilt} from '@/screens/routes'

type Screen<Name extends RouteName> = ComponentType<ScreenProps<Name>>
type Screens = {[Name in Exclude<keyof BuiltRoutes, 'MyTabs'>]: () => Screen<Name>}

/**
 * Each route's screen. It is loaded when it is first opened: loading all of them at start would
 * keep the first picture waiting.
 */
// prettier-ignore
const screens: Screens = {
  // account
  MyTab: () => (require('../screens/account/MyTab') as typeof import('../screens/account/MyTab')).default,
  AgreeLicensePage: () => (require('../screens/account/AgreeLicensePage') as typeof import('../screens/account/AgreeLicensePage')).default,
  BackPwd: () => (require('../screens/account/BackPwd') as typeof import('../screens/account/BackPwd')).default,
  BindWechat: () => (require('../screens/account/BindWechat') as typeof import('../screens/account/BindWechat')).default,
  CommonWebview: () => (require('../screens/account/CommonWebview') as typeof import('../screens/account/CommonWebview')).default,
  Login: () => (require('../screens/account/Login') as typeof import('../screens/account/Login')).default,
  LoginWithCaptcha: () => (require('../screens/account/LoginWithCaptcha') as typeof import('../screens/account/LoginWithCaptcha')).default,
  PravacyPolicy: () => (require('../screens/account/PravacyPolicy') as typeof import('../screens/account/PravacyPolicy')).default,
  Register: () => (require('../screens/account/Register') as typeof import('../screens/account/Register')).default,
  SetPassword: () => (require('../screens/account/SetPassword') as typeof import('../screens/account/SetPassword')).default,
  BankInfo: () => (require('../screens/account/BankInfo') as typeof import('../screens/account/BankInfo')).default,
  Bill: () => (require('../screens/account/Bill') as typeof import('../screens/account/Bill')).default,
  ChangeNickName: () => (require('../screens/account/ChangeNickName') as typeof import('../screens/account/ChangeNickName')).default,
  MyWallet: () => (require('../screens/account/MyWallet') as typeof import('../screens/account/MyWallet')).default,
  Setting: () => (require('../screens/account/Setting') as typeof import('../screens/account/Setting')).default,
  UserProfile: () => (require('../screens/account/UserProfile') as typeof import('../screens/account/UserProfile')).default,
  Withdraw: () => (require('../screens/account/Withdraw') as typeof import('../screens/account/Withdraw')).default,

  // home
  HomeTab: () => (require('../screens/home/HomeTab') as typeof import('../screens/home/HomeTab')).default,
  JoinUs: () => (require('../screens/home/JoinUs') as typeof import('../screens/home/JoinUs')).default,
  Address: () => (require('../screens/home/Address') as typeof import('../screens/home/Address')).default,
  EditAddress: () => (require('../screens/home/EditAddress') as typeof import('../screens/home/EditAddress')).default,
  feastReserveOrderAddr: () => (require('../screens/home/FeastReserveOrderAddr') as typeof import('../screens/home/FeastReserveOrderAddr')).default,
  MapViewSelect: () => (require('../screens/home/MapViewSelect') as typeof import('../screens/home/MapViewSelect')).default,
  Search: () => (require('../screens/home/Search') as typeof import('../screens/home/Search')).default,
  SearchLocation: () => (require('../screens/home/SearchLocation') as typeof import('../screens/home/SearchLocation')).default,
  SelectCityPage: () => (require('../screens/home/SelectCityPage') as typeof import('../screens/home/SelectCityPage')).default,
  SelectLocation: () => (require('../screens/home/SelectLocation') as typeof import('../screens/home/SelectLocation')).default,
  SettlementAddr: () => (require('../screens/home/SettlementAddr') as typeof import('../screens/home/SettlementAddr')).default,
  CustPublish: () => (require('../screens/home/CustPublish') as typeof import('../screens/home/CustPublish')).default,
  CustPublishAdd: () => (require('../screens/home/CustPublishAdd') as typeof import('../screens/home/CustPublishAdd')).default,
  CustPublishDetail: () => (require('../screens/home/CustPublishDetail') as typeof import('../screens/home/CustPublishDetail')).default,

  // shop
  Banquet: () => (require('../screens/shop/Banquet') as typeof import('../screens/shop/Banquet')).default,
  BanquetCart: () => (require('../screens/shop/BanquetCart') as typeof import('../screens/shop/BanquetCart')).default,
  BanquetDetail: () => (require('../screens/shop/BanquetDetail') as typeof import('../screens/shop/BanquetDetail')).default,
  BanquetIntroduce: () => (require('../screens/shop/BanquetIntroduce') as typeof import('../screens/shop/BanquetIntroduce')).default,
  ComboDetail: () => (require('../screens/shop/ComboDetail') as typeof import('../screens/shop/ComboDetail')).default,
  ComboList: () => (require('../screens/shop/ComboList') as typeof import('../screens/shop/ComboList')).default,
  SearchResult: () => (require('../screens/shop/SearchResult') as typeof import('../screens/shop/SearchResult')).default,
  SettleAccount: () => (require('../screens/shop/SettleAccount') as typeof import('../screens/shop/SettleAccount')).default,

  // orders
  AgentFeast: () => (require('../screens/orders/AgentFeast') as typeof import('../screens/orders/AgentFeast')).default,
  AgentFeastOrder: () => (require('../screens/orders/AgentFeastOrder') as typeof import('../screens/orders/AgentFeastOrder')).default,
  AgentFeastOrderAddProductList: () => (require('../screens/orders/AgentFeastOrderAddProductList') as typeof import('../screens/orders/AgentFeastOrderAddProductList')).default,
  AgentFeastOrderDetail: () => (require('../screens/orders/AgentFeastOrderDetail') as typeof import('../screens/orders/AgentFeastOrderDetail')).default,
  AgentFeastOrderLogDetail: () => (require('../screens/orders/AgentFeastOrderLogDetail') as typeof import('../screens/orders/AgentFeastOrderLogDetail')).default,
  AgentFeastOrderReduceProductList: () => (require('../screens/orders/AgentFeastOrderReduceProductList') as typeof import('../screens/orders/AgentFeastOrderReduceProductList')).default,
  AgentFeastOrderRefund: () => (require('../screens/orders/AgentFeastOrderRefund') as typeof import('../screens/orders/AgentFeastOrderRefund')).default,
  BanquetOrderDetail: () => (require('../screens/orders/BanquetOrderDetail') as typeof import('../screens/orders/BanquetOrderDetail')).default,
  BanquetOrderDetailAddProd: () => (require('../screens/orders/BanquetOrderDetailAddProd') as typeof import('../screens/orders/BanquetOrderDetailAddProd')).default,
  BanquetOrderDetailLogDetail: () => (require('../screens/orders/BanquetOrderDetailLogDetail') as typeof import('../screens/orders/BanquetOrderDetailLogDetail')).default,
  BanquetOrderDetailProductList: () => (require('../screens/orders/BanquetOrderDetailProductList') as typeof import('../screens/orders/BanquetOrderDetailProductList')).default,
  BanquetOrderList: () => (require('../screens/orders/BanquetOrderList') as typeof import('../screens/orders/BanquetOrderList')).default,
  BanquetReserveOrderDetail: () => (require('../screens/orders/BanquetReserveOrderDetail') as typeof import('../screens/orders/BanquetReserveOrderDetail')).default,
  BanquetReserveOrderList: () => (require('../screens/orders/BanquetReserveOrderList') as typeof import('../screens/orders/BanquetReserveOrderList')).default,
  CookerOrderDetail: () => (require('../screens/orders/CookerOrderDetail') as typeof import('../screens/orders/CookerOrderDetail')).default,
  CookerOrderList: () => (require('../screens/orders/CookerOrderList') as typeof import('../screens/orders/CookerOrderList')).default,
  CookFeast: () => (require('../screens/orders/CookFeast') as typeof import('../screens/orders/CookFeast')).default,
  CookFeastOrder: () => (require('../screens/orders/CookFeastOrder') as typeof import('../screens/orders/CookFeastOrder')).default,
  CookFeastOrderDetail: () => (require('../screens/orders/CookFeastOrderDetail') as typeof import('../screens/orders/CookFeastOrderDetail')).default,
  CookFeastOrderLogDetail: () => (require('../screens/orders/CookFeastOrderLogDetail') as typeof import('../screens/orders/CookFeastOrderLogDetail')).default,
  MerchantFeastOrder: () => (require('../screens/orders/MerchantFeastOrder') as typeof import('../screens/orders/MerchantFeastOrder')).default,
  MerchantFeastOrderDetail: () => (require('../screens/orders/MerchantFeastOrderDetail') as typeof import('../screens/orders/MerchantFeastOrderDetail')).default,
  MerchantFeastOrderLogDetail: () => (require('../screens/orders/MerchantFeastOrderLogDetail') as typeof import('../screens/orders/MerchantFeastOrderLogDetail')).default,

  // workbench
  WorkbenchTab: () => (require('../screens/workbench/WorkbenchTab') as typeof import('../screens/workbench/WorkbenchTab')).default,
  Agent: () => (require('../screens/workbench/Agent') as typeof import('../screens/workbench/Agent')).default,
  CheckAgentExist: () => (require('../screens/workbench/CheckAgentExist') as typeof import('../screens/workbench/CheckAgentExist')).default,
  CheckFactoryExist: () => (require('../screens/workbench/CheckFactoryExist') as typeof import('../screens/workbench/CheckFactoryExist')).default,
  CheckMerchantExist: () => (require('../screens/workbench/CheckMerchantExist') as typeof import('../screens/workbench/CheckMerchantExist')).default,
  EnterPage: () => (require('../screens/workbench/EnterPage') as typeof import('../screens/workbench/EnterPage')).default,
  FeastInfo: () => (require('../screens/workbench/FeastInfo') as typeof import('../screens/workbench/FeastInfo')).default,
  MyIncomeList: () => (require('../screens/workbench/MyIncomeList') as typeof import('../screens/workbench/MyIncomeList')).default,
  Supplier: () => (require('../screens/workbench/Supplier') as typeof import('../screens/workbench/Supplier')).default,
  WorkbenchTabEditTextPage: () => (require('../screens/workbench/WorkbenchTabEditTextPage') as typeof import('../screens/workbench/WorkbenchTabEditTextPage')).default,

  // reserve
  CookFeastServeOrder: () => (require('../screens/reserve/CookFeastServeOrder') as typeof import('../screens/reserve/CookFeastServeOrder')).default,
  CookFeastServeOrderDetail: () => (require('../screens/reserve/CookFeastServeOrderDetail') as typeof import('../screens/reserve/CookFeastServeOrderDetail')).default,
  CookFeastServeOrderDetailProdList: () => (require('../screens/reserve/CookFeastServeOrderDetailProdList') as typeof import('../screens/reserve/CookFeastServeOrderDetailProdList')).default,
  feastReserveOrder: () => (require('../screens/reserve/FeastReserveOrder') as typeof import('../screens/reserve/FeastReserveOrder')).default,
  feastReserveOrderAddCookApply: () => (require('../screens/reserve/FeastReserveOrderAddCookApply') as typeof import('../screens/reserve/FeastReserveOrderAddCookApply')).default,
  feastReserveOrderAddProduct: () => (require('../screens/reserve/FeastReserveOrderAddProduct') as typeof import('../screens/reserve/FeastReserveOrderAddProduct')).default,
  feastReserveOrderDetail: () => (require('../screens/reserve/FeastReserveOrderDetail') as typeof import('../screens/reserve/FeastReserveOrderDetail')).default,
  feastReserveOrderSelectMerchant: () => (require('../screens/reserve/FeastReserveOrderSelectMerchant') as typeof import('../screens/reserve/FeastReserveOrderSelectMerchant')).default,
  MerchantFeastServeOrder: () => (require('../screens/reserve/MerchantFeastServeOrder') as typeof import('../screens/reserve/MerchantFeastServeOrder')).default,
  MerchantFeastServeOrderAddCookApply: () => (require('../screens/reserve/MerchantFeastServeOrderAddCookApply') as typeof import('../screens/reserve/MerchantFeastServeOrderAddCookApply')).default,
  MerchantFeastServeOrderDetail: () => (require('../screens/reserve/MerchantFeastServeOrderDetail') as typeof import('../screens/reserve/MerchantFeastServeOrderDetail')).default,
  MerchantFeastServeOrderDetailProdList: () => (require('../screens/reserve/MerchantFeastServeOrderDetailProdList') as typeof import('../screens/reserve/MerchantFeastServeOrderDetailProdList')).default,

  // bills
  AgentFeastOrderLogList: () => (require('../screens/bills/AgentFeastOrderLogList') as typeof import('../screens/bills/AgentFeastOrderLogList')).default,
  AgentFeastShipment: () => (require('../screens/bills/AgentFeastShipment') as typeof import('../screens/bills/AgentFeastShipment')).default,
  AgentFeastShipmentDetail: () => (require('../screens/bills/AgentFeastShipmentDetail') as typeof import('../screens/bills/AgentFeastShipmentDetail')).default,
  AgentFeastShipmentOrderDetail: () => (require('../screens/bills/AgentFeastShipmentOrderDetail') as typeof import('../screens/bills/AgentFeastShipmentOrderDetail')).default,
  AgentFeastTakeBill: () => (require('../screens/bills/AgentFeastTakeBill') as typeof import('../screens/bills/AgentFeastTakeBill')).default,
  AgentFeastTakeBillDetail: () => (require('../screens/bills/AgentFeastTakeBillDetail') as typeof import('../screens/bills/AgentFeastTakeBillDetail')).default,
  AgentFeastTakeBillItemStatistics: () => (require('../screens/bills/AgentFeastTakeBillItemStatistics') as typeof import('../screens/bills/AgentFeastTakeBillItemStatistics')).default,
  AgentFeastTakeBillPreview: () => (require('../screens/bills/AgentFeastTakeBillPreview') as typeof import('../screens/bills/AgentFeastTakeBillPreview')).default,
  AgentFeastTakeBillStatistics: () => (require('../screens/bills/AgentFeastTakeBillStatistics') as typeof import('../screens/bills/AgentFeastTakeBillStatistics')).default,
  agentRepoAllocaitonPreview: () => (require('../screens/bills/AgentRepoAllocaitonPreview') as typeof import('../screens/bills/AgentRepoAllocaitonPreview')).default,
  agentReserveOrderPreview: () => (require('../screens/bills/AgentReserveOrderPreview') as typeof import('../screens/bills/AgentReserveOrderPreview')).default,
  agentTakeBillOrderDetail: () => (require('../screens/bills/AgentTakeBillOrderDetail') as typeof import('../screens/bills/AgentTakeBillOrderDetail')).default,

  // merchant
  MerchantFeast: () => (require('../screens/merchant/MerchantFeast') as typeof import('../screens/merchant/MerchantFeast')).default,

  // cook

  // agent/catalogue
  agentAddFeastNotice: () => (require('../screens/agent/catalogue/AgentAddFeastNotice') as typeof import('../screens/agent/catalogue/AgentAddFeastNotice')).default,
  agentFeastNotice: () => (require('../screens/agent/catalogue/AgentFeastNotice') as typeof import('../screens/agent/catalogue/AgentFeastNotice')).default,
  agentFeastNoticeDetail: () => (require('../screens/agent/catalogue/AgentFeastNoticeDetail') as typeof import('../screens/agent/catalogue/AgentFeastNoticeDetail')).default,
  agentShareProfit: () => (require('../screens/agent/catalogue/AgentShareProfit') as typeof import('../screens/agent/catalogue/AgentShareProfit')).default,
  agentShareProfitDetail: () => (require('../screens/agent/catalogue/AgentShareProfitDetail') as typeof import('../screens/agent/catalogue/AgentShareProfitDetail')).default,
  agentShareProfitTemplate: () => (require('../screens/agent/catalogue/AgentShareProfitTemplate') as typeof import('../screens/agent/catalogue/AgentShareProfitTemplate')).default,
  agentShareProfitTemplateDetail: () => (require('../screens/agent/catalogue/AgentShareProfitTemplateDetail') as typeof import('../screens/agent/catalogue/AgentShareProfitTemplateDetail')).default,
  cookFeastNotice: () => (require('../screens/agent/catalogue/CookFeastNotice') as typeof import('../screens/agent/catalogue/CookFeastNotice')).default,
  cookFeastNoticeDetail: () => (require('../screens/agent/catalogue/CookFeastNoticeDetail') as typeof import('../screens/agent/catalogue/CookFeastNoticeDetail')).default,
  feastBatchDetail: () => (require('../screens/agent/catalogue/FeastBatchDetail') as typeof import('../screens/agent/catalogue/FeastBatchDetail')).default,
  feastBatchMaterialList: () => (require('../screens/agent/catalogue/FeastBatchMaterialList') as typeof import('../screens/agent/catalogue/FeastBatchMaterialList')).default,
  feastBatchPage: () => (require('../screens/agent/catalogue/FeastBatchPage') as typeof import('../screens/agent/catalogue/FeastBatchPage')).default,
  feastBatchProductDetail: () => (require('../screens/agent/catalogue/FeastBatchProductDetail') as typeof import('../screens/agent/catalogue/FeastBatchProductDetail')).default,
  feastBatchProductList: () => (require('../screens/agent/catalogue/FeastBatchProductList') as typeof import('../screens/agent/catalogue/FeastBatchProductList')).default,
  merchantFeastNotice: () => (require('../screens/agent/catalogue/MerchantFeastNotice') as typeof import('../screens/agent/catalogue/MerchantFeastNotice')).default,
  merchantFeastNoticeDetail: () => (require('../screens/agent/catalogue/MerchantFeastNoticeDetail') as typeof import('../screens/agent/catalogue/MerchantFeastNoticeDetail')).default,

  // agent/purchasing
  agentAddAgentSupplier: () => (require('../screens/agent/purchasing/AgentAddAgentSupplier') as typeof import('../screens/agent/purchasing/AgentAddAgentSupplier')).default,
  agentAddAgentSupplierList: () => (require('../screens/agent/purchasing/AgentAddAgentSupplierList') as typeof import('../screens/agent/purchasing/AgentAddAgentSupplierList')).default,
  agentAddAgentSupplierListByMap: () => (require('../screens/agent/purchasing/AgentAddAgentSupplierListByMap') as typeof import('../screens/agent/purchasing/AgentAddAgentSupplierListByMap')).default,
  agentAddAgentUnrelatedSupplier: () => (require('../screens/agent/purchasing/AgentAddAgentUnrelatedSupplier') as typeof import('../screens/agent/purchasing/AgentAddAgentUnrelatedSupplier')).default,
  agentAddRepoSupplier: () => (require('../screens/agent/purchasing/AgentAddRepoSupplier') as typeof import('../screens/agent/purchasing/AgentAddRepoSupplier')).default,
  agentAgentSupplier: () => (require('../screens/agent/purchasing/AgentAgentSupplier') as typeof import('../screens/agent/purchasing/AgentAgentSupplier')).default,
  agentAgentSupplierApply: () => (require('../screens/agent/purchasing/AgentAgentSupplierApply') as typeof import('../screens/agent/purchasing/AgentAgentSupplierApply')).default,
  agentAgentSupplierApplyDetail: () => (require('../screens/agent/purchasing/AgentAgentSupplierApplyDetail') as typeof import('../screens/agent/purchasing/AgentAgentSupplierApplyDetail')).default,
  agentAgentSupplierDetail: () => (require('../screens/agent/purchasing/AgentAgentSupplierDetail') as typeof import('../screens/agent/purchasing/AgentAgentSupplierDetail')).default,
  AgentFactoryBalance: () => (require('../screens/agent/purchasing/AgentFactoryBalance') as typeof import('../screens/agent/purchasing/AgentFactoryBalance')).default,
  AgentFactoryBalanceDetail: () => (require('../screens/agent/purchasing/AgentFactoryBalanceDetail') as typeof import('../screens/agent/purchasing/AgentFactoryBalanceDetail')).default,
  AgentFactoryBalanceTotal: () => (require('../screens/agent/purchasing/AgentFactoryBalanceTotal') as typeof import('../screens/agent/purchasing/AgentFactoryBalanceTotal')).default,
  agentModifyAgentSupplier: () => (require('../screens/agent/purchasing/AgentModifyAgentSupplier') as typeof import('../screens/agent/purchasing/AgentModifyAgentSupplier')).default,
  AgentOrder: () => (require('../screens/agent/purchasing/AgentOrder') as typeof import('../screens/agent/purchasing/AgentOrder')).default,
  AgentOrderAddRefond: () => (require('../screens/agent/purchasing/AgentOrderAddRefond') as typeof import('../screens/agent/purchasing/AgentOrderAddRefond')).default,
  AgentOrderDetail: () => (require('../screens/agent/purchasing/AgentOrderDetail') as typeof import('../screens/agent/purchasing/AgentOrderDetail')).default,
  AgentOrderRefond: () => (require('../screens/agent/purchasing/AgentOrderRefond') as typeof import('../screens/agent/purchasing/AgentOrderRefond')).default,
  AgentOrderRefondDetail: () => (require('../screens/agent/purchasing/AgentOrderRefondDetail') as typeof import('../screens/agent/purchasing/AgentOrderRefondDetail')).default,
  FactoryFactoryBalance: () => (require('../screens/agent/purchasing/FactoryFactoryBalance') as typeof import('../screens/agent/purchasing/FactoryFactoryBalance')).default,
  FactoryFactoryBalanceDetail: () => (require('../screens/agent/purchasing/FactoryFactoryBalanceDetail') as typeof import('../screens/agent/purchasing/FactoryFactoryBalanceDetail')).default,
  FactoryFactoryBalanceTotal: () => (require('../screens/agent/purchasing/FactoryFactoryBalanceTotal') as typeof import('../screens/agent/purchasing/FactoryFactoryBalanceTotal')).default,

  // factory
  factoryAddAgentSupplier: () => (require('../screens/factory/FactoryAddAgentSupplier') as typeof import('../screens/factory/FactoryAddAgentSupplier')).default,
  factoryAddAgentSupplierList: () => (require('../screens/factory/FactoryAddAgentSupplierList') as typeof import('../screens/factory/FactoryAddAgentSupplierList')).default,
  factoryAddAgentSupplierListByMap: () => (require('../screens/factory/FactoryAddAgentSupplierListByMap') as typeof import('../screens/factory/FactoryAddAgentSupplierListByMap')).default,
  FactoryAgentFeastReserveProdStatistics: () => (require('../screens/factory/FactoryAgentFeastReserveProdStatistics') as typeof import('../screens/factory/FactoryAgentFeastReserveProdStatistics')).default,
  factoryAgentOrder: () => (require('../screens/factory/FactoryAgentOrder') as typeof import('../screens/factory/FactoryAgentOrder')).default,
  factoryAgentOrderDetail: () => (require('../screens/factory/FactoryAgentOrderDetail') as typeof import('../screens/factory/FactoryAgentOrderDetail')).default,
  factoryAgentOrderItemStatistics: () => (require('../screens/factory/FactoryAgentOrderItemStatistics') as typeof import('../screens/factory/FactoryAgentOrderItemStatistics')).default,
  factoryAgentOrderManage: () => (require('../screens/factory/FactoryAgentOrderManage') as typeof import('../screens/factory/FactoryAgentOrderManage')).default,
  factoryAgentOrderRefond: () => (require('../screens/factory/FactoryAgentOrderRefond') as typeof import('../screens/factory/FactoryAgentOrderRefond')).default,
  factoryAgentOrderRefondDetail: () => (require('../screens/factory/FactoryAgentOrderRefondDetail') as typeof import('../screens/factory/FactoryAgentOrderRefondDetail')).default,
  factoryAgentOrderStatistics: () => (require('../screens/factory/FactoryAgentOrderStatistics') as typeof import('../screens/factory/FactoryAgentOrderStatistics')).default,
  factoryAgentSupplier: () => (require('../screens/factory/FactoryAgentSupplier') as typeof import('../screens/factory/FactoryAgentSupplier')).default,
  factoryAgentSupplierApply: () => (require('../screens/factory/FactoryAgentSupplierApply') as typeof import('../screens/factory/FactoryAgentSupplierApply')).default,
  factoryAgentSupplierApplyDetail: () => (require('../screens/factory/FactoryAgentSupplierApplyDetail') as typeof import('../screens/factory/FactoryAgentSupplierApplyDetail')).default,
  factoryAgentSupplierDetail: () => (require('../screens/factory/FactoryAgentSupplierDetail') as typeof import('../screens/factory/FactoryAgentSupplierDetail')).default,
  factoryModifyAgentSupplier: () => (require('../screens/factory/FactoryModifyAgentSupplier') as typeof import('../screens/factory/FactoryModifyAgentSupplier')).default,
  factoryProdManageList: () => (require('../screens/factory/FactoryProdManageList') as typeof import('../screens/factory/FactoryProdManageList')).default,
  factoryStaffManageDetail: () => (require('../screens/factory/FactoryStaffManageDetail') as typeof import('../screens/factory/FactoryStaffManageDetail')).default,
  factoryStaffManageEdit: () => (require('../screens/factory/FactoryStaffManageEdit') as typeof import('../screens/factory/FactoryStaffManageEdit')).default,
  factoryStaffManageList: () => (require('../screens/factory/FactoryStaffManageList') as typeof import('../screens/factory/FactoryStaffManageList')).default,
  FactoryUserAgent: () => (require('../screens/factory/FactoryUserAgent') as typeof import('../screens/factory/FactoryUserAgent')).default,
  FactoryUserAgentAdd: () => (require('../screens/factory/FactoryUserAgentAdd') as typeof import('../screens/factory/FactoryUserAgentAdd')).default,
  FactoryUserAgentDetail: () => (require('../screens/factory/FactoryUserAgentDetail') as typeof import('../screens/factory/FactoryUserAgentDetail')).default,
  FactoryUserAgentMap: () => (require('../screens/factory/FactoryUserAgentMap') as typeof import('../screens/factory/FactoryUserAgentMap')).default,

  // chef
  ApplyInfo: () => (require('../screens/chef/ApplyInfo') as typeof import('../screens/chef/ApplyInfo')).default,
  ChefApply: () => (require('../screens/chef/ChefApply') as typeof import('../screens/chef/ChefApply')).default,
  ChefInfo: () => (require('../screens/chef/ChefInfo') as typeof import('../screens/chef/ChefInfo')).default,
  ChefIntro: () => (require('../screens/chef/ChefIntro') as typeof import('../screens/chef/ChefIntro')).default,
  ChefList: () => (require('../screens/chef/ChefList') as typeof import('../screens/chef/ChefList')).default,
  CookBookCommentList: () => (require('../screens/chef/CookBookCommentList') as typeof import('../screens/chef/CookBookCommentList')).default,
  CookBookDetail: () => (require('../screens/chef/CookBookDetail') as typeof import('../screens/chef/CookBookDetail')).default,
  CookBookList: () => (require('../screens/chef/CookBookList') as typeof import('../screens/chef/CookBookList')).default,
  CookMenuCommentList: () => (require('../screens/chef/CookMenuCommentList') as typeof import('../screens/chef/CookMenuCommentList')).default,
  CookMenuDetail: () => (require('../screens/chef/CookMenuDetail') as typeof import('../screens/chef/CookMenuDetail')).default,
  CookMenuList: () => (require('../screens/chef/CookMenuList') as typeof import('../screens/chef/CookMenuList')).default,
  CreatCookbook: () => (require('../screens/chef/CreatCookbook') as typeof import('../screens/chef/CreatCookbook')).default,
  CreatMenu: () => (require('../screens/chef/CreatMenu') as typeof import('../screens/chef/CreatMenu')).default,
  MyCookBookList: () => (require('../screens/chef/MyCookBookList') as typeof import('../screens/chef/MyCookBookList')).default,
  MyCookMenuList: () => (require('../screens/chef/MyCookMenuList') as typeof import('../screens/chef/MyCookMenuList')).default,
  UserInfo: () => (require('../screens/chef/UserInfo') as typeof import('../screens/chef/UserInfo')).default,

  // mall
  GroupBuy: () => (require('../screens/mall/GroupBuy') as typeof import('../screens/mall/GroupBuy')).default,
  GroupCart: () => (require('../screens/mall/GroupCart') as typeof import('../screens/mall/GroupCart')).default,
  GroupIntroduce: () => (require('../screens/mall/GroupIntroduce') as typeof import('../screens/mall/GroupIntroduce')).default,
  GroupOrderDetail: () => (require('../screens/mall/GroupOrderDetail') as typeof import('../screens/mall/GroupOrderDetail')).default,
  GroupOrderList: () => (require('../screens/mall/GroupOrderList') as typeof import('../screens/mall/GroupOrderList')).default,
  GroupProDetail: () => (require('../screens/mall/GroupProDetail') as typeof import('../screens/mall/GroupProDetail')).default,
  GroupSettle: () => (require('../screens/mall/GroupSettle') as typeof import('../screens/mall/GroupSettle')).default,
  PointsCart: () => (require('../screens/mall/PointsCart') as typeof import('../screens/mall/PointsCart')).default,
  PointsDecrease: () => (require('../screens/mall/PointsDecrease') as typeof import('../screens/mall/PointsDecrease')).default,
  PointsIncrease: () => (require('../screens/mall/PointsIncrease') as typeof import('../screens/mall/PointsIncrease')).default,
  PointsMall: () => (require('../screens/mall/PointsMall') as typeof import('../screens/mall/PointsMall')).default,
  PointsOrderDetail: () => (require('../screens/mall/PointsOrderDetail') as typeof import('../screens/mall/PointsOrderDetail')).default,
  PointsOrderList: () => (require('../screens/mall/PointsOrderList') as typeof import('../screens/mall/PointsOrderList')).default,
  PointsPay: () => (require('../screens/mall/PointsPay') as typeof import('../screens/mall/PointsPay')).default,
  PointsProductDetail: () => (require('../screens/mall/PointsProductDetail') as typeof import('../screens/mall/PointsProductDetail')).default,

  // agent/finance
  AgentFinance: () => (require('../screens/agent/finance/AgentFinance') as typeof import('../screens/agent/finance/AgentFinance')).default,
  AgentFinanceCashFee: () => (require('../screens/agent/finance/AgentFinanceCashFee') as typeof import('../screens/agent/finance/AgentFinanceCashFee')).default,
  AgentFinanceCashFeeAddEntry: () => (require('../screens/agent/finance/AgentFinanceCashFeeAddEntry') as typeof import('../screens/agent/finance/AgentFinanceCashFeeAddEntry')).default,
  AgentFinanceCashFeeDetail: () => (require('../screens/agent/finance/AgentFinanceCashFeeDetail') as typeof import('../screens/agent/finance/AgentFinanceCashFeeDetail')).default,
  AgentFinanceCashFeeEdit: () => (require('../screens/agent/finance/AgentFinanceCashFeeEdit') as typeof import('../screens/agent/finance/AgentFinanceCashFeeEdit')).default,
  AgentFinanceCashFeeTypeList: () => (require('../screens/agent/finance/AgentFinanceCashFeeTypeList') as typeof import('../screens/agent/finance/AgentFinanceCashFeeTypeList')).default,
  AgentFinanceFee: () => (require('../screens/agent/finance/AgentFinanceFee') as typeof import('../screens/agent/finance/AgentFinanceFee')).default,
  AgentFinanceFeeAddEntry: () => (require('../screens/agent/finance/AgentFinanceFeeAddEntry') as typeof import('../screens/agent/finance/AgentFinanceFeeAddEntry')).default,
  AgentFinanceFeeDetail: () => (require('../screens/agent/finance/AgentFinanceFeeDetail') as typeof import('../screens/agent/finance/AgentFinanceFeeDetail')).default,
  AgentFinanceFeeEdit: () => (require('../screens/agent/finance/AgentFinanceFeeEdit') as typeof import('../screens/agent/finance/AgentFinanceFeeEdit')).default,
  AgentFinanceFeeTypeList: () => (require('../screens/agent/finance/AgentFinanceFeeTypeList') as typeof import('../screens/agent/finance/AgentFinanceFeeTypeList')).default,
  AgentFinanceFeeTypeSummary: () => (require('../screens/agent/finance/AgentFinanceFeeTypeSummary') as typeof import('../screens/agent/finance/AgentFinanceFeeTypeSummary')).default,
  AgentFinanceFeeTypeSummaryDetail: () => (require('../screens/agent/finance/AgentFinanceFeeTypeSummaryDetail') as typeof import('../screens/agent/finance/AgentFinanceFeeTypeSummaryDetail')).default,

  // agent/attendance
  AgentAttendManage: () => (require('../screens/agent/attendance/AgentAttendManage') as typeof import('../screens/agent/attendance/AgentAttendManage')).default,
  AgentAttendManageLeaveMyAdd: () => (require('../screens/agent/attendance/AgentAttendManageLeaveMyAdd') as typeof import('../screens/agent/attendance/AgentAttendManageLeaveMyAdd')).default,
  AgentAttendManageLeaveMyDetail: () => (require('../screens/agent/attendance/AgentAttendManageLeaveMyDetail') as typeof import('../screens/agent/attendance/AgentAttendManageLeaveMyDetail')).default,
  AgentAttendManageMyLeave: () => (require('../screens/agent/attendance/AgentAttendManageMyLeave') as typeof import('../screens/agent/attendance/AgentAttendManageMyLeave')).default,
  AgentAttendManageParam: () => (require('../screens/agent/attendance/AgentAttendManageParam') as typeof import('../screens/agent/attendance/AgentAttendManageParam')).default,
  AgentAttendManageRepairDetail: () => (require('../screens/agent/attendance/AgentAttendManageRepairDetail') as typeof import('../screens/agent/attendance/AgentAttendManageRepairDetail')).default,
  AgentAttendManageRepairList: () => (require('../screens/agent/attendance/AgentAttendManageRepairList') as typeof import('../screens/agent/attendance/AgentAttendManageRepairList')).default,
  AgentAttendManageRestSet: () => (require('../screens/agent/attendance/AgentAttendManageRestSet') as typeof import('../screens/agent/attendance/AgentAttendManageRestSet')).default,
  AgentAttendManageSignAddRepairPage: () => (require('../screens/agent/attendance/AgentAttendManageSignAddRepairPage') as typeof import('../screens/agent/attendance/AgentAttendManageSignAddRepairPage')).default,
  AgentAttendManageSignDetailPage: () => (require('../screens/agent/attendance/AgentAttendManageSignDetailPage') as typeof import('../screens/agent/attendance/AgentAttendManageSignDetailPage')).default,
  AgentAttendManageSignListPage: () => (require('../screens/agent/attendance/AgentAttendManageSignListPage') as typeof import('../screens/agent/attendance/AgentAttendManageSignListPage')).default,
  AgentAttendManageSignManagePage: () => (require('../screens/agent/attendance/AgentAttendManageSignManagePage') as typeof import('../screens/agent/attendance/AgentAttendManageSignManagePage')).default,
  AgentAttendManageSignPage: () => (require('../screens/agent/attendance/AgentAttendManageSignPage') as typeof import('../screens/agent/attendance/AgentAttendManageSignPage')).default,

  // agent/field
  AgentCookManage: () => (require('../screens/agent/field/AgentCookManage') as typeof import('../screens/agent/field/AgentCookManage')).default,
  AgentCookManageAddApply: () => (require('../screens/agent/field/AgentCookManageAddApply') as typeof import('../screens/agent/field/AgentCookManageAddApply')).default,
  AgentCookManageApplyDetail: () => (require('../screens/agent/field/AgentCookManageApplyDetail') as typeof import('../screens/agent/field/AgentCookManageApplyDetail')).default,
  AgentCookManageApplyList: () => (require('../screens/agent/field/AgentCookManageApplyList') as typeof import('../screens/agent/field/AgentCookManageApplyList')).default,
  AgentCookManageDetail: () => (require('../screens/agent/field/AgentCookManageDetail') as typeof import('../screens/agent/field/AgentCookManageDetail')).default,
  AgentCookManageIndex: () => (require('../screens/agent/field/AgentCookManageIndex') as typeof import('../screens/agent/field/AgentCookManageIndex')).default,
  AgentCookManageMap: () => (require('../screens/agent/field/AgentCookManageMap') as typeof import('../screens/agent/field/AgentCookManageMap')).default,
  AgentCustVisitCook: () => (require('../screens/agent/field/AgentCustVisitCook') as typeof import('../screens/agent/field/AgentCustVisitCook')).default,
  AgentCustVisitLeave: () => (require('../screens/agent/field/AgentCustVisitLeave') as typeof import('../screens/agent/field/AgentCustVisitLeave')).default,
  AgentCustVisitMap: () => (require('../screens/agent/field/AgentCustVisitMap') as typeof import('../screens/agent/field/AgentCustVisitMap')).default,
  AgentGoldenMerchant: () => (require('../screens/agent/field/AgentGoldenMerchant') as typeof import('../screens/agent/field/AgentGoldenMerchant')).default,
  AgentGoldenMerchantDetail: () => (require('../screens/agent/field/AgentGoldenMerchantDetail') as typeof import('../screens/agent/field/AgentGoldenMerchantDetail')).default,
  AgentGoldenMerchantMap: () => (require('../screens/agent/field/AgentGoldenMerchantMap') as typeof import('../screens/agent/field/AgentGoldenMerchantMap')).default,
  AgentMerchant: () => (require('../screens/agent/field/AgentMerchant') as typeof import('../screens/agent/field/AgentMerchant')).default,
  AgentMerchantApplyAdd: () => (require('../screens/agent/field/AgentMerchantApplyAdd') as typeof import('../screens/agent/field/AgentMerchantApplyAdd')).default,
  AgentMerchantApplyDetail: () => (require('../screens/agent/field/AgentMerchantApplyDetail') as typeof import('../screens/agent/field/AgentMerchantApplyDetail')).default,
  AgentMerchantApplyList: () => (require('../screens/agent/field/AgentMerchantApplyList') as typeof import('../screens/agent/field/AgentMerchantApplyList')).default,
  AgentUserMerchant: () => (require('../screens/agent/field/AgentUserMerchant') as typeof import('../screens/agent/field/AgentUserMerchant')).default,

  // demo
  BillDetail: () => (require('../screens/demo/BillDetail') as typeof import('../screens/demo/BillDetail')).default,
  Feast: () => (require('../screens/demo/Feast') as typeof import('../screens/demo/Feast')).default,
  GoodsDetail: () => (require('../screens/demo/GoodsDetail') as typeof import('../screens/demo/GoodsDetail')).default,
  Mine: () => (require('../screens/demo/Mine') as typeof import('../screens/demo/Mine')).default,
  MyTopic: () => (require('../screens/demo/MyTopic') as typeof import('../screens/demo/MyTopic')).default,
  Order: () => (require('../screens/demo/Order') as typeof import('../screens/demo/Order')).default,
  QrScanner: () => (require('../screens/demo/QrScanner') as typeof import('../screens/demo/QrScanner')).default,
  SpecialGoodsList: () => (require('../screens/demo/SpecialGoodsList') as typeof import('../screens/demo/SpecialGoodsList')).default,

  // viewers
  ImageViewer: () => (require('../screens/viewers/ImageViewer') as typeof import('../screens/viewers/ImageViewer')).default,
  MapPointViewer: () => (require('../screens/viewers/MapPointViewer') as typeof import('../screens/viewers/MapPointViewer')).default,
}

const names = [...(Object.keys(screens) as (keyof Screens)[]), ...unbuilt]

/** The routes that lie on the stack; the others are tabs. */
export const stackNames = names.filter(name => !isTab(name))

export function getScreen(name: RouteName): ComponentType<object> {
  const load = (screens as Partial<Record<RouteName, () => unknown>>)[name]
  return (load?.() ??
    (require('./Unbuilt') as typeof import('./Unbuilt')).default) as ComponentType<object>
}
