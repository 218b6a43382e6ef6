import {Screen} from '@/components/Screen'
import {Tiles} from '@/components/Tiles'
import {useAgentUser} from '@/parts/people/useAgentUser'
import type {ScreenProps} from '../../routes'

const managerTiles = [
  {label: '考核参数', picture: 'agfunIco/cxdddbt.png', route: 'AgentAttendManageParam'},
  {label: '休息日设置', picture: 'agfunIco/sglrddbt.png', route: 'AgentAttendManageRestSet'},
] as const

const tiles = [
  {label: '补签记录', picture: 'agfunIco/lrxsddbt.png', route: 'AgentAttendManageRepairList'},
  {label: '签到记录', picture: 'agfunIco/xsdglbt.png', route: 'AgentAttendManageSignListPage'},
  {label: '请假记录', picture: 'agfunIco/jxcglbt.png', route: 'AgentAttendManageMyLeave'},
  {label: '考勤管理', picture: 'agfunIco/tjfxbt.png', route: 'AgentAttendManageSignManagePage'},
] as const

/** The ways into attendance. */
export default function AgentAttendManage({navigation}: ScreenProps<'AgentAttendManage'>) {
  const {canManageAttendance} = useAgentUser()
  return (
    <Screen title="考核管理">
      <Tiles
        tiles={canManageAttendance ? [...managerTiles, ...tiles] : tiles}
        onPress={({route}) => navigation.navigate(route)}
      />
    </Screen>
  )
}
