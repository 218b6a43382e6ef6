const http = require('http')
const path = require('path')
const {pipeline} = require('stream')
const {getDefaultConfig} = require('expo/metro-config')
const {isPlatformPath} = require('./server/paths')

const config = getDefaultConfig(__dirname)

// The local server answers under the page's own address, so the app needs no second origin.
config.server.enhanceMiddleware = metro => (request, response, next) => {
  const port = process.env.PLATFORM_PORT
  if (!port || !isPlatformPath(request.url)) return metro(request, response, next)
  const {method, url: path, headers} = request
  // A dropped connection stays one, before the answer or within it: to the app the network fails.
  const drop = error => error && response.destroy()
  // Windows would look for `localhost` under its IPv6 address first, and wait there.
  const forwarded = http.request({host: '127.0.0.1', port, method, path, headers}, answer => {
    response.writeHead(answer.statusCode, answer.headers)
    pipeline(answer, response, drop)
  })
  pipeline(request, forwarded, drop)
}

// The benchmark builds the same entry around other root components.
const root = process.env.APP_ROOT
if (root) {
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name === './Container' ? path.resolve(root) : name, platform)
}

// These are written into the code: what was bundled for one server must not serve another.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
config.cacheVersion = JSON.stringify(settings.sort())

// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({transform: {inlineRequires: true}})

module.exports = config
