import {StyleSheet, Text} from 'react-native'
import {px2dp} from '@/components/metrics'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {color, font} from '@/components/theme'
import {privacyPolicy} from './privacyPolicy'

export default function PravacyPolicy() {
  return (
    <Screen title="筵络通隐私政策">
      <Page style={styles.page} contentContainerStyle={styles.column}>
        {privacyPolicy.map((paragraph, index) => (
          <Text key={index} style={styles.paragraph}>
            {paragraph}
          </Text>
        ))}
      </Page>
    </Screen>
  )
}

const styles = StyleSheet.create({
  page: {backgroundColor: color.card},
  column: {width: '96%', marginLeft: '2%', paddingTop: px2dp(20)},
  paragraph: {fontSize: font.m, lineHeight: px2dp(25), color: color.text},
})
