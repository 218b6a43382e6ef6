import {StyleSheet, Text} from 'react-native'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {Tiles} from '@/components/Tiles'
import {useOwnStore} from '@/parts/people/useOwnStore'
import type {ScreenProps} from '../routes'

type Navigation = ScreenProps<'MerchantFeast'>['navigation']

const newOrder = {
  label: '新增宴席开单',
  picture: 'agfunIco/pthd.png',
  open: ({navigate}: Navigation) => navigate('MerchantFeastServeOrderDetail', {type: 'add'}),
}

const tiles = [
  {
    label: '订单管理',
    picture: 'agfunIco/ddglbt.png',
    open: ({navigate}: Navigation) => navigate('MerchantFeastOrder'),
  },
  {
    label: '宴席开单',
    picture: 'agfunIco/cxdddbt.png',
    open: ({navigate}: Navigation) => navigate('MerchantFeastServeOrder'),
  },
  newOrder,
  {
    label: '通知管理',
    picture: 'agfunIco/kqdkbt.png',
    open: ({navigate}: Navigation) => navigate('merchantFeastNotice'),
  },
]

/** A store's way into the banquets that it serves. A platinum store opens no orders for hosts. */
export default function MerchantFeast({navigation}: ScreenProps<'MerchantFeast'>) {
  const {isPlatinum} = useOwnStore()
  return (
    <Screen title="金牌店宴席管理">
      <Text style={styles.note}>说明：宴席开单提交，并且审核通过后，生成正式的宴席订单</Text>
      <Tiles
        tiles={isPlatinum ? tiles.filter(tile => tile !== newOrder) : tiles}
        onPress={({open}) => open(navigation)}
      />
    </Screen>
  )
}

const styles = StyleSheet.create({
  note: {padding: gap.m, fontSize: font.m, lineHeight: 20, color: color.warn},
})
