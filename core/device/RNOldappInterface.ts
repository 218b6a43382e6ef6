import {NativeModules} from 'react-native'
import {recorder} from './phone'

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

export const RNOldappInterface: OldApp =
  NativeModules.RNOldappInterface ?? recorder<OldApp>('RNOldappInterface')
