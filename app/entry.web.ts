import {AppRegistry, InteractionManager} from 'react-native'

/** A wide window shows the app in a phone-sized frame of itself, so that looks are a phone's. */
if (window.innerWidth > 600 && window === window.parent) {
  const frame = document.createElement('iframe')
  frame.src = location.href
  frame.title = '筵络通'
  frame.allow = 'geolocation; camera'
  frame.style.cssText =
    'width:375px;height:min(812px,100vh);border:0;border-radius:24px;background:#fff;' +
    'box-shadow:0 12px 48px #0004'
  document.body.style.cssText = 'display:grid;place-items:center;background:#e9e6e1'
  document.body.replaceChildren(frame)
  // Whoever steers the phone from the console means the one in the frame.
  Object.defineProperty(window, 'phone', {get: () => Reflect.get(frame.contentWindow!, 'phone')})
} else {
  // Sizes hold for the width at the start: a window that grows wide starts again, in the frame.
  const wide = matchMedia('(min-width: 601px) and (hover: hover)')
  wide.addEventListener('change', () => location.reload())
  // Lists draw further rows when nothing else runs. By default that waits for the browser to call
  // itself idle, which a busy one never does.
  InteractionManager.setDeadline(50)
  require('./keepFocus')
  require('./dragToScroll')
  const {Container} = require('./Container') as typeof import('./Container')
  AppRegistry.registerComponent('main', () => Container)
  AppRegistry.runApplication('main', {rootTag: document.getElementById('root')})
}
