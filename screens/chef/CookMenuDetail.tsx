import {InfoCard} from '@/components/InfoCard'
import {cookBook} from '@/models/cookBook'
import {run} from '@/models/run'
import {shareWithFriend} from '@/parts/sharing/shareWithFriend'
import {useSharing} from '@/parts/sharing/useSharing'
import type {ScreenProps} from '../routes'
import {Illustrated} from './Illustrated'
import {TextCard} from './TextCard'
import {WorkDetail} from './WorkDetail'

/** A cook menu: its dishes in pictures. */
export default function CookMenuDetail({navigation, route}: ScreenProps<'CookMenuDetail'>) {
  const {id} = route.params
  const share = useSharing(() => navigation.navigate('LoginWithCaptcha'))
  return (
    <WorkDetail
      titleOf={menu => menu?.menuName || '菜单详情'}
      requests={{
        read: () => run(cookBook).cookMenuDetail({id}),
        like: () => run(cookBook).cookMenuLike({menuId: id}),
        unlike: () => run(cookBook).cancleCookMenuLike({menuId: id}),
        comment: comentContent => run(cookBook).cookMenuComment({comentContent, menuId: id}),
        comments: ask => run(cookBook).getCookMenuComment({...ask, cookMenuId: id}),
      }}
      tellsRefusedLike
      noComments="该菜单还没有人发表过评论"
      onComments={() => navigation.navigate('CookMenuCommentList', {id})}
      onShare={({menuName, imgs}) => {
        const card = {
          title: menuName,
          picture: imgs?.[0]?.imgUrl,
          path: `/pages/cookmenu/detail?id=${id}`,
        }
        share(() => shareWithFriend(card))
      }}
    >
      {({menuDesc, imgs}) => (
        <>
          <TextCard text={menuDesc} />
          {imgs.map(({imgUrl, imgDesc}, index) => (
            <InfoCard key={index}>
              <Illustrated url={imgUrl} text={imgDesc} />
            </InfoCard>
          ))}
        </>
      )}
    </WorkDetail>
  )
}
