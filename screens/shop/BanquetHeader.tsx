import {Image, StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {px2dp, topInset} from '@/components/metrics'
import {remoteImages, thumbnail} from '@/components/remoteImages'
import {SearchBox} from '@/components/SearchBar'
import {color, font, gap, radius} from '@/components/theme'
import {useWechatInstalled} from '@/components/useWechatInstalled'
import {useModel} from '@/models/store'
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
export function BanquetHeader(props: BanquetHeaderProps) {
  const {keyword, onKeyword, onSearch, onNotes, onStore, onCall} = props
  const hasStore = useModel('banquet', banquet => banquet.hasGoldenMerchant)
  const store = useModel('banquet', banquet => banquet.goldenMerchant)
  const hasWeChat = useWechatInstalled()

  const notes = (
    <Button onPress={onNotes} hitSlop={8}>
      <Text style={styles.text}>订购说明</Text>
    </Button>
  )
  return (
    <View style={styles.header}>
      {hasStore && (
        <View style={styles.row}>
          <Button style={styles.store} onPress={onStore}>
            <Image source={thumbnail(store.merchantImgUrl)} style={styles.picture} />
            <Text style={styles.text} numberOfLines={1}>
              服务点:{store.merchantName?.slice(0, 13)}
            </Text>
          </Button>
          {notes}
        </View>
      )}
      <View style={styles.row}>
        <SearchBox
          value={keyword}
          onChange={onKeyword}
          onSearch={onSearch}
          placeholder="搜索商品"
          style={[styles.box, {flexBasis: px2dp(hasStore ? 190 : 160)}]}
        />
        <Button style={hasStore && styles.framed} onPress={onSearch} hitSlop={8}>
          <Text style={styles.text}>搜索</Text>
        </Button>
        <Button onPress={onCall} aria-label="联系客服" hitSlop={6}>
          <Image source={remoteImages.phone} style={styles.icon} />
        </Button>
        {(hasWeChat || !hasStore) && (
          <Button onPress={() => void shareShop(keyword)} aria-label="分享" hitSlop={6}>
            <Icon name="ios-share-alt" size={24} color="#fff" />
          </Button>
        )}
        {!hasStore && notes}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    paddingTop: topInset + gap.s,
    paddingBottom: gap.s,
    paddingHorizontal: gap.m,
    gap: gap.s,
    backgroundColor: color.brand,
  },
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  store: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: gap.s},
  picture: {
    width: px2dp(30),
    height: px2dp(30),
    borderRadius: radius.s,
    backgroundColor: color.page,
  },
  text: {fontSize: font.m, color: '#fff'},
  box: {flexGrow: 0, backgroundColor: color.card},
  framed: {
    paddingHorizontal: gap.m,
    paddingVertical: gap.xs,
    borderWidth: 1,
    borderColor: '#fff',
    borderRadius: radius.s,
  },
  icon: {width: px2dp(24), height: px2dp(24)},
})
