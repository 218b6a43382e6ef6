import {Image, StyleSheet, Text} from 'react-native'
import {hasBranch, userRoleMap} from '@/api/factoryStaff'
import {BarButton} from '@/components/BarButton'
import {Button} from '@/components/Button'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {color, font, gap, radius} from '@/components/theme'
import {urlOf} from '@/parts/photos/urlOf'
import {viewPicture} from '@/parts/photos/viewPicture'
import {StatusWord} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../routes'
import {employment, isEmployed} from './staff'

/** What the supplier knows of somebody who works for it. */
export default function FactoryStaffManageDetail({
  navigation,
  route,
}: ScreenProps<'factoryStaffManageDetail'>) {
  const {item, callback} = route.params
  const url = urlOf(item)
  const edit = () => navigation.replace('factoryStaffManageEdit', {type: 'edit', item, callback})
  return (
    <Screen
      title="职员详情"
      rightView={isEmployed(item) && <BarButton text="编辑" onPress={edit} />}
    >
      <Page>
        <InfoCard>
          <InfoRow label="头像">
            {url ? (
              <Button onPress={() => viewPicture(navigation)(url)} aria-label="头像">
                <Image source={{uri: url}} style={styles.portrait} />
                <Text style={styles.caption}>点击查看大图</Text>
              </Button>
            ) : (
              '暂未上传头像'
            )}
          </InfoRow>
          <InfoRow label="姓名">{item.username}</InfoRow>
          <InfoRow label="身份证号">{item.idNumber}</InfoRow>
          <InfoRow label="性别">{item.sex}</InfoRow>
          <InfoRow label="入职时间">{item.workDate}</InfoRow>
          <InfoRow label="手机号码">{item.cellphone}</InfoRow>
          <InfoRow label="角色">{userRoleMap[item.roleId ?? 0]}</InfoRow>
          {hasBranch(item.roleId) && <InfoRow label="办事处">{item.factoryName}</InfoRow>}
          <InfoRow label="职位">{item.jobPost}</InfoRow>
          <InfoRow label="职位编号">{item.jobPostNumber}</InfoRow>
          <InfoRow label="邮箱">{item.email}</InfoRow>
          <InfoRow label="工号">{item.workerNo}</InfoRow>
          <InfoRow label="状态">
            <StatusWord text={employment(item)} />
          </InfoRow>
          <InfoRow label="备注">{item.description}</InfoRow>
        </InfoCard>
      </Page>
    </Screen>
  )
}

const styles = StyleSheet.create({
  portrait: {width: 100, height: 100, borderRadius: radius.m, backgroundColor: color.page},
  caption: {marginTop: gap.xs, textAlign: 'center', fontSize: font.s, color: color.faint},
})
