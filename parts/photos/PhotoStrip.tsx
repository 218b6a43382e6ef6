import {Image, StyleSheet, View} from 'react-native'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {px2dp} from '@/components/metrics'
import {thumbnail} from '@/components/remoteImages'
import {color, gap, radius} from '@/components/theme'
import {choose, confirm} from '@/core/dialogs'
import {PhotoSquare} from './PhotoSquare'
import {type PhotoOptions, usePhoto} from './usePhoto'

interface PhotoStripProps extends PhotoOptions {
  urls: string[]
  /** Opens the viewer at one of them. */
  onView: (index: number) => void
  /** Gets what is left, or has been added to; without it photos can only be looked at. */
  onChange?: (urls: string[]) => void
  /** Over what a tap then offers, "厨师手稿操作"; without it photos carry a sign that removes them. */
  menu?: string
  /** With so many photos none can be added. */
  most?: number
  /** The side of a photo that is loaded in full; without it the server's small pictures do. */
  side?: number
}

/** Any number of photos, in rows. */
export function PhotoStrip(props: PhotoStripProps) {
  const {urls, onView, onChange, menu, most = Infinity, side, ...options} = props
  const takePhoto = usePhoto(options)
  const tile = [styles.tile, side !== undefined && {width: side, height: side}]

  const remove = (url: string) => onChange?.(urls.filter(each => each !== url))
  const press = async (url: string, index: number) => {
    const wish = onChange && menu ? await choose(menu, ['查看大图', '删除']) : '查看大图'
    if (wish === '查看大图') onView(index)
    if (wish === '删除') remove(url)
  }
  const confirmRemoval = async (url: string) => {
    if (await confirm({title: '提示', message: '是否删除图片', verb: '删除'})) remove(url)
  }
  return (
    <View style={styles.strip}>
      {urls.map((url, index) => (
        <View key={url}>
          <Button onPress={() => void press(url, index)} aria-label="查看大图">
            <Image source={side === undefined ? thumbnail(url) : {uri: url}} style={tile} />
          </Button>
          {onChange && !menu && (
            <Button
              style={styles.remove}
              onPress={() => void confirmRemoval(url)}
              aria-label="删除图片"
              hitSlop={8}
            >
              <Icon name="ios-trash" size={25} color={color.price} />
            </Button>
          )}
        </View>
      ))}
      {onChange && urls.length < most && (
        <PhotoSquare
          url={undefined}
          label="上传图片"
          style={tile}
          onPress={() => void takePhoto(url => onChange([...urls, url]))}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  // Beside a label it takes the room that is left.
  strip: {flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', gap: gap.s},
  tile: {
    width: px2dp(80),
    height: px2dp(80),
    borderRadius: radius.m,
    backgroundColor: color.page,
  },
  remove: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 32,
    height: 32,
    borderRadius: radius.round,
    // The red sign would vanish on a red picture.
    backgroundColor: 'rgba(255,255,255,0.85)',
    alignItems: 'center',
    justifyContent: 'center',
  },
})
