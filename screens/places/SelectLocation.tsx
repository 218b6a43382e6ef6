import {StyleSheet, Text} from 'react-native'
import type {DeliveryAddress} from '@/api/addr'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {useModel} from '@/models/store'
import type {ScreenProps} from '../routes'
import {AddressBook} from './AddressBook'
import {moveServicePlace} from './moveServicePlace'
import {SearchPill} from './SearchPill'

/** Where the user changes the service place: on the map, or to one of the saved addresses. */
export default function SelectLocation({navigation}: ScreenProps<'SelectLocation'>) {
  const isLogin = useModel('user', user => user.isLogin)

  const openMap = () => navigation.navigate('MapViewSelect', {type: 'ShowMapView'})

  const addrClick = ({latitude, longitude, poi, cityName, locationName}: DeliveryAddress) => {
    const names = {locationStr: poi, cityName, districtName: locationName}
    void moveServicePlace({latitude, longitude, ...names})
    navigation.goBack()
  }

  return (
    <Screen title="选择收货地址">
      <Button style={styles.band} onPress={openMap}>
        <SearchPill text="选择小区、写字楼、学校" />
      </Button>
      <Button style={styles.here} onPress={openMap}>
        <Icon name="md-locate" size={20} color={color.ok} />
        <Text style={styles.hereText}>定位到当前位置</Text>
        <Icon name="ios-arrow-forward" size={18} color={color.hint} />
      </Button>
      <Text style={styles.title}>我的收货地址</Text>
      {isLogin === false ? (
        <>
          <Text style={styles.invitation}>登录后可以保存常用收货地址</Text>
          <MainButton text="登录" onPress={() => navigation.navigate('LoginWithCaptcha')} />
        </>
      ) : (
        <AddressBook onPick={addrClick} />
      )}
    </Screen>
  )
}

const styles = StyleSheet.create({
  band: {
    paddingHorizontal: gap.m,
    paddingBottom: gap.m,
    flexDirection: 'row',
    backgroundColor: color.brand,
  },
  here: {
    height: 50,
    paddingHorizontal: gap.l,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.s,
    backgroundColor: color.card,
  },
  hereText: {flex: 1, fontSize: font.m, color: color.ok},
  title: {paddingHorizontal: gap.l, paddingVertical: gap.m, fontSize: font.m, color: color.soft},
  invitation: {marginTop: gap.xl, textAlign: 'center', fontSize: font.m, color: color.faint},
})
