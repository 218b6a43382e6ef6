import {StyleSheet, Text, View} from 'react-native'
import {Icon} from '@/components/Icon'
import {color, font, gap, radius} from '@/components/theme'

/** Looks like a search box; what lies around it opens the place where one really types. */
export function SearchPill({text}: {text: string}) {
  return (
    <View style={styles.pill}>
      <Icon name="ios-search" size={18} color={color.faint} />
      <Text style={styles.text} numberOfLines={1}>
        {text}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  pill: {
    flex: 1,
    height: 36,
    paddingHorizontal: gap.m,
    borderRadius: radius.round,
    backgroundColor: color.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.s,
  },
  text: {flexShrink: 1, fontSize: font.m, color: color.faint},
})
