import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  View,
  type ViewStyle,
} from 'react-native'
import {Button} from './Button'
import {Icon} from './Icon'
import {color, font, gap, radius} from './theme'

interface SearchBarProps {
  value: string
  onChange: (text: string) => void
  /** The button or the keyboard's search key; without it the screen searches while one types. */
  onSearch?: () => void
  placeholder: string
  autoFocus?: boolean
  maxLength?: number
}

export function SearchBar(props: SearchBarProps) {
  const {onSearch} = props
  return (
    <View style={styles.bar}>
      <SearchBox {...props} />
      {onSearch && <SearchButton onPress={onSearch} />}
    </View>
  )
}

interface SearchButtonProps {
  onPress: () => void
  tint?: string
}

/** Stands at the end of every bar that searches. */
export const SearchButton = ({onPress, tint = color.brand}: SearchButtonProps) => (
  <Button
    style={styles.button}
    onPress={() => {
      // It would stay over what is found.
      Keyboard.dismiss()
      onPress()
    }}
    hitSlop={4}
  >
    <Text style={[styles.buttonText, {color: tint}]}>搜索</Text>
  </Button>
)

interface SearchBoxProps extends SearchBarProps {
  style?: StyleProp<ViewStyle>
}

/** The field alone, for bars that arrange their buttons themselves. */
export function SearchBox(props: SearchBoxProps) {
  const {value, onChange, onSearch, placeholder, autoFocus, maxLength, style} = props
  return (
    <View style={[styles.box, style]}>
      <Icon name="ios-search" size={18} color={color.faint} />
      <TextInput
        style={styles.field}
        value={value}
        onChangeText={onChange}
        onSubmitEditing={onSearch}
        placeholder={placeholder}
        placeholderTextColor={color.faint}
        autoFocus={autoFocus}
        maxLength={maxLength}
        returnKeyType="search"
      />
      {value ? (
        <Button onPress={() => onChange('')} aria-label="清除" hitSlop={10}>
          <Icon name="ios-close-circle" size={18} color={color.hint} />
        </Button>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    paddingLeft: gap.m,
    paddingRight: gap.m,
    paddingVertical: gap.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.s,
    backgroundColor: color.card,
  },
  box: {
    flex: 1,
    height: 36,
    paddingHorizontal: gap.m,
    borderRadius: radius.round,
    backgroundColor: color.page,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.s,
  },
  field: {flex: 1, height: 36, minWidth: 0, padding: 0, fontSize: font.m, color: color.text},
  button: {height: 36, paddingHorizontal: gap.xs, justifyContent: 'center'},
  buttonText: {fontSize: font.m},
})
