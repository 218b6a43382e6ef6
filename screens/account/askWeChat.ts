import {pauseTaps} from '@/components/TapPause'
import {wechat} from '@/core/device/wechat'
import {alert} from '@/core/dialogs'

/**
 * Sends the user to WeChat, which answers with a code for who they are there. Undefined when they
 * refused or WeChat failed: they have been told.
 */
export async function askWeChat(): Promise<string | undefined> {
  // WeChat takes a moment to come up.
  pauseTaps()
  try {
    return (await wechat.authorize('snsapi_userinfo', 'RhhYpiHlqxbiPmNdx')).code
  } catch (error) {
    await alert('登录授权发生错误：', (error as Error).message)
    return undefined
  }
}
