import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Badge} from '@/components/Badge'
import {Button} from '@/components/Button'
import {Card} from '@/components/Card'
import {type Fact, Facts} from '@/components/Facts'
import {px2dp} from '@/components/metrics'
import {Picture} from '@/components/Picture'
import {color, font, gap, radius} from '@/components/theme'

interface CustomerCardProps {
  imgUrl: string
  facts: readonly Fact[]
  /** Opens the viewer. */
  onPicture: (url: string) => void
  /** Stands over the facts in a list. */
  name?: string
  /** A word beside the name. */
  note?: string
  /** A button at the right end of the name. */
  side?: ReactNode
  onPress?: () => void
  /** It heads a page about this one customer. */
  isHead?: boolean
  /** Buttons and notes. */
  children?: ReactNode
}

/** A store or a cook with a picture. */
export function CustomerCard(props: CustomerCardProps) {
  const {imgUrl, facts, onPicture, name, note, side, onPress, isHead, children} = props
  return (
    <Card style={styles.card} onPress={onPress} holdsButtons>
      <Button onPress={imgUrl ? () => onPicture(imgUrl) : undefined} aria-label="查看大图">
        <Picture url={imgUrl} isFull={isHead} style={isHead ? styles.large : styles.picture} />
      </Button>
      <View style={styles.facts}>
        {name && (
          <View style={styles.title}>
            <Text style={styles.name}>{name}</Text>
            <Badge text={note} />
            <View style={styles.side}>{side}</View>
          </View>
        )}
        <Facts isTight facts={facts} />
        {children}
      </View>
    </Card>
  )
}

const [small, large] = [px2dp(100), px2dp(120)]

const styles = StyleSheet.create({
  card: {padding: gap.m, flexDirection: 'row', gap: gap.m},
  picture: {width: small, height: small, borderRadius: radius.s},
  large: {width: large, height: large, borderRadius: radius.l},
  facts: {flex: 1, minWidth: 0},
  title: {marginBottom: 2, flexDirection: 'row', alignItems: 'flex-start', gap: gap.s},
  // Higher than a line of text, it leaves the name where names stand.
  side: {marginLeft: 'auto', marginVertical: -3},
  name: {flexShrink: 1, fontSize: font.l, lineHeight: 22, fontWeight: 'bold', color: color.text},
})
