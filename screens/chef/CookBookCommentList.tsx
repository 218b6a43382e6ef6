import {dispatch} from '@/models/store'
import type {ScreenProps} from '../routes'
import {CommentList} from './CommentList'

export default function CookBookCommentList(props: ScreenProps<'CookBookCommentList'>) {
  const {navigation, route} = props
  const cookBookId = route.params.id
  return (
    <CommentList
      navigation={navigation}
      load={ask => dispatch({type: 'cookBook/cookBookCommentList', payload: {...ask, cookBookId}})}
    />
  )
}
