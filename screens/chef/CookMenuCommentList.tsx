import {dispatch} from '@/models/store'
import type {ScreenProps} from '../routes'
import {CommentList} from './CommentList'

export default function CookMenuCommentList(props: ScreenProps<'CookMenuCommentList'>) {
  const {navigation, route} = props
  const cookMenuId = route.params.id
  return (
    <CommentList
      navigation={navigation}
      load={ask => dispatch({type: 'cookBook/getCookMenuComment', payload: {...ask, cookMenuId}})}
    />
  )
}
