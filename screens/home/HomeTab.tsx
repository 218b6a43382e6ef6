import {useDeferredValue, useState} from 'react'
import {Animated, Image, StyleSheet, Text, View} from 'react-native'
import type {HomeBanner} from '@/api/home'
import {Button} from '@/components/Button'
import {Carousel} from '@/components/Carousel'
import {px2dp} from '@/components/metrics'
import {NoticeBar} from '@/components/NoticeBar'
import {RefreshControl} from '@/components/RefreshControl'
import {Retry} from '@/components/Retry'
import {color, font, radius} from '@/components/theme'
import {settings} from '@/core/settings'
import {useModel} from '@/models/store'
import {CookRow} from '@/parts/people/CookRow'
import {CustPublishComponent} from '@/parts/posts/CustPublishComponent'
import {CookBookRow} from '@/parts/recipes/CookBookRow'
import {CookMenuRow} from '@/parts/recipes/CookMenuRow'
import {useSharing} from '@/parts/sharing/useSharing'
import {ComboRow} from '@/parts/shop/ComboRow'
import type {ScreenProps} from '../routes'
import {CategoryGrid} from './CategoryGrid'
import {GoldStoreCard} from './GoldStoreCard'
import {FixedHeader, HomeHeader} from './HomeHeader'
import {HomeSection} from './HomeSection'
import {OrderNotice} from './OrderNotice'
import {shareHome} from './shareHome'
import {useHomeFeed} from './useHomeFeed'
import {useLocationRoad} from './useLocationRoad'
import {useStartUp} from './useStartUp'

/** A tap on such a banner searches the banquet goods for its keyword. */
const searches = 10

/** The first tab: what the service place has to offer. The app starts from here. */
export default function HomeTab({navigation}: ScreenProps<'HomeTab'>) {
  const feed = useHomeFeed()
  const location = useLocationRoad(feed, navigation.isFocused)
  const {hasStarted, hasWechat} = useStartUp({
    askConsent: () => navigation.navigate('AgreeLicensePage'),
    locate: () => void location.start(),
    reload() {
      feed.setShowsDefault(false)
      void feed.load()
    },
  })
  const {banners, category} = useModel('home')
  const {hasGoldenMerchant, goldenMerchant} = useModel('banquet')
  const [scrollY] = useState(() => new Animated.Value(0))

  const share = useSharing(() => navigation.navigate('LoginWithCaptcha'))

  const {lists} = feed
  // What is in sight is drawn first.
  const below = useDeferredValue(lists)
  const search = (keyword: string) => navigation.navigate('Banquet', {keyword, type: 1})
  const pressBanner = ({bannerType, keyword}: HomeBanner) => {
    if (bannerType === searches) search(keyword)
  }
  const headerPress = {
    onPlace: () => navigation.navigate('SelectLocation'),
    onSearch: () => navigation.navigate('Search'),
  }

  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        style={styles.scroll}
        contentContainerStyle={styles.content}
        onScroll={Animated.event([{nativeEvent: {contentOffset: {y: scrollY}}}], {
          useNativeDriver: true,
        })}
        refreshControl={
          <RefreshControl
            refreshing={feed.isRefreshing}
            onRefresh={feed.refresh}
            tintColor="#fff"
          />
        }
      >
        <HomeHeader
          scrollY={scrollY}
          {...headerPress}
          onKeyword={search}
          onShare={hasWechat ? () => share(shareHome) : undefined}
        />
        {hasStarted && (
          <>
            {feed.showsDefault && (
              <NoticeBar
                text={`您所在的区域暂未开通服务，正在展示的是${settings.defaultProvinceCity}数据。`}
                action="加盟"
                onPress={() => navigation.navigate('JoinUs')}
              />
            )}
            {!location.hasPermission && (
              <NoticeBar
                text={`您未授权使用定位权限，正在展示的是默认${settings.defaultProvinceCity}数据。`}
                action="去设置"
                onPress={location.askAgain}
              />
            )}
          </>
        )}
        {feed.retry && <Retry again={feed.retry} />}
        {lists && (
          <>
            <View style={styles.top}>
              <Carousel style={styles.banners} every={2000}>
                {banners.map(banner => (
                  <Button
                    key={banner.id}
                    style={styles.page}
                    aria-label={banner.keyword}
                    onPress={() => pressBanner(banner)}
                  >
                    <Image source={{uri: banner.imgUrl}} style={styles.banner} />
                  </Button>
                ))}
              </Carousel>
              {category.length > 0 && (
                <CategoryGrid
                  categories={category}
                  onPress={({id}) => navigation.navigate('Banquet', {categoryId: id, type: 2})}
                />
              )}
              {hasGoldenMerchant && (
                <GoldStoreCard
                  store={goldenMerchant}
                  serviceTel={feed.serviceTel}
                  onPress={() => navigation.navigate('Banquet')}
                />
              )}
            </View>
          </>
        )}
        {lists && below && (
          <>
            {below.comboList.length > 0 && (
              <HomeSection
                title="体面酒水套餐"
                onMore={() => navigation.navigate('ComboList')}
                rows={below.comboList}
                row={combo => (
                  <ComboRow
                    combo={combo}
                    onPress={() => navigation.navigate('ComboDetail', {id: combo.id})}
                  />
                )}
              />
            )}
            <HomeSection
              title="潮流新菜"
              onMore={() => navigation.navigate('CookBookList')}
              rows={below.cookbooks}
              row={book => (
                <CookBookRow
                  book={book}
                  onPress={() => navigation.navigate('CookBookDetail', {id: book.id})}
                />
              )}
            />
            <HomeSection
              title="时尚菜单"
              onMore={() => navigation.navigate('CookMenuList')}
              rows={below.cookMenus}
              row={menu => (
                <CookMenuRow
                  menu={menu}
                  onPress={() => navigation.navigate('CookMenuDetail', {id: menu.id})}
                />
              )}
            />
            {below.nearCooks.length > 0 ? (
              <HomeSection
                title="附近厨师"
                onMore={() => navigation.navigate('ChefList')}
                rows={below.nearCooks}
                row={cook => (
                  <CookRow
                    cook={cook}
                    onPress={() => navigation.navigate('UserInfo', {userId: cook.userId})}
                  />
                )}
              />
            ) : (
              <Text style={styles.empty}>附近暂无厨师信息</Text>
            )}
            {below.nearPublishInfos.length > 0 && (
              <HomeSection
                title="推荐服务"
                onMore={() => navigation.navigate('CustPublish', {type: 'all'})}
                rows={below.nearPublishInfos}
                row={post => (
                  <CustPublishComponent
                    item={post}
                    onPress={() => navigation.navigate('CustPublishDetail', {id: post.id})}
                  />
                )}
              />
            )}
          </>
        )}
        <View style={styles.end} />
      </Animated.ScrollView>
      <FixedHeader scrollY={scrollY} {...headerPress} />
      {hasStarted && <OrderNotice />}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: color.page},
  // A pull shows more of the red header.
  scroll: {backgroundColor: color.brand},
  content: {flexGrow: 1, backgroundColor: color.page},
  top: {paddingTop: 6, backgroundColor: color.card},
  banners: {height: px2dp(90)},
  page: {flex: 1, paddingHorizontal: px2dp(10)},
  banner: {flex: 1, borderRadius: radius.m, backgroundColor: color.page},
  empty: {paddingVertical: px2dp(20), textAlign: 'center', fontSize: font.m, color: color.faint},
  end: {height: px2dp(16)},
})
