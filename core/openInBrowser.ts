import {openLink} from './device/links'
import {alert} from './dialogs'

/** Opens a page in the phone's browser, or says that it has none. */
export async function openInBrowser(url: string) {
  if (!(await openLink(url))) await alert('提示', '打开网址异常，请检查是否安装浏览器')
}
