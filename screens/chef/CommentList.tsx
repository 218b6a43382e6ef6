import {StyleSheet, View} from 'react-native'
import type {CookComment} from '@/api/cookbook'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {color, gap} from '@/components/theme'
import {usePaged} from '@/components/usePaged'
import type {PageAsk, PageOf} from '@/core/reply'
import type {ScreenProps} from '../routes'
import {Comment} from './Comment'

interface CommentListProps
  extends Pick<ScreenProps<'CookBookCommentList' | 'CookMenuCommentList'>, 'navigation'> {
  load: (ask: PageAsk) => Promise<PageOf<CookComment>>
}

/** All that has been said about a cookbook or a cook menu. */
export function CommentList({navigation, load}: CommentListProps) {
  const comments = usePaged(load, {pageSize: 15}, {refused: false})
  const callback = () => void comments.loadAnew()
  return (
    <Screen
      title="菜谱评论列表"
      rightIcon="ios-add"
      rightPress={() => navigation.navigate('CreatCookbook', {callback})}
    >
      <PagedList
        list={comments}
        row={comment => (
          <View style={styles.row}>
            <Comment {...comment} />
          </View>
        )}
      />
    </Screen>
  )
}

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: gap.m,
    borderBottomWidth: 1,
    borderBottomColor: color.line,
    backgroundColor: color.card,
  },
})
