import {StyleSheet, View} from 'react-native'
import {Labelled} from '@/components/Labelled'
import {TextArea} from '@/components/TextArea'
import {gap} from '@/components/theme'
import {PhotoStrip} from '@/parts/photos/PhotoStrip'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {Settlement, SettlementNavigation} from './useSettlement'

interface NotesProps {
  navigation: SettlementNavigation
  settlement: Settlement
  hasPhotos: boolean
}

/** What is to be known about the order, and photos of the menu that the chef has written. */
export function Notes({navigation, settlement, hasPhotos}: NotesProps) {
  const {head, change} = settlement
  const showPicture = viewPicture(navigation)
  return (
    <View style={styles.notes}>
      <TextArea
        label="开单备注："
        value={head.description}
        onChangeText={description => change({description})}
        placeholder="输入订单信息描述"
        lines={4}
      />
      {hasPhotos && (
        <Labelled label="厨师手稿：">
          <PhotoStrip
            urls={head.photos}
            onView={index => showPicture(head.photos[index])}
            onChange={photos => change({photos})}
            menu="厨师手稿操作"
            size={800}
          />
        </Labelled>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  notes: {gap: gap.m},
})
