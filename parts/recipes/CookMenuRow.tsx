import {StyleSheet, Text} from 'react-native'
import type {CookMenu} from '@/api/cookmenu'
import {Button} from '@/components/Button'
import {px2dp} from '@/components/metrics'
import {PictureStrip} from '@/components/PictureStrip'
import {color, font} from '@/components/theme'
import {cut} from '@/core/texts'
import {AuthorLine} from './AuthorLine'

/** A cook menu in a list. */
export function CookMenuRow({menu, onPress}: {menu: CookMenu; onPress: () => void}) {
  return (
    <Button style={styles.card} onPress={onPress}>
      {menu.menuName ? <Text style={styles.name}>{cut(menu.menuName, 45)}</Text> : null}
      <PictureStrip urls={menu.imgs.map(({imgUrl}) => imgUrl)} />
      <AuthorLine record={menu} avatarSize={20} />
    </Button>
  )
}

const styles = StyleSheet.create({
  card: {
    padding: px2dp(10),
    gap: px2dp(8),
    backgroundColor: color.card,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.line,
  },
  name: {fontSize: font.m, lineHeight: 20, color: color.text},
})
