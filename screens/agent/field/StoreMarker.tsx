import type {NearbyMerchant} from '@/api/merchantManage'
import {MapView} from '@/components/MapView'
import type {Point} from '@/core/device/map'
import {CustomerMarker} from './CustomerMarker'
import {storeFacts} from './stores'

interface StoreMarkerProps {
  store: NearbyMerchant
  look: 'store' | 'goldStore'
  onOpen: () => void
}

export const StoreMarker = ({store, look, onOpen}: StoreMarkerProps) => (
  <CustomerMarker
    at={store}
    look={look}
    name={store.merchantName}
    facts={[['', store.merchantName], ...storeFacts(store)]}
    onOpen={onOpen}
  />
)

/** How far a gold store serves banquets. */
export const StoreRange = ({store: {latitude, longitude}}: {store: Point}) => (
  <MapView.Circle
    center={{latitude, longitude}}
    radius={3000}
    strokeWidth={0.5}
    strokeColor="rgba(106,106,255,0.5)"
    fillColor="rgba(106,106,255,0.2)"
  />
)
