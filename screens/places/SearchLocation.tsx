import {useState} from 'react'
import {FlatList, StyleSheet} from 'react-native'
import type {KeywordPlace} from '@/api/places'
import {bottomInset} from '@/components/metrics'
import {Retry} from '@/components/Retry'
import {Screen} from '@/components/Screen'
import {SearchBox} from '@/components/SearchBar'
import {color} from '@/components/theme'
import {useNewest} from '@/components/useNewest'
import {fromGcj02} from '@/core/geo'
import {addr} from '@/models/addr'
import {run} from '@/models/run'
import {stateOf} from '@/models/store'
import type {ScreenProps} from '../routes'
import {CityBand, searchHint} from './CityBand'
import {PlaceRow} from './PlaceRow'
import {usePlacePick} from './usePlacePick'

/** Finds places by keyword within one city, for the map picker that lies below. */
export default function SearchLocation(props: ScreenProps<'SearchLocation'>) {
  const {navigation} = props
  const [text, setText] = useState('')
  const [cityName, setCityName] = useState(stateOf('addr').cityName)
  const [poiList, searchLocation, retry] = useNewest(
    (keyword: string) => run(addr).qqmapSearch({params: {region: cityName, keyword}}),
    [],
  )
  const pick = usePlacePick(props, 2)

  const type = (typed: string) => {
    setText(typed)
    if (typed.trim()) void searchLocation(typed)
  }

  const clickPoiName = ({title, address, location: {lat, lng}, ad_info: names}: KeywordPlace) =>
    pick({
      ...fromGcj02({latitude: lat, longitude: lng}),
      poi: title,
      addr: address,
      cityName: names.city,
      districtName: names.district,
    })

  return (
    <Screen title="选择收货地址">
      <CityBand
        cityName={cityName}
        onCityPress={() => navigation.navigate('SelectCityPage', {setCityName})}
      >
        <SearchBox
          style={styles.box}
          value={text}
          onChange={type}
          placeholder={searchHint}
          autoFocus
        />
      </CityBand>
      <FlatList
        contentContainerStyle={styles.places}
        data={poiList}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({id}) => id}
        ListEmptyComponent={retry && <Retry again={retry} />}
        renderItem={({item}) => (
          <PlaceRow
            name={item.title}
            address={item.address}
            onPress={() => void clickPoiName(item)}
          />
        )}
      />
    </Screen>
  )
}

const styles = StyleSheet.create({
  box: {backgroundColor: color.card},
  places: {paddingBottom: bottomInset},
})
