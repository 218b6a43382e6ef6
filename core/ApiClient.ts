import axios, {type AxiosRequestConfig, type InternalAxiosRequestConfig} from 'axios'
import {appVersion, buildId} from './device/deviceInfo'
import {encodeForm} from './form'
import {Lost} from './reply'
import {settings} from './settings'
import {StorageUtil} from './StorageUtil'

const formType = 'application/x-www-form-urlencoded'

/** The header record chooses how a body is encoded. */
export const requestOptions = {headers: {'Content-Type': formType}}
export const jsonOptions = {headers: {'Content-Type': 'application/json'}}
export const fileOptions = {headers: {'Content-Type': 'multipart/form-data'}, timeout: 120_000}

/**
 * Milliseconds after which no answer is a lost one: the app waits for what it has sent. What follows
 * at once asks what has become of that, and isn't waited for as long again on a line that is down.
 */
const patience = {usual: 20_000, afterLoss: 5_000, standstill: 30_000}
let lostAt = -Infinity

/**
 * A photo may take long on a slow line: it counts as lost when nothing more of it has been sent for
 * a while. The phone reports bytes as sent that it still holds, so that this is longer than usual.
 */
function endAtStandstill(request: InternalAxiosRequestConfig) {
  const ending = new AbortController()
  let waiting: ReturnType<typeof setTimeout>
  const wait = () => {
    clearTimeout(waiting)
    waiting = setTimeout(() => ending.abort(), patience.standstill)
  }
  wait()
  Object.assign(request, {signal: ending.signal, onUploadProgress: wait})
}

const client = axios.create({
  baseURL: settings.apiUrl,
  withCredentials: true,
  // A page instead of JSON, such as the login of a hotel's network, is no reply.
  responseType: 'json',
  transitional: {silentJSONParsing: false},
})

client.interceptors.request.use(async request => {
  request.timeout ||= Date.now() - lostAt < 500 ? patience.afterLoss : patience.usual
  if (request.data instanceof FormData) endAtStandstill(request)
  // Another base address is the map provider: it gets its own query and nothing of ours.
  if (request.baseURL !== settings.apiUrl) {
    request.withCredentials = false
    return request
  }
  request.headers.set({
    pqtPlatform: settings.platformId,
    pqtVersion: appVersion,
    pqtBuildId: buildId,
  })
  if (request.headers['Content-Type'] === formType && typeof request.data === 'object') {
    request.data = encodeForm(request.data ?? {})
  }
  const token = await StorageUtil.getString('token')
  if (token) request.headers.set('DU-DAD-SESSION', token)
  request.params = {...request.params, stamp: Date.now(), platform: settings.platformId}
  return request
})

client.interceptors.response.use(
  reply => {
    log(reply.config, reply.status, reply.data?.code)
    if (reply.status === 200) return reply
    throw new Lost(`HTTP ${reply.status}`)
  },
  error => {
    log(error.config, error.response?.status ?? 'lost')
    lostAt = Date.now()
    throw new Lost(error)
  },
)

/** Bodies, queries and headers carry sessions, codes and card numbers: none of them is logged. */
function log(request?: InternalAxiosRequestConfig, ...outcome: unknown[]) {
  if (__DEV__) console.debug(request?.method?.toUpperCase(), request?.url, ...outcome)
}

/**
 * The road to the server. Both operations finish with the reply's body, whatever its `code`, and
 * fail as `Lost` on any HTTP status but 200 and when no reply comes.
 */
export const ApiClient = {
  async post<Reply>(path: string, body: unknown, options: AxiosRequestConfig): Promise<Reply> {
    return (await client.post<Reply>(path, body, options)).data
  },
  async get<Reply>(path: string, options: AxiosRequestConfig = {}): Promise<Reply> {
    return (await client.get<Reply>(path, options)).data
  },
}
