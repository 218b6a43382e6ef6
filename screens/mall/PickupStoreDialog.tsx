import {ScrollView, StyleSheet, Text, View} from 'react-native'
import type {PickupStore} from '@/api/groupbuy'
import {Dialog} from '@/components/Dialog'
import {px2dp} from '@/components/metrics'
import {OutlineButton} from '@/components/OutlineButton'
import {Picture} from '@/components/Picture'
import {color, font, gap, radius} from '@/components/theme'

interface PickupStoreDialogProps {
  visible: boolean
  stores: PickupStore[]
  onChoose: (store: PickupStore) => void
  onClose: () => void
}

/** Offers the stores of the place. Belongs right under the screen. */
export const PickupStoreDialog = (props: PickupStoreDialogProps) => (
  <Dialog
    visible={props.visible}
    onClose={props.onClose}
    title="请选择提货点"
    actions={[{text: '暂不选择', onPress: props.onClose}]}
    position="bottom"
  >
    <ScrollView keyboardShouldPersistTaps="handled">
      {props.stores.map(store => (
        <View key={store.id} style={styles.row}>
          <Picture url={store.merchantImgUrl} style={styles.picture} />
          <View style={styles.text}>
            <Text style={styles.name}>{store.merchantName}</Text>
            <Text style={styles.fact} numberOfLines={2}>
              地址 | {store.address}
            </Text>
            <Text style={styles.fact}>距离 | {store.distance}米</Text>
          </View>
          <OutlineButton text="选择" tint={color.brand} onPress={() => props.onChoose(store)} />
        </View>
      ))}
    </ScrollView>
  </Dialog>
)

const side = px2dp(65)

const styles = StyleSheet.create({
  row: {
    paddingVertical: gap.m,
    paddingHorizontal: gap.l,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
  },
  picture: {width: side, height: side, borderRadius: radius.s},
  text: {flex: 1, gap: 2},
  name: {fontSize: font.m, lineHeight: 20, fontWeight: 'bold', color: color.text},
  fact: {fontSize: font.s, lineHeight: 18, color: color.soft},
})
