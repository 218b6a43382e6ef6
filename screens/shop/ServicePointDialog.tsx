import type {ReactNode} from 'react'
import {Image, StyleSheet, Text} from 'react-native'
import {Button} from '@/components/Button'
import {Dialog} from '@/components/Dialog'
import {px2dp} from '@/components/metrics'
import {color, font, gap, radius} from '@/components/theme'
import {useModel} from '@/models/store'

interface ServicePointDialogProps {
  visible: boolean
  onClose: () => void
  /** Opens the viewer. */
  onPicture: (url: string) => void
  /** What else is to be said of the store. */
  children?: ReactNode
}

/** The gold store that serves the place. */
export function ServicePointDialog(props: ServicePointDialogProps) {
  const {visible, onClose, onPicture, children} = props
  const {merchantName, merchantImgUrl = ''} = useModel('banquet', banquet => banquet.goldenMerchant)
  return (
    <Dialog
      visible={visible}
      onClose={onClose}
      title="筵络通服务点"
      actions={[{text: '关闭', onPress: onClose}]}
    >
      <Button style={styles.frame} onPress={() => onPicture(merchantImgUrl)} aria-label="门店图片">
        <Image source={{uri: merchantImgUrl}} style={styles.picture} />
      </Button>
      <Text style={styles.name}>{merchantName}</Text>
      {children}
    </Dialog>
  )
}

const side = px2dp(100)

const styles = StyleSheet.create({
  frame: {alignSelf: 'center'},
  picture: {width: side, height: side, borderRadius: radius.m, backgroundColor: color.page},
  name: {marginTop: gap.m, textAlign: 'center', fontSize: font.l, color: color.text},
})
