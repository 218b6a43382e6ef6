import {useEffect, useState} from 'react'
import {ScrollView, StyleSheet, Text} from 'react-native'
import {px2dp} from '@/components/metrics'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {Code} from '@/core/reply'
import {servicePlace} from '@/models/servicePlace'
import {dispatch} from '@/models/store'

/** What the district's agent says about ordering a banquet. */
export default function BanquetIntroduce() {
  const [intro, setIntro] = useState('')
  useEffect(() => {
    void dispatch({
      type: 'banquet/getIntroduce',
      payload: servicePlace(),
      callback({code, data}) {
        if (code === Code.ok) setIntro(data.batchDescription)
      },
    })
  }, [])
  return (
    <Screen title="宴席订购说明">
      <ScrollView style={styles.paper} contentContainerStyle={styles.page}>
        <Text style={styles.text}>
          {' \u3000'}
          {intro}
        </Text>
      </ScrollView>
    </Screen>
  )
}

const styles = StyleSheet.create({
  paper: {backgroundColor: color.card},
  page: {paddingHorizontal: px2dp(5), paddingVertical: gap.m},
  text: {fontSize: font.m, lineHeight: 20, color: color.text},
})
