import {thumbnail} from '@/components/remoteImages'
import {shareCard} from '@/core/device/wechat'
import {choose, confirm} from '@/core/dialogs'
import {stateOf} from '@/models/store'

interface Shared {
  title: string
  /** The address of the picture on the card. */
  picture: string | null | undefined
  /** The page of the mini-program with the record's id. */
  path: string
}

/**
 * Sends a WeChat friend a card that opens a record in the mini-program and says who has recommended
 * it; who is not signed in is led to the login.
 */
export async function shareWithFriend({title, picture, path}: Shared, logIn: () => void) {
  const {isLogin, custUser} = stateOf('user')
  if (!isLogin || !custUser.id) {
    if (await confirm({title: '提示', message: '分享前请先登录', verb: '去登录'})) logIn()
    return
  }
  if (!(await choose('分享', ['分享给微信好友']))) return
  await shareCard({
    title,
    description: '筵络通宴席一站式采购平台',
    thumbImageUrl: thumbnail(picture).uri ?? '',
    path: `${path}&recommenderId=${custUser.id}`,
  })
}
