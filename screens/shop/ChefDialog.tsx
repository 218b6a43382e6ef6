import {StyleSheet, Text, View} from 'react-native'
import type {FoundCook} from '@/api/feast'
import {Dialog} from '@/components/Dialog'
import {px2dp} from '@/components/metrics'
import {Portrait} from '@/components/Portrait'
import {color, font, gap} from '@/components/theme'

/** Shows whom a phone number has led to. */
export const ChefDialog = ({chef, onClose}: {chef?: FoundCook; onClose: () => void}) => (
  <Dialog
    visible={chef !== undefined}
    onClose={onClose}
    title="厨师信息"
    actions={[{text: '确定', onPress: onClose}]}
  >
    <View style={styles.portrait}>
      <Portrait url={chef?.wechatAvastar} size={px2dp(60)} isFull />
    </View>
    <Text style={styles.name}>厨师姓名：{chef?.realName}</Text>
  </Dialog>
)

const styles = StyleSheet.create({
  portrait: {alignItems: 'center'},
  name: {marginTop: gap.m, textAlign: 'center', fontSize: font.l, color: color.text},
})
