import {plugIn} from '@/api/operation'
import {ApiClient, fileOptions, jsonOptions, requestOptions} from '@/core/ApiClient'
import {withSession} from '@/models/session'

/** From here on every operation of `api/` goes through the app's HTTP client. */
plugIn(({path, encoding}, ask = {}) =>
  withSession(() => {
    if (encoding === 'query') return ApiClient.get(path, {params: ask})
    // Read here and not at the top, or the client would load before the first picture.
    const options = {form: requestOptions, json: jsonOptions, file: fileOptions}[encoding]
    return ApiClient.post(path, encoding === 'json' ? JSON.stringify(ask) : ask, options)
  }),
)
