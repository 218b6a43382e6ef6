const http = require('http')
const path = require('path')
const {getDefaultConfig} = require('expo/metro-config')
const {isPlatformPath} = require('./server/paths')

const config = getDefaultConfig(__dirname)

// The local server answers under the page's own address, so the app needs no second origin.
config.server.enhanceMiddleware = metro => (request, response, next) => {
  const port = process.env.PLATFORM_PORT
  if (!port || !isPlatformPath(request.url)) return metro(request, response, next)
  const {method, url: path, headers} = request
  const forwarded = http.request({port, method, path, headers}, answer => {
    response.writeHead(answer.statusCode, answer.headers)
    answer.pipe(response)
  })
  // A dropped connection stays one: the app must see it as a network failure.
  forwarded.on('error', () => response.destroy())
  request.pipe(forwarded)
}

// The benchmark builds the same entry around other root components.
const root = process.env.APP_ROOT
if (root) {
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name === './Container' ? path.resolve(root) : name, platform)
}

module.exports = config
