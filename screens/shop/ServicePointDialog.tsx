import {type NavigationProp, useNavigation} from '@react-navigation/native'
import type {ReactNode} from 'react'
import {StyleSheet, Text} from 'react-native'
import {Button} from '@/components/Button'
import {Dialog} from '@/components/Dialog'
import {px2dp} from '@/components/metrics'
import {Picture} from '@/components/Picture'
import {color, font, gap, radius} from '@/components/theme'
import {useModel} from '@/models/store'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {Routes} from '../routes'

interface ServicePointDialogProps {
  visible: boolean
  onClose: () => void
  /** What else is to be said of the store. */
  children?: ReactNode
}

/** The gold store that serves the place. */
export function ServicePointDialog({visible, onClose, children}: ServicePointDialogProps) {
  const navigation = useNavigation<NavigationProp<Routes>>()
  const {merchantName, merchantImgUrl = ''} = useModel('banquet', banquet => banquet.goldenMerchant)
  const openPicture = () => viewPicture(navigation)(merchantImgUrl)
  return (
    <Dialog
      visible={visible}
      onClose={onClose}
      title="筵络通服务点"
      actions={[{text: '关闭', onPress: onClose}]}
    >
      <Button style={styles.frame} onPress={openPicture} aria-label="门店图片">
        <Picture url={merchantImgUrl} isFull style={styles.picture} />
      </Button>
      <Text style={styles.name}>{merchantName}</Text>
      {children}
    </Dialog>
  )
}

const side = px2dp(100)

const styles = StyleSheet.create({
  frame: {alignSelf: 'center'},
  picture: {width: side, height: side, borderRadius: radius.m},
  name: {marginTop: gap.m, textAlign: 'center', fontSize: font.l, color: color.text},
})
