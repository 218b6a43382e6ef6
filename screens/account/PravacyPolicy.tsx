import {ScrollView, StyleSheet, Text} from 'react-native'
import {px2dp} from '@/components/metrics'
import {Screen} from '@/components/Screen'
import {color, font} from '@/components/theme'
import {privacyPolicy} from './privacyPolicy'

export default function PravacyPolicy() {
  return (
    <Screen title="筵络通隐私政策">
      <ScrollView style={styles.page} contentContainerStyle={styles.column}>
        {privacyPolicy.map((paragraph, index) => (
          <Text key={index} style={styles.paragraph}>
            {paragraph}
          </Text>
        ))}
      </ScrollView>
    </Screen>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: color.card},
  column: {width: '96%', marginLeft: '2%', paddingTop: px2dp(20)},
  paragraph: {fontSize: font.m, lineHeight: px2dp(25), color: color.text},
})
