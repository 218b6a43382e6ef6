import {useState} from 'react'
import {MapView} from '@/components/MapView'
import {Screen} from '@/components/Screen'
import {useRecord} from '@/components/useRecord'
import {factoryUserAgent} from '@/models/factoryUserAgent'
import {run} from '@/models/run'
import {stateOf} from '@/models/store'
import type {ScreenProps} from '../routes'

/** The same dealers on a map around the service place. */
export default function FactoryUserAgentMap({navigation}: ScreenProps<'FactoryUserAgentMap'>) {
  const [center] = useState(() => stateOf('addr'))
  const dealers = useRecord(() => run(factoryUserAgent).myAgentList({}), {
    loading: false,
    refused: false,
  })
  return (
    <Screen
      title="我的经销商"
      rightIcon="ios-list"
      rightPress={() => navigation.replace('FactoryUserAgent')}
      retry={dealers.retry}
    >
      <MapView center={center} zoomLevel={14} locationEnabled>
        {dealers.data?.map(dealer => (
          <MapView.Marker key={dealer.id} coordinate={dealer} title={dealer.agentName} />
        ))}
      </MapView>
    </Screen>
  )
}
