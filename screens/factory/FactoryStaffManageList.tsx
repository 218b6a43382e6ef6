import {StyleSheet, Text, View} from 'react-native'
import {factoryStaff, hasBranch, type StaffMember, userRoleMap} from '@/api/factoryStaff'
import {BarButton} from '@/components/BarButton'
import {Card} from '@/components/Card'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {color, font} from '@/components/theme'
import {usePaged} from '@/components/usePaged'
import {GoodsLine, GoodsPicture} from '@/parts/goods/GoodsLine'
import {urlOf} from '@/parts/photos/urlOf'
import {viewPicture} from '@/parts/photos/viewPicture'
import {StatusWord} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../routes'
import {employment} from './staff'

/** Who works for the supplier, and who has. */
export default function FactoryStaffManageList({
  navigation,
}: ScreenProps<'factoryStaffManageList'>) {
  const staff = usePaged(factoryStaff.getPage, {}, {refused: false})
  const callback = () => void staff.refresh()
  const reload = () => void staff.loadInPlace()
  return (
    <Screen
      title="职员管理"
      rightView={
        <BarButton
          text="新增"
          onPress={() => navigation.navigate('factoryStaffManageEdit', {type: 'add', callback})}
        />
      }
    >
      <PagedList
        list={staff}
        row={item => (
          <StaffRow
            member={item}
            onPicture={viewPicture(navigation)}
            onPress={() =>
              navigation.navigate('factoryStaffManageDetail', {item, callback: reload})
            }
          />
        )}
      />
    </Screen>
  )
}

interface StaffRowProps {
  member: StaffMember
  onPicture: (url: string) => void
  onPress: () => void
}

function StaffRow({member, onPicture, onPress}: StaffRowProps) {
  const {roleId} = member
  const url = urlOf(member)
  return (
    <Card onPress={onPress} holdsButtons>
      <GoodsLine
        picture={
          <GoodsPicture
            url={url}
            size={90}
            sign="ios-person"
            onPress={url ? () => onPicture(url) : undefined}
          />
        }
        name={`姓名：${member.username}`}
        facts={[
          member.workDate && `入职时间：${member.workDate}`,
          `身份证号：${member.idNumber}`,
          `手机号码：${member.cellphone}`,
          `角色：${userRoleMap[roleId ?? 0] ?? ''}`,
          hasBranch(roleId) && `办事处：${member.factoryName}`,
        ]}
        foot={
          <View style={styles.status}>
            <Text style={styles.label}>状态：</Text>
            <StatusWord text={employment(member)} />
          </View>
        }
      />
    </Card>
  )
}

const styles = StyleSheet.create({
  status: {flexDirection: 'row', alignItems: 'center'},
  label: {fontSize: font.s, color: color.soft},
})
