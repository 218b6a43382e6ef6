import {StyleSheet, Text, View} from 'react-native'
import type {GoldStore} from '@/api/merchant'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {px2dp} from '@/components/metrics'
import {Picture} from '@/components/Picture'
import {color, font, gap, radius} from '@/components/theme'
import {dial, openLink} from '@/core/device/links'
import {choose, toast} from '@/core/dialogs'
import {mapProvider} from '@/core/mapProvider'

interface GoldStoreCardProps {
  store: Partial<GoldStore>
  /** The district's, not the store's. */
  serviceTel: string
  onPress: () => void
}

/** The gold store that serves the place, with the ways to reach it. */
export function GoldStoreCard({store, serviceTel, onPress}: GoldStoreCardProps) {
  return (
    <>
      <Text style={styles.title}>
        --------------<Text style={styles.titleText}> 附近宴席服务站 </Text>--------------
      </Text>
      <View style={styles.card}>
        <Button onPress={onPress} aria-label={store.merchantName}>
          <Picture url={store.merchantImgUrl} style={styles.picture} />
        </Button>
        <View style={styles.column}>
          <Button style={styles.facts} onPress={onPress}>
            <Text style={styles.name} numberOfLines={1}>
              {store.merchantName}
            </Text>
            <Text style={styles.fact} numberOfLines={1}>
              商户地址：{store.address}
            </Text>
            <Text style={styles.fact}>客服电话：{serviceTel}</Text>
          </Button>
          <View style={styles.actions}>
            <Button
              style={styles.call}
              onPress={() => dial(serviceTel)}
              disabled={!serviceTel}
              hitSlop={6}
            >
              <Icon name="ios-call" size={16} color="#fff" />
              <Text style={styles.callText}>一 键 拨 打</Text>
            </Button>
            <Button style={styles.guide} onPress={() => void guideTo(store)} hitSlop={8}>
              <Text style={styles.guideText}>导航</Text>
            </Button>
          </View>
        </View>
      </View>
    </>
  )
}

async function guideTo(store: Partial<GoldStore>) {
  if (!(await choose('导航', ['打开百度地图']))) return
  if (!(await openLink(mapProvider.guideLink(store)))) toast.info('请安装百度地图App')
}

const styles = StyleSheet.create({
  title: {marginTop: gap.xs, fontSize: font.m, textAlign: 'center', color: color.hint},
  titleText: {color: color.brand},
  card: {
    width: px2dp(350),
    marginVertical: gap.m,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: gap.m,
  },
  picture: {width: 100, height: 100, borderRadius: 5},
  column: {flex: 1, justifyContent: 'space-between'},
  facts: {gap: 2},
  name: {fontSize: font.l, lineHeight: 22, fontWeight: 'bold', color: color.text},
  fact: {fontSize: font.s, lineHeight: 18, color: color.soft},
  actions: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  call: {
    height: 30,
    paddingHorizontal: gap.l,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.s,
    borderRadius: radius.round,
    backgroundColor: color.brand,
    overflow: 'hidden',
  },
  callText: {fontSize: font.s, color: '#fff'},
  guide: {
    height: 26,
    paddingHorizontal: gap.m,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.brand,
    borderRadius: radius.round,
    overflow: 'hidden',
  },
  guideText: {fontSize: font.s, color: color.brand},
})
