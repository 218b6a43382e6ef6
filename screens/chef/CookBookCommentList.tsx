import {cookBook} from '@/models/cookBook'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {CommentList} from './CommentList'

export default function CookBookCommentList(props: ScreenProps<'CookBookCommentList'>) {
  const {navigation, route} = props
  const cookBookId = route.params.id
  return (
    <CommentList
      navigation={navigation}
      load={ask => run(cookBook).cookBookCommentList({...ask, cookBookId})}
    />
  )
}
