import {StyleSheet} from 'react-native'
import {Button} from '@/components/Button'
import {Icon, type IconName} from '@/components/Icon'
import {color} from '@/components/theme'

interface LineSignProps {
  icon: IconName
  label: string
  onPress: () => void
}

/** A sign at the end of a line of goods that does something with it. */
export const LineSign = ({icon, label, onPress}: LineSignProps) => (
  <Button style={styles.sign} onPress={onPress} aria-label={label} hitSlop={8}>
    <Icon name={icon} size={24} color={color.faint} />
  </Button>
)

interface LockSignProps {
  isLocked: boolean
  /** Some lists show what a press does in place of how things stand. */
  showsAction?: boolean
  /** The goods. */
  name: string
  onPress: () => void
}

/** Shows whether a line is locked and turns the lock. */
export const LockSign = ({isLocked, showsAction = false, name, onPress}: LockSignProps) => (
  <LineSign
    icon={isLocked !== showsAction ? 'ios-lock' : 'ios-unlock'}
    label={`${isLocked ? '解锁' : '锁定'}${name}`}
    onPress={onPress}
  />
)

const styles = StyleSheet.create({
  sign: {width: 24, height: 32, alignItems: 'center', justifyContent: 'center'},
})
