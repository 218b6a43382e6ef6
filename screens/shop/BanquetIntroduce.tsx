import {ScrollView, StyleSheet, Text} from 'react-native'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {useRecord} from '@/components/useRecord'
import {accept} from '@/core/reply'
import {servicePlace} from '@/models/servicePlace'
import {dispatch} from '@/models/store'

/** What the district's agent says about ordering a banquet. */
export default function BanquetIntroduce() {
  const {data: batch, retry} = useRecord(
    async () => accept(await dispatch({type: 'banquet/getIntroduce', payload: servicePlace()})),
    {loading: false, refused: false},
  )
  return (
    <Screen title="宴席订购说明" retry={retry}>
      <ScrollView style={styles.paper} contentContainerStyle={styles.page}>
        <Text style={styles.text}>
          {' \u3000'}
          {batch?.batchDescription}
        </Text>
      </ScrollView>
    </Screen>
  )
}

const styles = StyleSheet.create({
  paper: {backgroundColor: color.card},
  page: {padding: gap.l},
  text: {fontSize: font.m, lineHeight: 24, color: color.text},
})
