import {Image, StyleSheet, View} from 'react-native'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {px2dp} from '@/components/metrics'
import {storedImage} from '@/components/remoteImages'
import {color, radius} from '@/components/theme'
import {confirm} from '@/core/dialogs'
import {usePhoto} from '@/parts/photos/usePhoto'

interface PostPhotosProps {
  urls: string[]
  /** Gets a function, since an upload ends when other photos may have come or gone. */
  onChange: (edit: (urls: string[]) => string[]) => void
  onView: (index: number) => void
}

/** The photos of a post, as many as its writer likes. */
export function PostPhotos({urls, onChange, onView}: PostPhotosProps) {
  const takePhoto = usePhoto()
  const remove = async (url: string) => {
    const isSure = await confirm({title: '提示', message: '是否删除图片', verb: '删除'})
    if (isSure) onChange(now => now.filter(each => each !== url))
  }
  return (
    <View style={styles.grid}>
      {urls.map((url, index) => (
        <View key={url}>
          <Button onPress={() => onView(index)} aria-label="查看大图">
            <Image source={{uri: url}} style={styles.tile} />
          </Button>
          <Button
            style={styles.remove}
            onPress={() => void remove(url)}
            aria-label="删除图片"
            hitSlop={8}
          >
            <Icon name="ios-trash" size={25} color={color.price} />
          </Button>
        </View>
      ))}
      <Button
        onPress={() => void takePhoto(url => onChange(now => [...now, url]))}
        aria-label="上传图片"
      >
        <Image source={storedImage('uploadImg.png')} style={[styles.tile, styles.add]} />
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  grid: {
    padding: px2dp(9),
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: px2dp(8),
    backgroundColor: color.card,
  },
  tile: {
    width: px2dp(113),
    height: px2dp(113),
    borderRadius: 10,
    backgroundColor: color.page,
  },
  add: {borderWidth: 1, borderColor: color.line},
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
