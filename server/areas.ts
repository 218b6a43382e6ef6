/*
 * Gathers the server's parts into one ordered list, `areas`, in which an entry ties a function
 * that fills sample data to the request handlers and the desk section that go with it. Loading the
 * module only collects references and joins some handler arrays; no sample function is called
 * here. Position matters for the samples, so one subject can be spread over several entries:
 * factories stand before goods, factory products after them, and staff near the end. Whoever moves
 * an entry therefore has to check which sample data it reads and which later entries read its own.
 */
import {accountHandlers} from './accounts/handlers'
import {sampleAccounts} from './accounts/samples'
import {addOnCartHandlers} from './addOnCarts/handlers'
import {addressHandlers} from './addresses/handlers'
import {sampleAddresses} from './addresses/samples'
import {agentHandlers} from './agents/handlers'
import {sampleAgents} from './agents/samples'
import {attendanceHandlers} from './attendance/handlers'
import {sampleAttendance} from './attendance/samples'
import {cartHandlers} from './carts/handlers'
import {cookDesk} from './cooks/applications'
import {cookHandlers} from './cooks/handlers'
import {sampleCooks} from './cooks/samples'
import {dealerHandlers} from './dealers/handlers'
import {sampleDealers} from './dealers/samples'
import type {DeskSection} from './desk'
import {factoryHandlers} from './factories/handlers'
import {sampleFactoryProducts} from './factories/productSamples'
import {sampleFactories} from './factories/samples'
import {staffHandlers} from './factories/staff'
import {sampleStaff} from './factories/staffSamples'
import {feastOrderDesk, takeBillDesk} from './feastOrders/desk'
import {feastOrderHandlers} from './feastOrders/handlers'
import {sampleFeastOrders} from './feastOrders/samples'
import {feeDesk} from './fees/desk'
import {feeHandlers} from './fees/handlers'
import {sampleFees} from './fees/samples'
import {sampleFieldWork} from './fieldWork/samples'
import {fieldStoreHandlers} from './fieldWork/storeHandlers'
import {fieldVisitHandlers} from './fieldWork/visitHandlers'
import {assortmentHandlers} from './goods/agentHandlers'
import {goodsHandlers} from './goods/handlers'
import {sampleGoods} from './goods/samples'
import {groupBuyDesk} from './groupBuys/desk'
import {groupBuyHandlers} from './groupBuys/handlers'
import {sampleGroupBuys} from './groupBuys/samples'
import {homeDesk} from './home/desk'
import {homeHandlers} from './home/handlers'
import {joiningDesk} from './joining/desk'
import {joiningHandlers} from './joining/handlers'
import {leadHandlers} from './leads/handlers'
import {sampleLeads} from './leads/samples'
import {noticeHandlers} from './notices/handlers'
import {sampleNotices} from './notices/samples'
import {paymentHandlers} from './payments/handlers'
import {placeHandlers} from './places/handlers'
import {pointsDesk} from './points/desk'
import {pointsHandlers} from './points/handlers'
import {samplePoints} from './points/samples'
import {postDesk} from './posts/desk'
import {postHandlers} from './posts/handlers'
import {samplePosts} from './posts/samples'
import {profitShareDesk} from './profitShares/desk'
import {profitShareHandlers} from './profitShares/handlers'
import {sampleProfitShares} from './profitShares/samples'
import {purchaseListHandlers} from './purchaseLists/handlers'
import {samplePurchaseLists} from './purchaseLists/samples'
import {templateHandlers} from './purchaseLists/templateHandlers'
import {balanceHandlers} from './purchases/balanceHandlers'
import {balanceDesk, purchaseDesk, returnDesk} from './purchases/desk'
import {purchaseHandlers} from './purchases/handlers'
import {samplePurchases} from './purchases/samples'
import {recipeHandlers} from './recipes/handlers'
import {sampleRecipes} from './recipes/samples'
import {reserveOrderDesk} from './reserveOrders/desk'
import {reserveOrderHandlers} from './reserveOrders/handlers'
import {openingHandlers} from './reserveOrders/openingHandlers'
import {sampleReserveOrders} from './reserveOrders/samples'
import type {Handler} from './service'
import {storeHandlers} from './stores/handlers'
import {sampleStores} from './stores/samples'
import {supplierHandlers} from './suppliers/handlers'
import {sampleSuppliers} from './suppliers/samples'
import {sampleTrade} from './suppliers/tradeSamples'
import {uploadHandlers} from './uploads/handlers'
import {walletDesk} from './wallets/desk'
import {walletHandlers} from './wallets/handlers'
import {sampleWallets} from './wallets/samples'
import {workbenchHandlers} from './workbench/handlers'
import type {World} from './world'

