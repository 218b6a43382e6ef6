import type {ServicePost} from '@/api/publishInfo'
import {thumbnail} from '@/components/remoteImages'
import {shareCard} from '@/core/device/wechat'
import {choose} from '@/core/dialogs'
import {picturesOf} from '@/parts/posts/servicePost'

/** Sends a post to a WeChat chat as a card that opens it in the mini-program. */
export async function sharePost(post: ServicePost, sharerId: string) {
  if (!(await choose('分享', ['分享给微信好友']))) return
  await shareCard({
    title: post.title,
    description: '筵络通宴席一站式采购平台',
    thumbImageUrl: thumbnail(picturesOf(post)[0]).uri ?? '',
    path: `pages/custpublish/detail?id=${post.id}&recommenderId=${sharerId}`,
  })
}
