/*
 * Answers what agents and factories do with their supplier relations. The operations that both
 * sides share are built once by `handlersOf` and listed for each side; the rest belong to one side
 * only. Relations with registered factories start and change through applications that the other
 * side decides on, while suppliers that an agent writes down himself, or ties to one of his
 * warehouses, are added and edited at once. The handlers read and check the request, and leave the
 * keeping of relations and applications to the records they call.
 */
import type {Id} from '@/api/common'
import {ShelfStatus} from '@/api/factoryProducts'
import {
  agentSupplier,
  ApplyType,
  factoryAgentSupplier,
  type FoundAgent,
  type RegisteredSupplier,
  SupplierApplyStatus,
  type SupplierContact,
  SupplierType,
} from '@/api/suppliers'
import {distance} from '@/core/geo'
import {type Agent, agents, type AgentWorker} from '../agents/records'
import {
  factories,
  type Factory,
  factoryProducts,
  type FactoryWorker,
  showFactoryProduct,
} from '../factories/records'
import {pick} from '../pick'
import {find, need, pageOf, pointOf, refuse, textOf, type Wire} from '../requests'
import {type Handler, signedInAs} from '../service'
import type {World} from '../world'
import {
  areStrangers,
  decideOnTerms,
  part,
  proposeTerms,
  showSupplierApplication,
  supplierApplicationsOf,
} from './applications'
import {
  addSupplier,
  type KeptSupplier,
  newSupplier,
  relationBetween,
  relationsOf,
  showSupplier,
  suppliersOf,
  warehousesOf,
} from './records'
import {noTerms, readAllTerms, readStart, readTerms} from './terms'

/**
 * Searches only the relations of the worker's own house, so the id of somebody else's relation is
 * not found even if it exists.
 */
const ownRelation = (
  world: World,
  worker: AgentWorker | FactoryWorker,
  ask: Wire<{agentSupplierId: Id}>,
): KeptSupplier => find(relationsOf(world, worker), need(ask, 'agentSupplierId'), '合作关系')

/** What agents and suppliers do alike. */
const handlersOf = (side: 'agent' | 'factory'): Handler[] => {
  // The side picks the operations here and also serves as the role for `signedInAs`, so the worker
  // handed to each handler belongs to that side.
  const api = side === 'agent' ? agentSupplier : factoryAgentSupplier
  return [
    signedInAs(side, api.revoke, (ask, worker, world) =>
      part(world, ownRelation(world, worker, ask)),
    ),
    signedInAs(side, api.update, (ask, worker, world) => {
      // Only a relation with a registered factory has a `factoryId`; the others have nobody on the
      // other side who could approve new terms.
      const {agent, factoryId} = ownRelation(world, worker, ask)
      const factory = find(factories(world), factoryId ?? '', '供应商')
      const type = side === 'agent' ? ApplyType.agentChanges : ApplyType.factoryChanges
      // The relation keeps its old terms for now; they are replaced when the other side approves.
      proposeTerms(world, {agent, factory}, type, readAllTerms(ask))
    }),
    signedInAs(side, api.getApplyPage, (ask, worker, world) =>
      pageOf(supplierApplicationsOf(world, worker).map(showSupplierApplication), ask),
    ),
    signedInAs(side, api.applyApprove, (ask, worker, world) =>
      decideOnTerms(world, worker, need(ask, 'applyId'), SupplierApplyStatus.approved),
    ),
    signedInAs(side, api.applyReject, (ask, worker, world) =>
      decideOnTerms(world, worker, need(ask, 'applyId'), SupplierApplyStatus.rejected),
    ),
  ]
}

/** What the agent has written down, under the names of the record. */
const readContact = (form: Wire<SupplierContact>) => ({
  factoryName: need(form, 'supplierName'),
  factoryCellphone: need(form, 'supplierCellphone'),
  factoryLegalPerson: need(form, 'realName'),
  factoryAddress: need(form, 'supplierAddress'),
})

function changeContact(supplier: KeptSupplier, form: Wire<SupplierContact>) {
  const contact = readContact(form)
  // Must run before the assignment below, which overwrites the old name. The short name follows
  // only a real change of name, so correcting just the phone number keeps a short name that
  // differs.
  if (contact.factoryName !== supplier.factoryName) supplier.shortName = contact.factoryName
  Object.assign(supplier, contact)
}

const showFactory = (factory: Factory): RegisteredSupplier => ({
  ...pick(factory, 'id', 'factoryName', 'address', 'legalPerson', 'cellphone', 'telephone'),
  ...pick(factory, 'supplierType', 'latitude', 'longitude'),
})

