import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import type {ChefProfile} from '@/api/cooker'
import {Button} from '@/components/Button'
import {Portrait} from '@/components/Portrait'
import {color, font, gap} from '@/components/theme'

interface ChefHeadProps {
  chef: ChefProfile
  /** How large his portrait is. */
  size: number
  onPhoto?: () => void
  phone: string
  onPhone?: () => void
  /** How he presents himself. */
  children: ReactNode
}

/** Who a chef is, on top of his page. */
export function ChefHead(props: ChefHeadProps) {
  const {chef, size, onPhoto, phone, onPhone, children} = props
  const {profileImgUrl, sex, districtName, provinceName, cityName} = chef
  return (
    <View style={styles.head}>
      <Button onPress={profileImgUrl ? onPhoto : undefined} aria-label="查看大图">
        <Portrait url={profileImgUrl} size={size} isFull />
      </Button>
      <View style={styles.column}>
        <Button onPress={onPhone} hitSlop={8}>
          <Text style={styles.phone}>手机：{phone}</Text>
        </Button>
        <View style={styles.facts}>
          <Text style={styles.text}>{sex === 1 ? '男' : '女'}</Text>
          <Text style={styles.text}>{districtName}</Text>
          <Text style={styles.text}>
            {provinceName}-{cityName}
          </Text>
        </View>
        {children}
      </View>
    </View>
  )
}

/** What a chef says about himself; longer words open when pressed. */
export const Intro = ({text, onPress}: {text: string; onPress?: () => void}) => (
  <Button onPress={onPress} hitSlop={8}>
    <Text style={styles.text}>简介：{text}</Text>
  </Button>
)

const styles = StyleSheet.create({
  head: {
    minHeight: 120,
    padding: gap.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.m,
    backgroundColor: color.card,
  },
  column: {flex: 1, gap: gap.xs},
  facts: {flexDirection: 'row', flexWrap: 'wrap', columnGap: gap.l},
  phone: {fontSize: font.l, lineHeight: 24, fontWeight: 'bold', color: color.text},
  text: {fontSize: font.m, lineHeight: 20, color: color.soft},
})
