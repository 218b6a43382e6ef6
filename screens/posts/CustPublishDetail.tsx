import {Image, StyleSheet, Text, View} from 'react-native'
import {postStatus, type ServicePost} from '@/api/publishInfo'
import {Button} from '@/components/Button'
import {Carousel} from '@/components/Carousel'
import {Icon} from '@/components/Icon'
import {screenW, topbarHeight, topInset} from '@/components/metrics'
import {NavBar} from '@/components/NavBar'
import {Page} from '@/components/Page'
import {PopupMenu} from '@/components/PopupMenu'
import {Portrait} from '@/components/Portrait'
import {Retry} from '@/components/Retry'
import {color, font, gap, radius} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {useRemoval} from '@/components/useRemoval'
import {useWechatInstalled} from '@/components/useWechatInstalled'
import {withOpener} from '@/components/withOpener'
import {dial} from '@/core/device/links'
import {alert, confirm} from '@/core/dialogs'
import {custPublish} from '@/models/custPublish'
import {run} from '@/models/run'
import {useModel} from '@/models/store'
import {photosIn} from '@/parts/photos/photosIn'
import {priceText} from '@/parts/posts/servicePost'
import {shareWithFriend} from '@/parts/sharing/shareWithFriend'
import {useSharing} from '@/parts/sharing/useSharing'
import type {ScreenProps} from '../routes'
import {readPost} from './readPost'

/** One service post; its writer can also edit, withdraw and delete it here. */
export default function CustPublishDetail({navigation, route}: ScreenProps<'CustPublishDetail'>) {
  const {id, callback} = route.params
  const hasWechat = useWechatInstalled()
  const {isLogin, custUser} = useModel('user')

  const leave = () => navigation.goBack()
  const shown = useRecord(() => readPost(id, leave))
  const {data: post, retry} = shown

  const on = withOpener(shown, callback)
  const edit = () =>
    navigation.navigate('CustPublishAdd', {type: 'edit', id, callback: () => void on.loadAnew()})

  const del = useRemoval(on, {
    ask: {title: '提示', message: '是否确认删除', verb: '删除'},
    send: () => run(custPublish).del({id}),
    done() {
      callback?.()
      void alert('结果', '删除成功').then(leave)
    },
  })
  const revoke = useAction(
    async () => {
      if (!(await confirm({title: '提示', message: '是否确认撤回', verb: '撤回'}))) return false
      await run(custPublish).revoke({id})
      shown.change(now => now && {...now, status: postStatus.draft})
      callback?.()
      void confirm({title: '结果', message: '撤销成功', verb: '去编辑'}).then(
        isWanted => isWanted && edit(),
      )
    },
    {on},
  )

  const share = useSharing(() => navigation.navigate('LoginWithCaptcha'))
  const sharePost = ({title, imgUrl}: ServicePost) =>
    shareWithFriend({
      title,
      picture: photosIn(imgUrl)[0],
      path: `pages/custpublish/detail?id=${id}`,
    })

  const isOwner = isLogin && post?.userId === custUser.id
  const isEditable = post?.status === postStatus.draft || post?.status === postStatus.rejected
  const menu = isOwner && (
    <PopupMenu
      label="操作"
      items={[
        {
          text: '删除',
          icon: 'ios-trash',
          tint: color.price,
          onPress: () => void del(id, post?.title),
        },
        isEditable
          ? {text: '编辑', icon: 'md-create', tint: color.ok, onPress: edit}
          : {text: '撤回编辑', icon: 'md-create', tint: color.ok, onPress: () => void revoke()},
      ]}
    />
  )
  const pictures = post ? photosIn(post.imgUrl).map(url => ({url})) : []
  return (
    <View style={styles.screen}>
      <View style={styles.statusBar} />
      <Page>
        <Carousel style={styles.pictures} every={2500} hasArrows>
          {pictures.map(({url}, index) => (
            <Button
              key={url}
              style={styles.picture}
              aria-label="查看大图"
              onPress={() => navigation.navigate('ImageViewer', {images: pictures, index})}
            >
              <Image source={{uri: url}} style={styles.picture} />
            </Button>
          ))}
        </Carousel>
        <View style={styles.shade} pointerEvents="none" />
        <NavBar style={styles.bar} leftIcon="md-arrow-back" leftPress={leave} rightView={menu} />
        {retry && <Retry again={retry} />}
        {post && (
          <View style={styles.text}>
            <View style={styles.row}>
              <Text style={styles.title}>{post.title}</Text>
              {hasWechat && post.status === postStatus.approved && (
                <Button
                  style={styles.share}
                  onPress={() => share(() => sharePost(post))}
                  hitSlop={8}
                >
                  <Icon name="md-share" size={22} color={color.ok} />
                  <Text style={styles.shareText}>分享</Text>
                </Button>
              )}
            </View>
            <View style={styles.row}>
              <Portrait url={post.wechatAvastar} size={35} />
              <Text style={styles.name} numberOfLines={1}>
                {post.nickName}
              </Text>
              <Button
                style={styles.call}
                aria-label="拨打电话"
                onPress={() => dial(post.agentServiceTel)}
              >
                <Icon name="ios-call" size={22} color={color.brand} />
              </Button>
            </View>
            <Button
              style={styles.place}
              onPress={() =>
                navigation.navigate('MapPointViewer', {
                  title: '商家地址',
                  address: post.address,
                  longitude: post.longitude,
                  latitude: post.latitude,
                })
              }
            >
              <View style={styles.row}>
                <Icon name="ios-pin" size={18} color={color.brand} />
                <Text style={styles.city}>
                  {post.cityName}·{post.districtName}
                </Text>
                <Text style={styles.map}>查看地图</Text>
              </View>
              <Text style={styles.address}>地址：{post.address}</Text>
            </Button>
            <Text style={[styles.price, post.priceEnd ? styles.range : null]}>
              {priceText(post)}
            </Text>
            <Text style={styles.heading}>服务介绍</Text>
            <Text style={styles.description}>{post.description}</Text>
          </View>
        )}
      </Page>
    </View>
  )
}

