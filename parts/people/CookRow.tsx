import {StyleSheet, Text, View} from 'react-native'
import type {NearCook} from '@/api/home'
import {Button} from '@/components/Button'
import {px2dp} from '@/components/metrics'
import {Portrait} from '@/components/Portrait'
import {color, font} from '@/components/theme'
import {cut} from '@/core/texts'

/** A chef in a list. */
export function CookRow({cook, onPress}: {cook: NearCook; onPress: () => void}) {
  return (
    <Button style={styles.row} onPress={onPress}>
      <Portrait url={cook.profileImgUrl} size={px2dp(48)} />
      <View style={styles.column}>
        <Text style={styles.name}>{cook.realName}</Text>
        <Text style={styles.profile} numberOfLines={2}>
          简介：{cut(cook.profile, 40)}
        </Text>
      </View>
    </Button>
  )
}

const styles = StyleSheet.create({
  row: {
    minHeight: px2dp(70),
    paddingHorizontal: px2dp(10),
    paddingVertical: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: px2dp(12),
    backgroundColor: color.card,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
  },
  column: {flex: 1, gap: 2},
  name: {fontSize: font.m, lineHeight: 20, fontWeight: 'bold', color: color.text},
  profile: {fontSize: font.s, lineHeight: 17, color: color.soft},
})
