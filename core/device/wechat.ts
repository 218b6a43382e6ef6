import {NativeModules} from 'react-native'
import {toast} from '../dialogs'
import {settings} from '../settings'
import {phone} from './phone'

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

interface WeChat {
  register(appId: string): Promise<void>
  isInstalled(): Promise<boolean>
  /** Sends the user to WeChat to agree; fails with WeChat's message when they don't. */
  authorize(scope: string, state: string): Promise<{code: string}>
  shareImage(picture: Picture): Promise<void>
  shareMiniProgram(card: MiniProgramCard): Promise<void>
}

const standIn: WeChat = {
  async register(appId) {
    phone.note('wechat', 'register', appId)
  },
  async isInstalled() {
    return phone.wechat.isInstalled
  },
  async authorize(scope, state) {
    phone.note('wechat', 'authorize', {scope, state})
    const answer = phone.wechat.authorisation
    if ('error' in answer) throw new Error(answer.error)
    return answer
  },
  async shareImage(picture) {
    phone.note('wechat', 'shareImage', picture)
    toast.info(picture.scene === 'session' ? '已发送给微信好友' : '已分享到朋友圈')
  },
  async shareMiniProgram(card) {
    phone.note('wechat', 'shareMiniProgram', card)
    toast.info('已发送给微信好友')
  },
}

export const wechat: WeChat = NativeModules.WeChat ?? standIn

/** Sends a friend a card of our mini-program. WeChat itself tells the user what went wrong there. */
export function shareCard(card: Card) {
  const {miniProgramId, webpageUrl} = settings.wechat
  return wechat.shareMiniProgram({...card, miniProgramId, webpageUrl}).catch(() => {})
}