const pictureHeight = (screenW * 2) / 3

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: color.card},
  statusBar: {height: topInset, backgroundColor: color.brand},
  pictures: {height: pictureHeight, backgroundColor: color.page},
  picture: {width: screenW, height: pictureHeight},
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: topbarHeight - topInset,
    paddingTop: 0,
    backgroundColor: 'transparent',
  },
  // Keeps the bar's white icons visible on a bright picture.
  shade: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 100,
    boxShadow: 'inset 0 90px 50px -60px rgba(0,0,0,0.5)',
  },
  text: {padding: gap.l, gap: gap.l},
  row: {flexDirection: 'row', alignItems: 'center', gap: gap.s},
  title: {flex: 1, fontSize: 25, lineHeight: 34, fontWeight: 'bold', color: color.text},
  share: {alignItems: 'center'},
  shareText: {fontSize: font.s, color: color.ok},
  name: {flex: 1, fontSize: font.xl, color: color.text},
  call: {
    width: 40,
    height: 40,
    borderRadius: radius.round,
    borderWidth: 1,
    borderColor: color.brand,
    alignItems: 'center',
    justifyContent: 'center',
  },
  place: {padding: gap.m, gap: gap.s, borderRadius: radius.m, backgroundColor: color.page},
  city: {flex: 1, fontSize: font.m, color: color.text},
  map: {
    paddingHorizontal: gap.s,
    borderRadius: radius.s,
    backgroundColor: color.ok,
    fontSize: font.xs,
    lineHeight: 20,
    color: '#fff',
    overflow: 'hidden',
  },
  address: {fontSize: font.m, lineHeight: 20, color: color.soft},
  price: {fontSize: font.xl, color: color.price},
  range: {fontSize: font.m},
  heading: {fontSize: font.xl, fontWeight: 'bold', color: color.text},
  description: {fontSize: font.m, lineHeight: 22, color: color.text},
})
