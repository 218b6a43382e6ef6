import {StyleSheet, Text} from 'react-native'
import {Button} from './Button'
import {Icon, type IconName} from './Icon'
import {font} from './theme'

interface BarButtonProps {
  text: string
  icon?: IconName
  onPress: () => void
}

/** A word at the right end of a title bar, where there is more to say than an icon can. */
export const BarButton = ({text, icon, onPress}: BarButtonProps) => (
  <Button style={styles.button} onPress={onPress} aria-label={text} hitSlop={10}>
    {icon && <Icon name={icon} size={22} color="#fff" />}
    <Text style={styles.text}>{text}</Text>
  </Button>
)

const styles = StyleSheet.create({
  button: {flexDirection: 'row', alignItems: 'center', gap: 2},
  text: {fontSize: font.m, color: '#fff'},
})
