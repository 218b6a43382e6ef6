import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {CustomerType, type VisitCustomer, type VisitRecord, visits} from '@/api/visits'
import {Card} from '@/components/Card'
import {phoneFact} from '@/components/Facts'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {Labelled} from '@/components/Labelled'
import {MainButton} from '@/components/MainButton'
import {thumbnail} from '@/components/remoteImages'
import {Screen} from '@/components/Screen'
import {TextArea} from '@/components/TextArea'
import {gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {tryLater} from '@/components/useChange'
import {useRecord} from '@/components/useRecord'
import {withOpener} from '@/components/withOpener'
import {alert, toast} from '@/core/dialogs'
import {openAgentPage} from '@/parts/people/handOver'
import {useAgentUser} from '@/parts/people/useAgentUser'
import {CameraSlot} from '@/parts/photos/CameraSlot'
import {PhotoSquare} from '@/parts/photos/PhotoSquare'
import {splitAddress} from '@/parts/photos/splitAddress'
import {urlOf} from '@/parts/photos/urlOf'
import {viewPicture} from '@/parts/photos/viewPicture'
import {PositionBar} from '@/parts/places/PositionBar'
import {usePosition} from '@/parts/places/usePosition'
import type {ScreenProps} from '../../routes'
import {CustomerCard} from './CustomerCard'
import {slotsOf} from './visitPhotos'

/** Where on the agent's web server a visited store's order is written; salesmen do it elsewhere. */
function orderPage(isSalesman: boolean, {id, name}: VisitCustomer, visit: VisitRecord) {
  const page = isSalesman ? 'supplyChain/billManage/billManage' : 'salesManage/salesManageIndex'
  const query = `merchantId=${id}&merchantName=${encodeURIComponent(name)}&vistItemId=${visit.id}`
  return `/agent/${page}.html?${query}`
}

/** Writes down a visit to a store or a cook, or shows the one that was made today. */
export default function AgentCustVisitLeave({
  navigation,
  route,
}: ScreenProps<'AgentCustVisitLeave'>) {
  const {item, callback} = route.params
  const {isSalesman} = useAgentUser()
  const position = usePosition('定位中...')
  const [photos, setPhotos] = useState<Record<number, string>>({})
  const [vistInfo, setInfo] = useState('')
  const record = useRecord(() => visits.getCurrentAgentVistDetail({agentUserMcId: item.id}), {
    lost: '❌网络错误，请稍后再试',
  })
  const visit = record.data?.isVist ? record.data.vistItem : null
  const on = withOpener(record, callback)
  const slots = slotsOf(item)
  const view = viewPicture(navigation)

  const finish = useAction(
    async () => {
      const missing = slots.find(({type}) => !photos[type])
      if (missing) return toast.fail(missing.missing)
      if (!vistInfo) return toast.fail('请输入信息反馈')
      // As long as no fix has come, the position is "0".
      if (!Number(position.latitude)) return toast.fail('请先重新定位')
      const report = {
        agentUserMcId: item.id,
        longitude: position.longitude,
        latitude: position.latitude,
        adress: position.address,
        vistInfo,
        vistType: item.userType,
        imgs: slots.map(({type}) => ({...splitAddress(photos[type]), imgType: type})),
      }
      await visits.vistV2(report)
      void alert('结果', '离店成功')
      await on.loadAnew()
    },
    {on, lost: tryLater},
  )
  const order = () => {
    if (visit) openAgentPage(orderPage(isSalesman, item, visit))
    else toast.fail('开单失败，请先完成拜访！')
  }

  return (
    <Screen title="客户拜访" retry={record.retry}>
      <KeyboardScroll>
        <CustomerCard
          isHead
          imgUrl={item.imgUrl}
          facts={[['名称：', item.name], phoneFact(item.cellphone), ['地址：', item.address]]}
          onPicture={view}
        />
        <PositionBar label="当前地址：" position={position} />
        {item.userType !== CustomerType.cook && (
          <MainButton text="开单" isPlain={!visit} style={styles.order} onPress={order} />
        )}
        {visit ? (
          <RecordedVisit visit={visit} customer={item} onView={view} />
        ) : (
          // Whether there is a visit, nobody knows until the server has answered.
          record.data && (
            <>
              <Card style={styles.report}>
                <View style={styles.photos}>
                  {slots.map(({type, label}) => (
                    <Labelled key={type} label={label}>
                      <CameraSlot
                        title="图片操作"
                        size="light"
                        url={photos[type]}
                        onChange={url => setPhotos(now => ({...now, [type]: url}))}
                        onView={view}
                      />
                    </Labelled>
                  ))}
                </View>
                <TextArea
                  label="本店信息反馈："
                  placeholder="请输入反馈"
                  lines={5}
                  value={vistInfo}
                  onChangeText={setInfo}
                />
              </Card>
              <MainButton text="完成拜访" onPress={() => void finish()} />
            </>
          )
        )}
      </KeyboardScroll>
    </Screen>
  )
}

interface RecordedVisitProps {
  visit: VisitRecord
  customer: VisitCustomer
  onView: (url: string) => void
}

function RecordedVisit({visit: {imgs, vistInfo}, customer, onView}: RecordedVisitProps) {
  return (
    <>
      <Card style={styles.report}>
        <View style={styles.photos}>
          {slotsOf(customer).map(({type, label}) => {
            const url = urlOf(imgs.find(({imgType}) => imgType === type))
            return (
              <Labelled key={type} label={label}>
                <PhotoSquare
                  url={url && thumbnail(url).uri}
                  label="暂无照片"
                  onPress={() => url && onView(url)}
                />
              </Labelled>
            )
          })}
        </View>
        <TextArea label="本店信息反馈：" lines={5} value={vistInfo ?? ''} editable={false} />
      </Card>
      <MainButton text="已成拜访" disabled onPress={() => {}} />
    </>
  )
}

const styles = StyleSheet.create({
  order: {marginBottom: 0},
  report: {padding: gap.m, gap: gap.l},
  photos: {flexDirection: 'row', gap: gap.xl},
})
