import {NativeModules} from 'react-native'
import {toast} from '../dialogs'
import {isAndroid} from '../platform'
import {openLink} from './links'
import {phone, recorder} from './phone'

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

const service = 'RNOldappInterface'

const nativePage = (operation: keyof OldApp) => (argument?: unknown) => {
  phone.note(service, operation, argument)
  toast.info('此页面在手机应用的原生部分中打开')
}

const standIn = recorder<OldApp>(service, {
  openUrl(page) {
    phone.note(service, 'openUrl', page)
    void openLink(page.url)
  },
  openMcMainPage: nativePage('openMcMainPage'),
  assigneSalesman: nativePage('assigneSalesman'),
  ywy_gzgh: nativePage('ywy_gzgh'),
  ywy_xszy: nativePage('ywy_xszy'),
  ywy_attend: nativePage('ywy_attend'),
  ywy_vist: nativePage('ywy_vist'),
})

export const RNOldappInterface: OldApp = NativeModules.RNOldappInterface ?? standIn

/** Opens a page of a partner's web server, which wants to know on what phone it shows. */
export function openPartnerPage(address: string) {
  const url = `${address}${address.includes('?') ? '&' : '?'}type=${isAndroid ? 1 : 2}`
  RNOldappInterface.openUrl({url})
}
