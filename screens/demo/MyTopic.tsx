import {Image, StyleSheet, Text, View} from 'react-native'
import {px2dp} from '@/components/metrics'
import {NavBar} from '@/components/NavBar'
import {remoteImages} from '@/components/remoteImages'
import {color, font, gap, radius} from '@/components/theme'

/** The draft of the user's topics. Nothing of it works yet, its arrow included. */
export default function MyTopic() {
  return (
    <View style={styles.screen}>
      <NavBar
        title="我发布的话题"
        leftIcon="ios-arrow-back"
        rightView={<Text style={styles.edit}>编辑</Text>}
      />
      <View style={styles.row}>
        <Image source={remoteImages.sale0} style={styles.picture} />
        <Text style={styles.name}>剁椒鱼头</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: color.page},
  edit: {fontSize: font.m, color: '#fff'},
  row: {padding: gap.m, flexDirection: 'row', gap: gap.m, backgroundColor: color.card},
  picture: {width: px2dp(103), height: px2dp(68), borderRadius: radius.s},
  name: {fontSize: font.m, color: color.text},
})
