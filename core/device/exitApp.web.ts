import {phone} from './phone'

/** The app has gone until the page is loaded again. */
export function exitApp() {
  phone.note('system', 'exitApp')
  document.body.textContent = ''
}
