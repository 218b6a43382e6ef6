import {StyleSheet, View} from 'react-native'
import {InfoCard, InfoRow, PhoneRow} from '@/components/InfoCard'
import {Labelled} from '@/components/Labelled'
import {MapView} from '@/components/MapView'
import {screenW} from '@/components/metrics'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {gap} from '@/components/theme'
import {useRecord} from '@/components/useRecord'
import {useRemoval} from '@/components/useRemoval'
import {withOpener} from '@/components/withOpener'
import {factoryUserAgent} from '@/models/factoryUserAgent'
import {run} from '@/models/run'
import {PhotoStrip} from '@/parts/photos/PhotoStrip'
import type {ScreenProps} from '../routes'

/** An agent that the supplier's people look after. */
export default function FactoryUserAgentDetail({
  navigation,
  route,
}: ScreenProps<'FactoryUserAgentDetail'>) {
  const {id, callback} = route.params
  const record = useRecord(() => run(factoryUserAgent).detail({id}), {
    refused: false,
  })
  const remove = useRemoval(withOpener(record, callback), {
    send: () => run(factoryUserAgent).del({id}),
    done() {
      navigation.goBack()
      callback?.()
    },
  })

  const dealer = record.data
  if (!dealer) return <Screen title="经销商" retry={record.retry} />
  const {agent, agentName, businessImg, doorImg, displayImgs} = dealer
  const photos = (label: string, pictures: ({url: string} | null)[]) => {
    const images = pictures.filter(picture => picture != null)
    return (
      <Labelled label={label}>
        <PhotoStrip
          urls={images.map(({url}) => url)}
          onView={index => navigation.navigate('ImageViewer', {images, index})}
        />
      </Labelled>
    )
  }
  return (
    <Screen title="经销商" rightIcon="ios-trash" rightPress={() => void remove(id, agentName)}>
      <Page>
        <InfoCard>
          <InfoRow label="办  事  处：">{dealer.subFactoryName}</InfoRow>
          <InfoRow label="添加时间：">{dealer.createTime}</InfoRow>
          <InfoRow label="经  销  商：">{agentName}</InfoRow>
          <InfoRow label="地        址：">{agent.address}</InfoRow>
          <InfoRow label="负  责  人：">{agent.chargePerson}</InfoRow>
          <PhoneRow label="手        机：" number={agent.cellphone} />
          <PhoneRow label="电        话：" number={agent.telephone} />
        </InfoCard>
        <MapView center={dealer} zoomLevel={18} style={styles.map}>
          <MapView.Marker coordinate={dealer} title={agentName} />
        </MapView>
        <InfoCard>
          <View style={styles.photos}>
            {photos('营业执照：', [businessImg])}
            {photos('门头照片：', [doorImg])}
            {photos('展示照片：', displayImgs)}
          </View>
        </InfoCard>
      </Page>
    </Screen>
  )
}

const styles = StyleSheet.create({
  map: {height: screenW / 2, marginTop: gap.m, marginHorizontal: gap.m},
  photos: {gap: gap.m},
})
