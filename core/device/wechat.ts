import {alert} from '../dialogs'
import {settings} from '../settings'
import {native} from './phone'

interface Card {
  title: string
  description: string
  /** The picture on the card. */
  thumbImageUrl: string
  /** The page of the mini-program that it opens. */
  path: string
}

interface MiniProgramCard extends Card {
  miniProgramId: string
  /** Where a WeChat too old for mini-programs goes. */
  webpageUrl: string
}

interface Picture {
  title: string
  description: string
  imageUrl: string
  /** A chat or the moments. */
  scene: 'session' | 'timeline'
}

export interface WeChat {
  register(appId: string): Promise<void>
  isInstalled(): Promise<boolean>
  /** Sends the user to WeChat to agree; fails with WeChat's message when they don't. */
  authorize(scope: string, state: string): Promise<{code: string}>
  shareImage(picture: Picture): Promise<void>
  shareMiniProgram(card: MiniProgramCard): Promise<void>
}

export const wechat = native<WeChat>('WeChat', {isInstalled: async () => false})

/** Whether the phone has WeChat, for something that needs it: who hasn't is told. */
export async function hasWeChat(): Promise<boolean> {
  const isInstalled = await wechat.isInstalled()
  if (!isInstalled) await alert('请先安装微信客户端', '')
  return isInstalled
}

/** Sends a friend a card of our mini-program. WeChat itself tells the user what went wrong there. */
export async function shareCard(card: Card) {
  const {miniProgramId, webpageUrl} = settings.wechat
  if (!(await hasWeChat())) return
  await wechat.shareMiniProgram({...card, miniProgramId, webpageUrl}).catch(() => {})
}
