import {Screen} from '@/components/Screen'
import {Tiles} from '@/components/Tiles'
import {toast} from '@/core/dialogs'
import type {ScreenProps} from '../../routes'

/** A tile without a route leads to what is still to come. */
const tiles = [
  {label: '模板管理', picture: 'agfunIco/jxcglbt.png', route: 'feastBatchDetail'},
  {label: '宴席商品询价', picture: 'agfunIco/sglrddbt.png', route: undefined},
  {label: '价差查询', picture: 'agfunIco/dbshbt.png', route: undefined},
  {label: '宴席情报', picture: 'agfunIco/lrxsddbt.png', route: undefined},
  {label: '通知管理', picture: 'agfunIco/kqdkbt.png', route: 'agentFeastNotice'},
] as const

/** The agent's ways to what it sells for banquets and to what it tells others. */
export default function FeastBatchPage({navigation}: ScreenProps<'feastBatchPage'>) {
  return (
    <Screen title="宴席管理">
      <Tiles
        tiles={tiles}
        onPress={({route}) => (route ? navigation.navigate(route) : toast.info('功能正在开发中'))}
      />
    </Screen>
  )
}
