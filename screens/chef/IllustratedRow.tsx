import {StyleSheet} from 'react-native'
import {px2dp} from '@/components/metrics'
import {TextBox} from '@/components/TextBox'
import {PhotoSquare} from '@/parts/photos/PhotoSquare'
import {usePhoto} from '@/parts/photos/usePhoto'

interface IllustratedRowProps {
  url: string
  onPhoto: (url: string) => void
  text: string
  onText: (text: string) => void
  hint: string
}

/** A large photo to take with a text under it. */
export function IllustratedRow({url, onPhoto, text, onText, hint}: IllustratedRowProps) {
  const takePhoto = usePhoto()
  return (
    <>
      <PhotoSquare
        url={url}
        label="+ 添加图片"
        style={styles.photo}
        onPress={() => void takePhoto(onPhoto)}
      />
      <TextBox lines={3} placeholder={hint} value={text} onChangeText={onText} />
    </>
  )
}

const styles = StyleSheet.create({
  photo: {width: '100%', height: px2dp(320)},
})
