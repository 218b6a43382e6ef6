import {cookBook} from '@/models/cookBook'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {CommentList} from './CommentList'

export default function CookMenuCommentList(props: ScreenProps<'CookMenuCommentList'>) {
  const {navigation, route} = props
  const cookMenuId = route.params.id
  return (
    <CommentList
      navigation={navigation}
      load={ask => run(cookBook).getCookMenuComment({...ask, cookMenuId})}
    />
  )
}
