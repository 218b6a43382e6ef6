import {StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {bottomInset} from '@/components/metrics'
import {TextBox} from '@/components/TextBox'
import {color, font, gap, radius} from '@/components/theme'

interface CommentBarProps {
  text: string
  onChangeText: (text: string) => void
  onSend: () => void
  isLiked: boolean
  /** Likes it, or no longer does. */
  onLike: () => void
}

/** Stands under a work: what the reader thinks of it. */
export const CommentBar = ({text, onChangeText, onSend, isLiked, onLike}: CommentBarProps) => (
  <View style={styles.bar}>
    <TextBox
      style={styles.input}
      aria-label="评论内容"
      value={text}
      onChangeText={onChangeText}
      returnKeyType="send"
      onSubmitEditing={onSend}
    />
    <Button style={styles.button} onPress={onSend}>
      <Text style={styles.text}>评论</Text>
    </Button>
    <Button style={styles.button} onPress={onLike}>
      <Text style={[styles.text, isLiked ? styles.liked : styles.like]}>
        {isLiked ? '取消' : '点赞'}
      </Text>
    </Button>
  </View>
)

const styles = StyleSheet.create({
  bar: {
    paddingLeft: gap.m,
    paddingVertical: gap.s,
    paddingBottom: gap.s + bottomInset,
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: color.line,
    backgroundColor: color.card,
  },
  input: {flex: 1, height: 40, borderRadius: radius.round},
  button: {height: 40, paddingHorizontal: gap.m, justifyContent: 'center'},
  text: {fontSize: font.m, color: color.text},
  like: {color: color.price},
  liked: {color: color.hint},
})
