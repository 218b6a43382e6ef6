import {StyleSheet, Text, View} from 'react-native'
import type {CookBook} from '@/api/cookbook'
import {Button} from '@/components/Button'
import {px2dp} from '@/components/metrics'
import {Picture} from '@/components/Picture'
import {color, font, radius} from '@/components/theme'
import {cut} from '@/core/texts'
import {AuthorLine} from './AuthorLine'

/** A cookbook in a list. */
export function CookBookRow({book, onPress}: {book: CookBook; onPress: () => void}) {
  return (
    <Button style={styles.card} onPress={onPress}>
      <Picture url={book.imgUrl} style={styles.cover} />
      <View style={styles.column}>
        <Text style={styles.name} numberOfLines={1}>
          {book.bookName}
        </Text>
        <Text style={styles.profile} numberOfLines={2}>
          {cut(book.profile, 30)}
        </Text>
        <AuthorLine record={book} avatarSize={30} />
      </View>
    </Button>
  )
}

const side = px2dp(100)

const styles = StyleSheet.create({
  card: {
    padding: px2dp(10),
    paddingVertical: px2dp(6),
    flexDirection: 'row',
    alignItems: 'center',
    gap: px2dp(10),
    backgroundColor: color.card,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.line,
  },
  cover: {width: side, height: side, borderRadius: radius.s},
  column: {flex: 1, minHeight: side, justifyContent: 'space-between'},
  name: {fontSize: font.l, lineHeight: 22, color: color.text},
  profile: {height: 42, fontSize: 13, lineHeight: 20, color: color.soft},
})
