import type {ReactNode} from 'react'
import {Image, StyleSheet, View} from 'react-native'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {px2dp, topInset} from '@/components/metrics'
import {remoteImages} from '@/components/remoteImages'
import {SearchBox, SearchButton} from '@/components/SearchBar'
import {color, gap} from '@/components/theme'

interface ShopHeaderProps {
  keyword: string
  onKeyword: (text: string) => void
  onSearch: () => void
  onCall: () => void
  /** For a shop that isn't a tab. */
  onBack?: () => void
  /** A row over the search. */
  above?: ReactNode
  /** What else there is to press. */
  children: ReactNode
}

/** The red head of a shop, in place of a title bar. */
export function ShopHeader(props: ShopHeaderProps) {
  const {keyword, onKeyword, onSearch, onCall, onBack, above, children} = props
  return (
    <View style={styles.header}>
      {above}
      <View style={styles.row}>
        {onBack && (
          <Button onPress={onBack} aria-label="返回" hitSlop={12}>
            <Icon name="md-arrow-back" size={px2dp(26)} color="#fff" />
          </Button>
        )}
        <SearchBox
          value={keyword}
          onChange={onKeyword}
          onSearch={onSearch}
          placeholder="搜索商品"
          style={styles.box}
        />
        <SearchButton onPress={onSearch} tint="#fff" />
        <Button onPress={onCall} aria-label="联系客服" hitSlop={8}>
          <Image source={remoteImages.phone} style={styles.icon} />
        </Button>
        {children}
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
  row: {flexDirection: 'row', alignItems: 'center', gap: gap.m},
  box: {backgroundColor: color.card},
  icon: {width: px2dp(24), height: px2dp(24)},
})
