import {toast} from '../dialogs'
import {openInBrowser} from '../openInBrowser'
import {isAndroid} from '../platform'
import {native} from './phone'

export interface WebSession {
  JSESSIONID: string
  /** An address on the role's own web server. */
  url: string
}

/**
 * The older native part of the app: it keeps the partners' user records and web sessions and
 * opens their pages above the app. A role is handed over by its save operation, then
 * `saveSession`, then the page.
 */
export interface OldApp {
  /** The JSON text of the role's user record, as the login reply carries it. */
  merchantSave(user: string): void
  agentSave(user: string): void
  factorySave(user: string): void
  saveSession(session: WebSession): void
  openUrl(page: {url: string}): void
  /** This and all others are pages, which the workbench opens by the names of its functions. */
  openMcMainPage(): void
  assigneSalesman(): void
  ywy_gzgh(nothing: object): void
  ywy_xszy(nothing: object): void
  ywy_attend(nothing: object): void
  ywy_vist(user: {userLevel: number}): void
  openAgentMainPage(): void
  openFacotryMainPage(value: unknown): void
  openAgentMainManagePage(): void
  dlsywy_attend(): void
}

const tellMissing = () => void toast.info('此页面需要应用的原生部分')

/** Where that part is missing, the browser opens the partners' pages, which then ask for a login. */
export const RNOldappInterface = native<OldApp>('RNOldappInterface', {
  openUrl: ({url}) => void openInBrowser(url),
  openMcMainPage: tellMissing,
  assigneSalesman: tellMissing,
  ywy_gzgh: tellMissing,
  ywy_xszy: tellMissing,
  ywy_attend: tellMissing,
  ywy_vist: tellMissing,
})

/** Opens a page of a partner's web server, which wants to know on what phone it shows. */
export function openPartnerPage(address: string) {
  const url = `${address}${address.includes('?') ? '&' : '?'}type=${isAndroid ? 1 : 2}`
  RNOldappInterface.openUrl({url})
}
