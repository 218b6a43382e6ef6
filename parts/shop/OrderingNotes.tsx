import {StyleSheet, Text} from 'react-native'
import type {FeastBatch} from '@/api/feast'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {useRecord} from '@/components/useRecord'

interface OrderingNotesProps {
  title: string
  load: () => Promise<FeastBatch>
}

/** What the district's agent says about ordering from a shop. */
export function OrderingNotes({title, load}: OrderingNotesProps) {
  const {data: batch, retry} = useRecord(load, {
    loading: false,
    refused: false,
  })
  return (
    <Screen title={title} retry={retry}>
      <Page style={styles.paper} contentContainerStyle={styles.page}>
        <Text style={styles.text}>
          {' \u3000'}
          {batch?.batchDescription}
        </Text>
      </Page>
    </Screen>
  )
}

const styles = StyleSheet.create({
  paper: {backgroundColor: color.card},
  page: {padding: gap.l},
  text: {fontSize: font.m, lineHeight: 24, color: color.text},
})
