import {withSession} from '@/models/session'
import {type Encoding, plugIn} from '@/api/operation'
import {ApiClient, fileOptions, jsonOptions, requestOptions} from '@/core/ApiClient'

const options: Record<Exclude<Encoding, 'query'>, object> = {
  form: requestOptions,
  json: jsonOptions,
  file: fileOptions,
}

/** From here on every operation of `api/` goes through the app's HTTP client. */
plugIn(({path, encoding}, ask = {}) =>
  withSession(() => {
    if (encoding === 'query') return ApiClient.get(path, {params: ask})
    const body = encoding === 'json' ? JSON.stringify(ask) : ask
    return ApiClient.post(path, body, options[encoding])
  }),
)
