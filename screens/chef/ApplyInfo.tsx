import {Image, StyleSheet} from 'react-native'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {px2dp} from '@/components/metrics'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {color, radius} from '@/components/theme'
import {useRecord} from '@/components/useRecord'
import {chef} from '@/models/chef'
import {run} from '@/models/run'

/** What the user wrote who has applied as a chef or a member. */
export default function ApplyInfo() {
  const {data, retry} = useRecord(() => run(chef).getApplyInfo(), {
    loading: false,
    refused: false,
  })
  return (
    <Screen title={data?.applyType === 1 ? '厨师申请信息' : '会员申请信息'} retry={retry}>
      {data && (
        <Page>
          <InfoCard>
            <InfoRow label="真实姓名：">{data.realName}</InfoRow>
            <InfoRow label="身份证号：">{data.certificateCode}</InfoRow>
            <InfoRow label="地址：">{data.poi}</InfoRow>
            <InfoRow label="详细地址：">{data.address}</InfoRow>
          </InfoCard>
          {data.certificateImgUrl ? (
            <InfoCard title="身份证照片：">
              <Image source={{uri: data.certificateImgUrl}} style={styles.card} />
            </InfoCard>
          ) : null}
          {data.profileImgUrl ? (
            <InfoCard title="个人头像：">
              <Image source={{uri: data.profileImgUrl}} style={styles.portrait} />
            </InfoCard>
          ) : null}
        </Page>
      )}
    </Screen>
  )
}

const picture = {borderRadius: radius.m, backgroundColor: color.page}

const styles = StyleSheet.create({
  card: {width: px2dp(300), height: px2dp(230), ...picture},
  portrait: {width: 150, height: 150, ...picture},
})
