import type {AxiosProgressEvent, InternalAxiosRequestConfig} from 'axios'
import {ApiClient, fileOptions, requestOptions} from './ApiClient'
import {Lost} from './reply'
import {settings} from './settings'
import {StorageUtil} from './StorageUtil'

jest.spyOn(console, 'debug').mockImplementation()

/** Answers every request with this status and body, and keeps what went out. */
function network(status: number, data: string) {
  const adapter = jest.fn(async (config: InternalAxiosRequestConfig) => ({
    status,
    data,
    config,
    statusText: '',
    headers: {},
  }))
  return {adapter, sent: () => adapter.mock.calls[0][0]}
}

test('our server learns who asks, the map provider gets its own query only', async () => {
  await StorageUtil.saveString('token', 'abc')
  const ours = network(200, '{"code":200}')
  await ApiClient.post('/a', {ids: [3]}, {...requestOptions, adapter: ours.adapter})
  expect(ours.sent().headers).toMatchObject({'DU-DAD-SESSION': 'abc', pqtPlatform: 'vezizazaz'})
  expect(ours.sent().params).toEqual({stamp: expect.any(Number), platform: 'vezizazaz'})
  expect(ours.sent().data).toBe('ids%5B0%5D=3')

  const theirs = network(200, '{"status":0}')
  const baseURL = settings.map.serviceUrl
  await ApiClient.get('/b', {baseURL, params: {ak: 'k'}, adapter: theirs.adapter})
  for (const header of ['DU-DAD-SESSION', 'pqtPlatform', 'pqtVersion', 'pqtBuildId']) {
    expect(theirs.sent().headers).not.toHaveProperty(header)
  }
  expect(theirs.sent().params).toEqual({ak: 'k'})
})

test.each([
  ['a refusal', 200, '{"code":300,"msg":"请先登录"}', {code: 300, msg: '请先登录'}],
  ['another status, whatever the body says', 202, '{"code":200}', Lost],
  ['a page where JSON was due', 200, '<html>登录网络</html>', Lost],
])('%s', async (_, status, body, outcome) => {
  const reply = ApiClient.get('/a', {adapter: network(status, body).adapter})
  if (outcome === Lost) await expect(reply).rejects.toBeInstanceOf(Lost)
  else await expect(reply).resolves.toEqual(outcome)
})

test('what follows a lost request at once is not waited for as long again', async () => {
  const {adapter} = network(200, '{"code":200}')
  const clock = jest.spyOn(Date, 'now').mockReturnValue(0)
  const noNetwork = () => Promise.reject(new Error('no network'))
  await expect(ApiClient.get('/a', {adapter: noNetwork})).rejects.toBeInstanceOf(Lost)
  for (const time of [0, 1000]) {
    clock.mockReturnValue(time)
    await ApiClient.get('/a', {adapter})
  }
  expect(adapter.mock.calls.map(([{timeout}]) => timeout)).toEqual([5000, 20_000])
  clock.mockRestore()
})

test('a photo may take long as long as it moves', async () => {
  jest.useFakeTimers()
  let move = () => {}
  const adapter = ({signal, onUploadProgress}: InternalAxiosRequestConfig) =>
    new Promise<never>((_, reject) => {
      move = () => onUploadProgress!({} as AxiosProgressEvent)
      signal!.addEventListener!('abort', reject)
    })
  const end = jest.fn()
  void ApiClient.post('/a', new FormData(), {...fileOptions, adapter}).catch(end)
  for (const seconds of [0, 25, 25]) {
    await jest.advanceTimersByTimeAsync(seconds * 1000)
    move()
  }
  expect(end).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(30_000)
  expect(end).toHaveBeenCalledWith(expect.any(Lost))
  jest.useRealTimers()
})