/**
 * Each field is optional, so code that walks the list has to cope with an entry that lacks one:
 * `sampleTrade` stands alone, uploads bring handlers only, and `returnDesk` is just a section. An
 * entry holds at most one sample function and one desk section. A second section needs an entry of
 * its own, as `takeBillDesk` has after `feastOrderDesk`, whereas further handlers can join an
 * existing array. `samples` returns nothing and gets the world as its argument, so its result lies
 * in what it changes there, and that is how a later function can find what an earlier one left.
 */
interface Area {
  /** Fills the area's share of a new world. */
  samples?: (world: World) => void
  /**
   * This is a flat array, so an area with two handler modules spreads both into it, as goods does
   * with `goodsHandlers` and `assortmentHandlers`; nesting the arrays would not fit the type. In
   * attendance, a handler is made by `signedInAs` from a role, an API operation and a function,
   * and that function receives the world along with the request. Such an array can be built once
   * on loading, before there is a world, and holds no data of one. A new handler module has to be
   * entered here to become part of `areas`.
   */
  handlers?: Handler[]
  /** What the platform itself has to do in this area, as buttons on its desk. */
  desk?: DeskSection
}

/** In the order in which their sample data build on each other. */
export const areas: Area[] = [
  {samples: sampleAccounts, handlers: accountHandlers},
  {handlers: uploadHandlers},
  {handlers: placeHandlers},
  {samples: sampleAddresses, handlers: addressHandlers},
  {samples: sampleWallets, handlers: walletHandlers, desk: walletDesk},
  {samples: sampleAgents, handlers: agentHandlers},
  {samples: sampleAttendance, handlers: attendanceHandlers},
  {samples: sampleStores, handlers: storeHandlers},
  {samples: sampleCooks, handlers: cookHandlers, desk: cookDesk},
  {samples: sampleFactories},
  {samples: sampleSuppliers, handlers: supplierHandlers},
  {samples: sampleRecipes, handlers: recipeHandlers},
  {samples: sampleGoods, handlers: [...goodsHandlers, ...assortmentHandlers]},
  {samples: sampleFactoryProducts, handlers: factoryHandlers},
  {handlers: cartHandlers},
  {samples: sampleFeastOrders, handlers: feastOrderHandlers, desk: feastOrderDesk},
  {desk: takeBillDesk},
  {
    samples: sampleReserveOrders,
    handlers: [...reserveOrderHandlers, ...openingHandlers],
    desk: reserveOrderDesk,
  },
  {samples: samplePurchaseLists, handlers: [...purchaseListHandlers, ...templateHandlers]},
  {samples: sampleLeads, handlers: leadHandlers},
  {samples: sampleProfitShares, handlers: profitShareHandlers, desk: profitShareDesk},
  {handlers: addOnCartHandlers},
  {samples: samplePoints, handlers: pointsHandlers, desk: pointsDesk},
  {samples: sampleGroupBuys, handlers: groupBuyHandlers, desk: groupBuyDesk},
  {samples: sampleNotices, handlers: noticeHandlers},
  {samples: sampleFieldWork, handlers: [...fieldStoreHandlers, ...fieldVisitHandlers]},
  {handlers: workbenchHandlers},
  {handlers: joiningHandlers, desk: joiningDesk},
  {handlers: paymentHandlers},
  {samples: sampleFees, handlers: feeHandlers, desk: feeDesk},
  {samples: samplePosts, handlers: postHandlers, desk: postDesk},
  {handlers: homeHandlers, desk: homeDesk},
  {samples: sampleStaff, handlers: staffHandlers},
  {samples: sampleTrade},
  {samples: sampleDealers, handlers: dealerHandlers},
  {samples: samplePurchases, handlers: purchaseHandlers, desk: purchaseDesk},
  {desk: returnDesk},
  {handlers: balanceHandlers, desk: balanceDesk},
]
