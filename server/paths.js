/** What the local server answers itself; every other address belongs to the app. */
const roots = ['/api/', '/pictures/', '/pages/', '/map/', '/partner/', '/payments/', '/desk']

exports.isPlatformPath = path => roots.some(root => path.startsWith(root))
