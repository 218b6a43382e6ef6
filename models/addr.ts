import {addr as api, type DeliveryAddress, type SettlementAddresses} from '@/api/addr'
import type {PlaceAsk, PointAsk} from '@/api/common'
import type {Operation} from '@/api/operation'
import {type KeywordAsk, type KeywordPlace, places} from '@/api/places'
import {
  foundBy,
  type MapPlace,
  mapProvider,
  type PlaceNames,
  type SearchReply,
} from '@/core/mapProvider'
import {type Envelope, Lost} from '@/core/reply'
import {settings} from '@/core/settings'
import {
  answer,
  callBack,
  type Callback,
  model,
  type Resolving,
  resolveWith,
  type Save,
} from './model'
import {thisSession} from './session'

type ServicePlace = PlaceAsk & {latitude: number; longitude: number; locationStr: string}

/** Stands there as long as the server has not said which addresses it delivers to. */
export const noSettlementAddr: SettlementAddresses = {
  unavailableAddr: [],
  availableAddr: [],
  availableDistrict: [],
}

/** A text that is no JSON can't be read: it counts as lost. */
function parse(text: string) {
  try {
    return JSON.parse(text)
  } catch (error) {
    throw new Lost(error)
  }
}

/**
 * Searches through the server, which hands on the provider's own reply: no envelope, but a text in
 * JSON. The places found keep the provider's form and coordinates.
 */
const search =
  <Row>(operation: Operation<KeywordAsk>, found: (reply: SearchReply) => Row[]) =>
  async (action: Resolving<KeywordAsk, Row[]>) => {
    const body: unknown = await operation(action.payload.params)
    // The client has parsed it already unless the server packed the text once more.
    return resolveWith(action, found(typeof body === 'string' ? parse(body) : body))
  }

/** What was listed before is out of date: a list that can't be loaded again must not show it. */
const changeAddresses =
  <Ask>(operation: Operation<Ask, void>) =>
  async ({payload}: Resolving<Ask, Envelope<void>>, save: Save<{addrList: DeliveryAddress[]}>) => {
    const change = async () => {
      await operation(payload.params)
      save({addrList: []})
    }
    return answer(payload.resolve, change())
  }

let moves = 0

/**
 * Call it when the service place begins to change. The returned function says whether no other
 * place has been chosen since: late names must not be given to that one.
 */
function move(): () => boolean {
  const turn = (moves += 1)
  return () => turn === moves
}

/** Where the app serves the user, where the phone really is, and the customer's addresses. */
export const addr = model({
  namespace: 'addr',
  state: {
    ...settings.defaultPlace,
    address: '',
    originLatitude: '0' as number | string,
    originLongitude: '0' as number | string,
    originAddress: '',
    addrList: [] as DeliveryAddress[],
    settlementAddr: noSettlementAddr,
  },
  personal: ['addrList', 'settlementAddr'],
  effects: {
    /** Takes a device fix: the nearest named place becomes the service place. */
    async saveLocation(action: {payload: Partial<PointAsk>} & Callback<MapPlace[]>, save) {
      const {latitude = 0, longitude = 0} = action.payload
      const isStillMeant = move()
      // Only both together make a place: with one of them lost the place held stays whole.
      const [near, names] = await Promise.all([
        mapProvider.placesNear({latitude, longitude}),
        mapProvider.namesOf({latitude, longitude}),
      ])
      const [nearest] = near
      if (nearest && isStillMeant()) {
        save({
          locationStr: nearest.name,
          latitude: nearest.location.lat,
          longitude: nearest.location.lng,
          originLatitude: latitude,
          originLongitude: longitude,
        })
      }
      if (names && isStillMeant()) save({...names, originAddress: names.address})
      return callBack(action, near)
    },
    async saveLocationOrigin(action: {payload: Partial<PointAsk>} & Callback<void>, save) {
      const {latitude = '', longitude = ''} = action.payload
      save({originLatitude: latitude, originLongitude: longitude})
      const names = await mapProvider.namesOf({latitude, longitude})
      if (names) save({originAddress: names.address})
      callBack(action, undefined)
    },
    /** Takes a picked place at once; the provider's names for it replace the picked ones. */
    async saveLocationAndStr(action: Resolving<ServicePlace, object>, save) {
      const {params} = action.payload
      const isStillMeant = move()
      save(params)
      const names = await mapProvider.namesOf(params)
      if (names && isStillMeant()) save(names)
      return resolveWith(action, {})
    },
    async saveLocationWithNoReverGep(action: {payload: ServicePlace} & Callback<void>, save) {
      move()
      save(action.payload)
      callBack(action, undefined)
    },
    async saveLocationCity({payload}: {payload: Partial<ServicePlace>}, save) {
      save(payload)
    },
    async reverseGeocoding(action: Resolving<PointAsk, Partial<PlaceNames>>) {
      const names = await mapProvider.namesOf(action.payload.params)
      return resolveWith<Partial<PlaceNames>>(action, names ?? {})
    },
    async getNearestPoiListByBaidu(
      action: {payload: Partial<PointAsk>} & Callback<MapPlace[]>,
      save,
    ) {
      const {latitude = '', longitude = ''} = action.payload
      const turn = moves
      const near = await mapProvider.placesNear({latitude, longitude})
      const [nearest] = near
      // A place that has been picked meanwhile keeps its own name.
      if (nearest && turn === moves) save({locationStr: nearest.name})
      return callBack(action, near)
    },

    suggestionByBaidu: search(places.baidu, foundBy.baidu),
    qqmapSearch: search<KeywordPlace>(places.qqmap, foundBy.qqmap),
    amapSearch: search(places.amap, foundBy.amap),
    async searchPoiListByBaidu(action: Resolving<{keyword: string; city: string}, MapPlace[]>) {
      const {keyword, city} = action.payload.params
      return resolveWith(action, await mapProvider.placesInCity(keyword, city))
    },

    async listAddr(
      {
        payload,
      }: {payload?: {params?: object; resolve?: (reply: Envelope<DeliveryAddress[]>) => void}},
      save,
    ) {
      const isSame = thisSession()
      const load = async () => {
        const addrList = await api.list()
        if (isSame()) save({addrList})
        return addrList
      }
      return answer(payload?.resolve, load())
    },
    async listAddrByDistanceType(
      {payload: {params, resolve}}: Resolving<PlaceAsk & PointAsk, Envelope<SettlementAddresses>>,
      save,
    ) {
      const isSame = thisSession()
      save({settlementAddr: noSettlementAddr})
      const load = async () => {
        const settlementAddr = await api.listByDistance(params)
        if (isSame()) save({settlementAddr})
        return settlementAddr
      }
      return answer(resolve, load())
    },
    addAddr: changeAddresses(api.add),
    modifyAddr: changeAddresses(api.modify),
    delAddr: changeAddresses(api.delete),
  },
})
