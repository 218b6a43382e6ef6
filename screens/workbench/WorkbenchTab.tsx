import {useState} from 'react'
import {Image, ScrollView, StyleSheet, Text, View} from 'react-native'
import {px2dp, screenW, topInset} from '@/components/metrics'
import {PopupMenu} from '@/components/PopupMenu'
import {RefreshControl} from '@/components/RefreshControl'
import {remoteImage} from '@/components/remoteImages'
import {Retry} from '@/components/Retry'
import {color, font, gap, radius} from '@/components/theme'
import {UserType} from '@/core/codes'
import {useModel} from '@/models/store'
import type {ScreenProps} from '../routes'
import {CustomerBoard} from './CustomerBoard'
import {PartnerBoard} from './PartnerBoard'
import {rolesOf} from './roles'
import {StoreWindow} from './StoreWindow'
import {useWorkbench} from './useWorkbench'

/** Where everybody who works with the platform begins, each in his own role. */
export default function WorkbenchTab({navigation}: ScreenProps<'WorkbenchTab'>) {
  const user = useModel('user')
  const workbench = useWorkbench(navigation)
  const [isRefreshing, setRefreshing] = useState(false)
  const refresh = async () => {
    setRefreshing(true)
    await workbench.reload()
    setRefreshing(false)
  }

  const roles = user.isLogin ? rolesOf(user) : []
  const isPartner =
    workbench.board.userType > UserType.chef && roles.some(({userType}) => userType > UserType.chef)
  const Board = isPartner ? PartnerBoard : CustomerBoard
  return (
    <View style={styles.screen}>
      <ScrollView
        refreshControl={
          <RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />
        }
      >
        <Image source={remoteImage('workbanch_header_bg.png')} style={styles.ground} />
        <View style={styles.head}>
          <Image source={remoteImage('logo_white.png')} style={styles.logo} resizeMode="contain" />
          {roles.length > 0 && (
            <PopupMenu
              label="切换角色"
              items={roles.map(role => ({
                text: role.name,
                onPress: () => void workbench.take(role),
              }))}
            />
          )}
        </View>
        <Text style={styles.title}>筵络通-工作台</Text>
        <View style={styles.card}>
          {user.isLogin && <Board navigation={navigation} workbench={workbench} />}
          {!user.isLogin && workbench.board.isLost && (
            <Retry again={() => void workbench.reload()} />
          )}
        </View>
      </ScrollView>
      {user.otherLoginRes.mcUser && <StoreWindow navigation={navigation} />}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: color.page},
  ground: {position: 'absolute', top: 0, width: screenW, height: px2dp(221) + topInset},
  head: {
    marginTop: topInset + px2dp(20),
    marginHorizontal: px2dp(30),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  logo: {width: px2dp(140), height: px2dp(39)},
  title: {
    marginTop: gap.m,
    marginHorizontal: px2dp(30),
    fontSize: font.xl,
    lineHeight: 26,
    color: '#fff',
  },
  card: {
    minHeight: px2dp(300),
    marginTop: px2dp(16),
    marginBottom: gap.xl,
    marginHorizontal: px2dp(10),
    padding: gap.m,
    paddingBottom: gap.xl,
    borderRadius: radius.l,
    backgroundColor: color.card,
  },
})
