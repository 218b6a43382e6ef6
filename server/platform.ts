import {type HttpBindings, serve} from '@hono/node-server'
import {serveStatic} from '@hono/node-server/serve-static'
import {RESPONSE_ALREADY_SENT} from '@hono/node-server/utils/response'
import {type Context, Hono} from 'hono'
import type {AddressInfo} from 'node:net'
import {Code, Refusal} from '@/core/reply'
import {areas} from './areas'
import {decodeForm} from './decodeForm'
import {actOnDesk, drawDesk, type Fault} from './desk'
import {drawPage} from './pages'
import {payments, takePayment} from './payments/records'
import {answerPicture} from './pictures'
import {mapProvider} from './places/mapProvider'
import {refuse} from './requests'
import type {Handler} from './service'
import {uploads} from './uploads/records'
import {createWorld} from './world'

type Env = {Bindings: HttpBindings}

const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms))

/** A platform of its own, with fresh sample data. It answers after so many milliseconds. */
export function createPlatform(latency = 0) {
  const world = createWorld()
  for (const {samples} of areas) samples?.(world)
  const faults = new Map<string, Fault>()
  const handlers = new Map(
    areas.flatMap(area => area.handlers ?? []).map(handler => [keyOf(handler), handler] as const),
  )
  const sections = areas.flatMap(area => area.desk ?? [])
  const paths = [...handlers.values()].map(({operation}) => operation.path).sort()

  const app = new Hono<Env>()

  app.all('/api/*', async context => {
    await pause(latency)
    const path = context.req.path.slice('/api'.length)
    const fault = faults.get(path)
    faults.delete(path)
    if (fault === 'drop') return breakOff(context)
    if (fault === 'delay') await pause(5000)
    if (fault === 'refuse')
      return context.json({code: Code.failed, msg: '服务器繁忙，请稍后再试', data: null})

    const handler = handlers.get(`${context.req.method} ${path}`)
    if (!handler) return context.json({code: 404, msg: `没有接口 ${path}`, data: null}, 404)
    const reply = JSON.stringify(await answer(handler, context))
    if (fault === 'lose') return breakOff(context)
    // Phones need whole addresses, and only the request knows under which name they see us.
    const address = `"http://${context.req.header('host')}$1`
    return context.body(
      reply.replace(/"(\/(?:pictures|pages|partner|payments)\b)/g, address),
      200,
      {
        'content-type': 'application/json',
      },
    )
  })

  async function answer(handler: Handler, context: Context<Env>): Promise<unknown> {
    const {operation, answer, isBare} = handler
    const token = context.req.header('DU-DAD-SESSION') ?? ''
    try {
      const ask = await readAsk(operation.encoding, context).catch(() => {
        throw refuse('请求格式不正确')
      })
      const data = await answer(ask as never, {world, token})
      return isBare ? data : {code: Code.ok, msg: '成功', data: data ?? null}
    } catch (error) {
      if (error instanceof Refusal) return error.reply
      console.error(error)
      return refuse('服务器出错了，请稍后再试').reply
    }
  }

  app.route('/map', mapProvider)
  app.get('/pages/:name', context => context.html(drawPage(context.req.param('name'))))
  app.get('/partner/*', context => context.html(drawPage('partner')))
  app.post('/payments/:id', context => {
    const payment = payments(world).find(({id}) => id === context.req.param('id'))
    if (!payment) return context.notFound()
    return takePayment(payment) ? context.text('ok') : context.text('订单不再需要支付', 409)
  })
  app.get('/pictures/:name{.+}', async context => {
    const name = context.req.param('name')
    const {type, body} = uploads(world).get(name) ?? {
      type: 'image/png',
      body: await answerPicture(name, 'x-oss-process' in context.req.query()),
    }
    const headers = {
      'content-type': type,
      'x-content-type-options': 'nosniff',
      'cache-control': 'max-age=3600',
    }
    return context.body(body as Uint8Array<ArrayBuffer>, 200, headers)
  })

  app.get('/desk', context => context.html(drawDesk(sections, world, {paths, waiting: faults})))
  app.post('/desk', async context => {
    const action = await context.req.parseBody()
    try {
      actOnDesk(sections, world, action)
    } catch (error) {
      if (error instanceof Refusal) return context.text(error.reply.msg, 409)
      throw error
    }
    return context.redirect('/desk')
  })
  app.post('/desk/fault', async context => {
    const {path, fault} = await context.req.parseBody()
    faults.set(String(path), fault as Fault)
    return context.redirect('/desk')
  })

  return {app, world, failNext: (path: string, fault: Fault) => void faults.set(path, fault)}
}

/** A file with a hash in its name never changes. */
function keepForGood(path: string, context: Context) {
  if (/[.-][0-9a-f]{32}[.@]/.test(path)) {
    context.header('cache-control', 'max-age=31536000, immutable')
  }
}

/** A connection that ended before any answer would make the browser ask again by itself. */
function breakOff({env: {outgoing}}: Context<Env>) {
  outgoing.writeHead(200, {'content-length': 2})
  outgoing.write('{', () => outgoing.destroy())
  return RESPONSE_ALREADY_SENT
}

const keyOf = ({operation}: Handler) => `${operation.method} ${operation.path}`

async function readAsk(encoding: string, {req}: Context<Env>): Promise<object> {
  if (encoding === 'file') return req.parseBody()
  const ask =
    encoding === 'json'
      ? await req.json()
      : decodeForm(encoding === 'form' ? await req.text() : new URL(req.url).search)
  // Pictures come back under the name by which their sender sees us. Others see us by another one.
  const own = `"http://${req.header('host')}/pictures`
  return Object(JSON.parse(JSON.stringify(ask).replaceAll(own, '"/pictures')))
}

interface StartOptions {
  port?: number
  /** The folder of a built browser app to serve beside the platform. */
  appFolder?: string
  /** How many milliseconds pass before each answer. */
  latency?: number
}

/** Starts a platform; without a port it takes a free one, so that several run side by side. */
export async function startPlatform({port = 0, appFolder, latency}: StartOptions = {}) {
  const {app, ...platform} = createPlatform(latency)
  if (appFolder) {
    app.use('*', serveStatic({root: appFolder, onFound: keepForGood}))
    app.get('*', serveStatic({root: appFolder, path: 'index.html'}))
  }
  const server = await new Promise<ReturnType<typeof serve>>(resolve => {
    // A connection closed for being idle may take the request along that was just on its way.
    const serverOptions = {keepAliveTimeout: 0}
    const options = {fetch: app.fetch, port, hostname: '127.0.0.1', serverOptions}
    const started = serve(options, () => resolve(started))
  })
  const {port: taken} = server.address() as AddressInfo
  const stop = () =>
    new Promise<void>(resolve => {
      server.close(() => resolve())
      if ('closeAllConnections' in server) server.closeAllConnections()
    })
  return {...platform, url: `http://127.0.0.1:${taken}`, port: taken, stop}
}

export type Platform = Awaited<ReturnType<typeof startPlatform>>
