import {postStatus} from '@/api/publishInfo'
import type {DeskSection} from '../desk'
import {isDeleted, posts} from './records'

export const postDesk: DeskSection = {
  title: '服务信息审核',
  items: world =>
    posts(world)
      .filter(post => post.status === postStatus.inAudit && !isDeleted(post))
      .map(post => ({
        text: `${post.id} ${post.title}（${post.writer.nickName ?? post.writer.cellphone}）`,
        actions: {
          通过: () => void (post.status = postStatus.approved),
          拒绝: () => void (post.status = postStatus.rejected),
        },
      })),
}
