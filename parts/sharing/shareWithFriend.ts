import {thumbnail} from '@/components/remoteImages'
import {shareCard} from '@/core/device/wechat'
import {choose} from '@/core/dialogs'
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
 * it: it runs in `useSharing`.
 */
export async function shareWithFriend({title, picture, path}: Shared) {
  if (!(await choose('分享', ['分享给微信好友']))) return
  await shareCard({
    title,
    description: '筵络通宴席一站式采购平台',
    thumbImageUrl: thumbnail(picture).uri ?? '',
    path: `${path}&recommenderId=${stateOf('user').custUser.id}`,
  })
}
