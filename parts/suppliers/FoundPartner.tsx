import {StyleSheet, View} from 'react-native'
import {Card} from '@/components/Card'
import {type Fact, Facts} from '@/components/Facts'
import {OutlineButton} from '@/components/OutlineButton'
import {color, gap} from '@/components/theme'

interface FoundPartnerProps {
  name: Fact
  onAdd: () => void
  /** What else is known of it. */
  facts: readonly Fact[]
}

/** Somebody whom one can add to one's own partners. */
export const FoundPartner = ({name, onAdd, facts}: FoundPartnerProps) => (
  <Card style={styles.card}>
    <View style={styles.head}>
      <View style={styles.name}>
        <Facts facts={[name]} />
      </View>
      <OutlineButton text="添加" tint={color.brand} onPress={onAdd} />
    </View>
    <Facts facts={facts} />
  </Card>
)

const styles = StyleSheet.create({
  card: {padding: gap.m, gap: gap.xs},
  head: {flexDirection: 'row', alignItems: 'center', gap: gap.s},
  name: {flex: 1},
})
