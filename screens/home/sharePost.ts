import type {ServicePost} from '@/api/publishInfo'
import {thumbnail} from '@/components/remoteImages'
import {shareCard} from '@/core/device/wechat'
import {choose} from '@/core/dialogs'
import {photosIn} from '@/parts/photos/photosIn'

/** Sends a post to a WeChat chat as a card that opens it in the mini-program. */
export async function sharePost(post: ServicePost, sharerId: string) {
  if (!(await choose('分享', ['分享给微信好友']))) return
  await shareCard({
    title: post.title,
    description: '筵络通宴席一站式采购平台',
    thumbImageUrl: thumbnail(photosIn(post.imgUrl)[0]).uri ?? '',
    path: `pages/custpublish/detail?id=${post.id}&recommenderId=${sharerId}`,
  })
}
