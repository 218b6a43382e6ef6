import {agentSupplier as api} from '@/api/agentSupplier'
import {pageOf} from '../requests'
import {type Handler, signedInAs} from '../service'
import {showSupplier, suppliersOf} from './records'

export const supplierHandlers: Handler[] = [
  signedInAs('agent', api.getPage, (ask, {agent}, world) =>
    pageOf(suppliersOf(world, agent).map(showSupplier), ask),
  ),
]
