import {Image, ScrollView, StyleSheet, Text} from 'react-native'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {bottomInset, px2dp} from '@/components/metrics'
import {storedImage} from '@/components/remoteImages'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {dial} from '@/core/device/links'
import {settings} from '@/core/settings'

/** Invites the user to become a partner of the platform. */
export default function JoinUs() {
  return (
    <Screen title="加入我们">
      <ScrollView>
        <Image source={storedImage('feast/app_join_us.png')} style={styles.poster} />
      </ScrollView>
      <Button style={styles.bar} onPress={() => dial(settings.joinUsPhone)}>
        <Icon name="ios-call" size={24} color="#fff" />
        <Text style={styles.text}>加入我们</Text>
      </Button>
    </Screen>
  )
}

const styles = StyleSheet.create({
  poster: {width: px2dp(373), height: px2dp(903), marginLeft: px2dp(1)},
  bar: {
    height: px2dp(60) + bottomInset,
    paddingBottom: bottomInset,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: gap.s,
    backgroundColor: color.brand,
  },
  text: {fontSize: font.xl, fontWeight: 'bold', color: '#fff'},
})
