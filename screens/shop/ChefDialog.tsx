import {Image, StyleSheet, Text} from 'react-native'
import type {FoundCook} from '@/api/feast'
import {Dialog} from '@/components/Dialog'
import {px2dp} from '@/components/metrics'
import {color, font, gap} from '@/components/theme'

/** Shows whom a phone number has led to. */
export const ChefDialog = ({chef, onClose}: {chef?: FoundCook; onClose: () => void}) => (
  <Dialog
    visible={chef !== undefined}
    onClose={onClose}
    title="厨师信息"
    actions={[{text: '确定', onPress: onClose}]}
  >
    <Image source={{uri: chef?.wechatAvastar ?? undefined}} style={styles.portrait} />
    <Text style={styles.name}>厨师姓名：{chef?.realName}</Text>
  </Dialog>
)

const side = px2dp(60)

const styles = StyleSheet.create({
  portrait: {
    width: side,
    height: side,
    borderRadius: side / 2,
    alignSelf: 'center',
    backgroundColor: color.page,
  },
  name: {marginTop: gap.m, textAlign: 'center', fontSize: font.l, color: color.text},
})
