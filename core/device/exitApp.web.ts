import {phone} from './phone'

/** The app has gone until the page is loaded again. */
export function exitApp() {
  phone?.note('system', 'exitApp')
  document.body.style.cssText = 'display:grid;place-items:center;font:14px sans-serif;color:#999'
  document.body.textContent = '应用已退出，刷新页面即可重新打开'
}
