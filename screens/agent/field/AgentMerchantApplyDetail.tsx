import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {Id} from '@/api/common'
import {CheckStatus, type MerchantGradeApplyDetail, userMerchantLog} from '@/api/merchantManage'
import {ButtonPair} from '@/components/ButtonPair'
import {type Fact, phoneFact} from '@/components/Facts'
import {Field} from '@/components/Field'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MapView} from '@/components/MapView'
import {Screen} from '@/components/Screen'
import {Switch} from '@/components/Switch'
import {TextDialog} from '@/components/TextDialog'
import {gap} from '@/components/theme'
import {tryLater, useChange} from '@/components/useChange'
import {useRecord} from '@/components/useRecord'
import {merchantRankMap} from '@/core/codes'
import {viewPicture} from '@/parts/photos/viewPicture'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../../routes'
import {CustomerCard} from './CustomerCard'
import {CustomerMarker} from './CustomerMarker'
import {StoreMarker, StoreRange} from './StoreMarker'

/** Whether a store becomes a gold one, or stops being one: decided by its place among the others. */
export default function AgentMerchantApplyDetail({
  navigation,
  route,
}: ScreenProps<'AgentMerchantApplyDetail'>) {
  const {id: logId, callback} = route.params
  /** Set while it is being written. */
  const [reason, setReason] = useState<string>()
  const record = useRecord(() => userMerchantLog.getAgentUserMerchantLog({logId}), {
    lost: tryLater,
    keep: callback,
  })
  const approve = useChange(record, {
    ask: {title: '确认', message: '是否确认审核通过', verb: '通过'},
    send: () => userMerchantLog.approve({logId}),
    done: '审核成功',
  })
  const reject = useChange(record, {
    send: (rejectReason: string) => userMerchantLog.reject({logId, rejectReason}),
    done: '审核拒绝成功',
  })

  const application = record.data
  if (!application) return <Screen title="门店详情" retry={record.retry} />
  const {checkStatus, remark, rejectReason} = application
  const isOpen = checkStatus === CheckStatus.inAudit
  return (
    <Screen title="门店详情">
      <KeyboardScroll>
        <CustomerCard
          isHead
          imgUrl={application.merchantImgUrl}
          facts={[
            ['名称：', application.merchantName],
            ['级别：', merchantRankMap[application.merchantRank]],
            phoneFact(application.merchantCellphone),
            ['地址：', application.merchantAddress],
            ['状态：', <StatusBadge key="status" of="storeGrade" status={checkStatus} />],
          ]}
          onPicture={viewPicture(navigation)}
        />
        <InfoCard>
          <InfoRow label="申请备注：">{remark || '暂无'}</InfoRow>
          {checkStatus === CheckStatus.rejected && (
            <InfoRow label="拒绝原因：">{rejectReason}</InfoRow>
          )}
        </InfoCard>
        {isOpen && (
          <ButtonPair
            plain={{text: '审核拒绝', onPress: () => setReason('')}}
            main={{text: '审核通过', onPress: () => void approve()}}
          />
        )}
        <Neighbours
          application={application}
          onOpen={id => navigation.navigate('AgentGoldenMerchantDetail', {id})}
        />
      </KeyboardScroll>
      <TextDialog
        visible={isOpen && reason !== undefined}
        onClose={() => setReason(undefined)}
        title="编辑拒绝原因"
        verb="确定"
        text={reason}
        onChange={setReason}
        onDone={reject}
      />
    </Screen>
  )
}

interface NeighboursProps {
  application: MerchantGradeApplyDetail
  /** Opens another store's page. */
  onOpen: (id: Id) => void
}

/** The store among those around it. */
function Neighbours({application, onOpen}: NeighboursProps) {
  const [showsRange, setShowsRange] = useState(false)
  const {latitude, longitude, merchantName, merchants} = application
  const facts: Fact[] = [
    ['', merchantName],
    ['级别：', merchantRankMap[application.merchantRank]],
    ['电话：', application.merchantCellphone],
    ['地址：', application.merchantAddress],
  ]
  return (
    <View style={styles.neighbours}>
      <Field label="显示金牌店范围">
        <Switch label="显示金牌店范围" value={showsRange} onChange={setShowsRange} />
      </Field>
      <MapView
        style={styles.map}
        center={{latitude, longitude}}
        zoomLevel={20}
        locationMode="normal"
        overlookDisabled
      >
        {showsRange && merchants.map(store => <StoreRange key={store.id} store={store} />)}
        {merchants.map(store => (
          <StoreMarker key={store.id} store={store} look="store" onOpen={() => onOpen(store.id)} />
        ))}
        <CustomerMarker at={application} look="goldStore" name={merchantName} facts={facts} />
      </MapView>
    </View>
  )
}

const styles = StyleSheet.create({
  neighbours: {marginTop: gap.m},
  map: {aspectRatio: 3 / 2},
})
