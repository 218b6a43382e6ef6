import {ImageBackground, Image, StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {px2dp} from '@/components/metrics'
import {remoteImage} from '@/components/remoteImages'
import {color, font, gap, radius} from '@/components/theme'
import {dial} from '@/core/device/links'
import {settings} from '@/core/settings'
import type {ScreenProps} from '../routes'

const tiles = [
  {
    caption: '菜单分享',
    line: '菜单分享奖励1元',
    picture: 'cookmenu_share_1.png',
    route: 'CreatMenu',
  },
  {
    caption: '菜谱分享',
    line: '菜谱分享奖励1元',
    picture: 'cookbook_share_bg_1.png',
    route: 'CreatCookbook',
  },
  {
    caption: '宴席拉单',
    line: '宴席拉单最高返利3%',
    picture: 'feast_info_bg_1.png',
    route: 'FeastInfo',
  },
] as const

/** What everybody who works with the platform can earn by. */
export const ShareTiles = ({navigation}: Pick<ScreenProps<'WorkbenchTab'>, 'navigation'>) => (
  <View style={styles.tiles}>
    {tiles.map(({caption, line, picture, route}) => (
      <Button key={caption} style={styles.tile} onPress={() => navigation.navigate(route)}>
        <ImageBackground source={remoteImage(picture)} style={styles.ground}>
          <Text style={styles.caption}>{caption}</Text>
          <Text style={styles.line}>{line}</Text>
        </ImageBackground>
      </Button>
    ))}
  </View>
)

export const ServiceButton = () => (
  <Button style={styles.service} onPress={() => dial(settings.servicePhone)}>
    <Image source={remoteImage('kefu_gray.png')} style={styles.icon} />
    <Text style={styles.serviceText}>我的客服</Text>
  </Button>
)

const styles = StyleSheet.create({
  tiles: {
    marginTop: gap.m,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: gap.s,
  },
  tile: {width: '48.7%', height: px2dp(70), borderRadius: radius.m, overflow: 'hidden'},
  ground: {flex: 1, paddingLeft: gap.m, justifyContent: 'center', gap: gap.xs},
  caption: {fontSize: font.l, fontWeight: 'bold', letterSpacing: 2, color: '#fff'},
  line: {fontSize: 10, color: '#fff'},
  service: {
    alignSelf: 'center',
    marginTop: gap.xl,
    height: 40,
    paddingHorizontal: gap.l,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.s,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: color.hint,
    borderRadius: 20,
    overflow: 'hidden',
  },
  icon: {width: px2dp(25), height: px2dp(25)},
  serviceText: {fontSize: font.m, color: color.soft},
})
