import type {KnownPartner, PartnerApplication} from '@/api/partner'
import {SupplierType} from '@/api/suppliers'
import {MerchantRank} from '@/core/codes'
import type {Account} from '../accounts/records'
import {agents, agentWorkers} from '../agents/records'
import {factories, factoryWorkers} from '../factories/records'
import {need, placeOf, siteOf, textOf, type Wire} from '../requests'
import {addStore, stores} from '../stores/records'
import type {World} from '../world'

type Form = Wire<PartnerApplication>

interface Found {
  /** What the application shows of him. */
  shown: KnownPartner
  /** Whoever proves that the phone is his gets the login. */
  partner: {account: Account}
}

export interface Kind {
  /** The message when a phone belongs to nobody of this kind. */
  unknown: string
  /** The field with the new partner's name. */
  nameField: 'merchantName' | 'agentName' | 'factoryName'
  find: (world: World, cellphone: string) => Found | undefined
  /** Reads a new partner's form; what it returns makes him one. */
  read: (form: Form, account: Account) => (world: World) => void
}

const manager = {id: 1, name: '总经理'}

/** How stores, agents and suppliers join the platform. */
export const kinds: Record<'merchant' | 'agent' | 'factory', Kind> = {
  merchant: {
    unknown: '商户不存在',
    nameField: 'merchantName',
    find(world, phone) {
      const store = stores(world).find(({cellphone}) => cellphone === phone)
      if (!store) return undefined
      const {id, merchantName, address} = store
      return {partner: store, shown: {id, merchantName, address, telephone: phone}}
    },
    read(form, account) {
      const store = {
        merchantName: need(form, 'merchantName'),
        merchantImgUrl: need(form, 'merchantImg'),
        merchantRank: MerchantRank.gold,
        address: need(form, 'address'),
        cellphone: need(form, 'cellphone'),
        account,
        ...siteOf(form, '请选择地址'),
        ...placeOf(form),
      }
      return world => addStore(world, store)
    },
  },
  agent: {
    unknown: '代理商不存在',
    nameField: 'agentName',
    find(world, phone) {
      const worker = agentWorkers(world).find(({cellphone}) => cellphone === phone)
      if (!worker) return undefined
      const {id, agentName, address, serviceTel} = worker.agent
      const shown = {id, agentName, chargePerson: worker.username, address, telephone: serviceTel}
      return {partner: worker, shown}
    },
    read(form, account) {
      const centre = {
        agentName: need(form, 'agentName'),
        address: need(form, 'address'),
        serviceTel: need(form, 'telephone'),
        chargePerson: need(form, 'chargePerson'),
        cellphone: need(form, 'cellphone'),
        ...siteOf(form, '请选择地址'),
        ...placeOf(form),
      }
      const worker = {
        username: centre.chargePerson,
        cellphone: centre.cellphone,
        account,
        userLevel: manager,
      }
      return world => {
        // He begins on the same terms as the others, and with no goods.
        const id = 41 + agents(world).length
        const agent = {id, ...centre, batch: {...agents(world)[0].batch, id: 100 + id}}
        agents(world).push(agent)
        agentWorkers(world).push({userId: 401 + agentWorkers(world).length, agent, ...worker})
      }
    },
  },
  factory: {
    unknown: '厂商不存在',
    nameField: 'factoryName',
    find(world, phone) {
      const worker = factoryWorkers(world).find(({factory}) => factory.cellphone === phone)
      if (!worker) return undefined
      const {id, factoryName, legalPerson, address} = worker.factory
      return {partner: worker, shown: {id, factoryName, legalPerson, address, telephone: phone}}
    },
    read(form, account) {
      const factoryName = need(form, 'factoryName')
      const supplier = {
        factoryName,
        shortName: factoryName,
        legalPerson: need(form, 'legalPerson'),
        cellphone: need(form, 'cellphone'),
        telephone: textOf(form, 'telephone'),
        address: need(form, 'address'),
        supplierType: SupplierType.ordinary,
        ...siteOf(form, '请选择地址'),
      }
      const worker = {realName: need(form, 'chargePerson'), account, userLevel: manager}
      return world => {
        const factory = {id: 501 + factories(world).length, ...supplier}
        factories(world).push(factory)
        factoryWorkers(world).push({factory, ...worker})
      }
    },
  },
}
