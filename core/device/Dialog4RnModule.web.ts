import type {Dialogs} from './Dialog4RnModule'
import {native} from './phone'

let notice: HTMLElement | undefined

/** The browser draws the permission notice where a phone does: over the app, at its top. */
export const Dialog4RnModule = native<Dialogs>('Dialog4RnModule', {
  showPopNotification({title, message}) {
    notice?.remove()
    notice = document.createElement('div')
    notice.setAttribute('role', 'status')
    notice.style.cssText =
      'position:fixed;top:12px;left:12px;right:12px;z-index:9;padding:12px 16px;border-radius:8px;' +
      'background:#fff;box-shadow:0 4px 16px #0003;font:13px/1.6 sans-serif;color:#666'
    const heading = document.createElement('b')
    heading.style.cssText = 'display:block;color:#222'
    heading.textContent = title
    notice.append(heading, message)
    document.body.append(notice)
  },
  dissmissPopNotification: () => notice?.remove(),
})