const agentHandlers: Handler[] = [
  signedInAs('agent', agentSupplier.getPage, (ask, {agent}, world) => {
    // A type that is 0 or not a number switches the type filter off, and an empty name matches
    // every supplier.
    const [type, name] = [Number(textOf(ask, 'supplierType')), textOf(ask, 'supplierName').trim()]
    const found = suppliersOf(world, agent).filter(
      ({factoryName, supplierType}) =>
        factoryName.includes(name) && (!type || supplierType === type),
    )
    return pageOf(found.map(showSupplier), ask)
  }),
  signedInAs('agent', agentSupplier.applyAdd, (ask, {agent}, world) => {
    const factory = find(factories(world), need(ask, 'factoryId'), '供应商')
    proposeTerms(world, {agent, factory}, ApplyType.agentBinds, readAllTerms(ask))
  }),
  signedInAs('agent', agentSupplier.getSupplierList, (ask, {agent}, world) => {
    const [type, name] = [Number(textOf(ask, 'supplierType')), textOf(ask, 'factoryName').trim()]
    // Leaves out factories that already have a relation with this agent or an open application
    // from either side, since `proposeTerms` would refuse both.
    return factories(world)
      .filter(
        ({factoryName, supplierType}) =>
          factoryName.includes(name) && (!type || supplierType === type),
      )
      .filter(factory => areStrangers(world, agent, factory))
      .map(showFactory)
  }),

  signedInAs('agent', agentSupplier.addUnrelatedSupplier, (ask, {agent}, world) => {
    const contact = readContact(ask)
    // Later spreads win: `noTerms` fills in whatever `readTerms` does not give, and the contact
    // and remark complete the defaults of `newSupplier`. `factoryId` stays null, which marks the
    // entry as the agent's own.
    addSupplier(world, {
      ...newSupplier(agent, {...noTerms, ...readTerms(ask), balanceStart: readStart(ask)}),
      ...contact,
      shortName: contact.factoryName,
      agentRemark: textOf(ask, 'agentRemark'),
    })
  }),
  signedInAs('agent', agentSupplier.updateUnrelatedSupplier, (ask, worker, world) => {
    const supplier = ownRelation(world, worker, ask)
    // Both ids are null only for a supplier that the agent wrote down himself. A factory's terms
    // need its approval, and a warehouse has its own operation below.
    if (supplier.factoryId !== null || supplier.repositoryId !== null) {
      throw refuse('只能修改自己录入的供应商')
    }
    // Read before the record is touched, so that an error in reading the terms leaves the supplier
    // as it was.
    const terms = readTerms(ask)
    changeContact(supplier, ask)
    Object.assign(supplier, terms, {agentRemark: textOf(ask, 'agentRemark')})
  }),

  signedInAs('agent', agentSupplier.getAgentRepositoryList, (_, {agent}, world) =>
    warehousesOf(world, agent),
  ),
  signedInAs('agent', agentSupplier.addRepositorySupplier, (ask, {agent}, world) => {
    const contact = readContact(ask)
    const id = textOf(ask, 'repositoryId')
    if (!id) throw refuse('请选择关联仓库')
    const agentRepository = find(warehousesOf(world, agent), id, '仓库')
    // Only current relations count, so a warehouse can become a supplier again after the agent has
    // parted from it.
    if (suppliersOf(world, agent).some(({repositoryId}) => repositoryId === agentRepository.id)) {
      throw refuse('该仓库已经是供应商')
    }
    // A warehouse starts without terms, and its type replaces the ordinary one from `newSupplier`.
    // `addSupplier` still refuses it if the agent has a supplier of the same name and phone
    // number.
    addSupplier(world, {
      ...newSupplier(agent, noTerms),
      ...contact,
      supplierType: SupplierType.feast,
      shortName: contact.factoryName,
      repositoryId: agentRepository.id,
      agentRepository,
    })
  }),
  signedInAs('agent', agentSupplier.updateRepositorySupplier, (ask, worker, world) => {
    const supplier = ownRelation(world, worker, ask)
    if (supplier.repositoryId === null) throw refuse('该供应商不是宴席仓库')
    changeContact(supplier, ask)
  }),

  signedInAs('agent', agentSupplier.getFactoryProductPage, (ask, {agent}, world) => {
    const factory = find(factories(world), need(ask, 'factoryId'), '供应商')
    // The products are shown only while the relation lasts; an open application is not enough.
    if (!relationBetween(world, agent, factory)) throw refuse('双方已经解除合作关系')
    const name = textOf(ask, 'productName').trim()
    const found = factoryProducts(world).filter(
      product =>
        product.factory === factory &&
        product.status === ShelfStatus.onShelf &&
        product.name.includes(name),
    )
    return pageOf(found.map(showFactoryProduct), ask)
  }),
]

/** How far a supplier's map looks for agents, in metres. */
const reach = 50_000

/**
 * Shared by the paged list and the map, so both offer the same agents: those without a relation to
 * this factory and without an open application.
 */
const strangersTo = (world: World, {factory}: FactoryWorker, name: string): FoundAgent[] =>
  agents(world)
    .filter(agent => agent.agentName.includes(name) && areStrangers(world, agent, factory))
    .map(showFound)

/**
 * Picks the fields one by one, so that nothing else in the agent's record reaches a factory that
 * has no relation with him.
 */
const showFound = (agent: Agent): FoundAgent =>
  pick(agent, 'id', 'agentName', 'address', 'cellphone', 'latitude', 'longitude')

const factoryHandlers: Handler[] = [
  signedInAs('factory', factoryAgentSupplier.getPage, (ask, worker, world) =>
    pageOf(relationsOf(world, worker).map(showSupplier), ask),
  ),
  signedInAs('factory', factoryAgentSupplier.applyAdd, (ask, {factory}, world) => {
    const agent = find(agents(world), need(ask, 'agentId'), '代理商')
    proposeTerms(world, {agent, factory}, ApplyType.factoryBinds, readAllTerms(ask))
  }),
  signedInAs('factory', factoryAgentSupplier.getAgentPageList, (ask, worker, world) =>
    pageOf(strangersTo(world, worker, textOf(ask, 'agentName').trim()), ask),
  ),
  signedInAs('factory', factoryAgentSupplier.getAgentList, (ask, worker, world) => {
    // The map gets all matches at once, without pages. The limit itself is excluded: an agent
    // 49,999 metres away is listed, one at exactly 50,000 is not.
    const center = pointOf(ask)
    return strangersTo(world, worker, textOf(ask, 'agentName').trim()).filter(
      agent => distance(agent, center) < reach,
    )
  }),
]

export const supplierHandlers = [
  ...handlersOf('agent'),
  ...handlersOf('factory'),
  ...agentHandlers,
  ...factoryHandlers,
]
