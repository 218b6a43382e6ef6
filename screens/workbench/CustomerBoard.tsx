import {Image, StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {px2dp} from '@/components/metrics'
import {NoticeBar} from '@/components/NoticeBar'
import {OutlineButton} from '@/components/OutlineButton'
import {remoteImage, storedImage} from '@/components/remoteImages'
import {color, font, gap, radius} from '@/components/theme'
import {UserType} from '@/core/codes'
import {useModel} from '@/models/store'
import type {ScreenProps} from '../routes'
import {BoardHead, Earnings} from './BoardHead'
import {Cells} from './Cells'
import type {BoardProps} from './PartnerBoard'
import {ServiceButton, ShareTiles} from './ShareTiles'

/** What customers, members and chefs find: above all the ways to become a partner. */
export function CustomerBoard({navigation, workbench: {board, load, cancel}}: BoardProps) {
  const nickName = useModel('user', user => user.custUser.nickName)
  const {userType} = board
  const earns = userType !== UserType.customer
  return (
    <>
      <BoardHead name={nickName} onCancel={earns ? () => void cancel() : undefined}>
        {earns && (
          <OutlineButton text="编辑我的简介" onPress={() => navigation.navigate('ChefIntro')} />
        )}
      </BoardHead>
      {earns && (
        <Earnings
          board={board}
          onPress={() => navigation.navigate('MyIncomeList', {userType})}
          onRetry={() => void load(userType)}
        />
      )}
      {userType === UserType.chef && <ChefFunctions navigation={navigation} />}
      <Applications navigation={navigation} />
      {earns && <ShareTiles navigation={navigation} />}
      <ServiceButton />
    </>
  )
}

type Navigating = Pick<ScreenProps<'WorkbenchTab'>, 'navigation'>

function ChefFunctions({navigation: {navigate}}: Navigating) {
  const functions: [name: string, picture: string, onPress: () => void][] = [
    ['宴席订单', 'agfunIco/ddglbt.png', () => navigate('CookFeastOrder')],
    ['宴席开单', 'agfunIco/cxdddbt.png', () => navigate('CookFeastServeOrder')],
    [
      '新增宴席开单',
      'agfunIco/pthd.png',
      () => navigate('CookFeastServeOrderDetail', {type: 'add'}),
    ],
    ['推荐商品', 'agfunIco/gyskhbt.png', () => navigate('CookFeastRecomProdList')],
    ['开单模板', 'agfunIco/jxcglbt.png', () => navigate('CookFeastReserveTemplate')],
    ['一键开单', 'merchantIco/yanxt.png', () => navigate('CookFeastCartFullProdList')],
  ]
  return (
    <View style={styles.chef}>
      <NoticeBar text="宴席通知" action="更多" onPress={() => navigate('cookFeastNotice')} />
      <Text style={styles.note}>说明：宴席开单提交，并且审核通过后，生成正式的宴席订单</Text>
      <Cells
        cells={functions.map(([name, picture, onPress]) => ({
          name,
          picture: storedImage(picture),
          onPress,
        }))}
      />
    </View>
  )
}

/** The ways to become a partner, each a picture that carries its text. */
const Applications = ({navigation: {navigate}}: Navigating) => (
  <View style={styles.applications}>
    <Banner
      label="供应商入驻"
      file="supplier_apply_1.png"
      onPress={() => navigate('CheckFactoryExist')}
    />
    <View style={styles.stack}>
      <Banner
        label="申请配送中心"
        file="service_supplier_apply_1.png"
        onPress={() => navigate('CheckAgentExist')}
      />
      <Banner
        label="申请服务站点"
        file="merchant_apply_1.png"
        onPress={() => navigate('CheckMerchantExist')}
      />
      <Banner
        label="申请成为厨师"
        file="cook_apply.png"
        onPress={() => navigate('ChefApply', {type: 1})}
      />
    </View>
  </View>
)

interface BannerProps {
  label: string
  file: string
  onPress: () => void
}

const Banner = ({label, file, onPress}: BannerProps) => (
  <Button style={styles.banner} onPress={onPress} aria-label={label}>
    <Image source={remoteImage(file)} style={styles.picture} />
  </Button>
)

const styles = StyleSheet.create({
  chef: {marginTop: gap.m, gap: gap.s},
  note: {fontSize: font.s, lineHeight: 18, color: color.warn},
  applications: {marginTop: gap.m, height: px2dp(205), flexDirection: 'row', gap: gap.s},
  stack: {flex: 1, gap: gap.s},
  banner: {flex: 1, borderRadius: radius.m, overflow: 'hidden'},
  picture: {width: '100%', height: '100%'},
})
