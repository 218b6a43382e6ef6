/** An older way to the same list. */
export {default} from './AgentCookManage'
