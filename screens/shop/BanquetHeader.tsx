import {Image, StyleSheet, Text, View} from 'react-native'
import {BarButton} from '@/components/BarButton'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {px2dp} from '@/components/metrics'
import {thumbnail} from '@/components/remoteImages'
import {color, font, gap, radius} from '@/components/theme'
import {useWechatInstalled} from '@/components/useWechatInstalled'
import {useModel} from '@/models/store'
import {ShopHeader} from '@/parts/shop/ShopHeader'
import {shareShop} from './shareShop'

interface BanquetHeaderProps {
  keyword: string
  onKeyword: (text: string) => void
  onSearch: () => void
  onNotes: () => void
  onStore: () => void
  onCall: () => void
}

/** The head of the banquet tab: one row, or two where a gold store serves the place. */
export function BanquetHeader({onNotes, onStore, ...search}: BanquetHeaderProps) {
  const hasStore = useModel('banquet', banquet => banquet.hasGoldenMerchant)
  const store = useModel('banquet', banquet => banquet.goldenMerchant)
  const hasWeChat = useWechatInstalled()

  const notes = <BarButton text="订购说明" onPress={onNotes} />
  return (
    <ShopHeader
      {...search}
      above={
        hasStore && (
          <View style={styles.row}>
            <Button style={styles.store} onPress={onStore} hitSlop={5}>
              <Image source={thumbnail(store.merchantImgUrl)} style={styles.picture} />
              <Text style={styles.text} numberOfLines={1}>
                服务点：{store.merchantName?.slice(0, 13)}
              </Text>
            </Button>
            {notes}
          </View>
        )
      }
    >
      {(hasWeChat || !hasStore) && (
        <Button onPress={() => void shareShop(search.keyword)} aria-label="分享" hitSlop={8}>
          <Icon name="ios-share-alt" size={24} color="#fff" />
        </Button>
      )}
      {!hasStore && notes}
    </ShopHeader>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  store: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: gap.s},
  picture: {
    width: px2dp(30),
    height: px2dp(30),
    borderRadius: radius.s,
    backgroundColor: color.page,
  },
  text: {fontSize: font.m, color: '#fff'},
})
