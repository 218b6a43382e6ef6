import {StyleSheet, Text, TextInput, View} from 'react-native'
import {Button} from './Button'
import {Icon} from './Icon'
import {color, font, gap, radius} from './theme'

interface SearchBarProps {
  value: string
  onChange: (text: string) => void
  /** The button or the keyboard's search key; without it the screen searches while one types. */
  onSearch?: () => void
  placeholder: string
  maxLength?: number
}

export function SearchBar({value, onChange, onSearch, placeholder, maxLength}: SearchBarProps) {
  return (
    <View style={styles.bar}>
      <View style={styles.box}>
        {!placeholder.startsWith('🔍') && <Icon name="ios-search" size={18} color={color.faint} />}
        <TextInput
          style={styles.field}
          value={value}
          onChangeText={onChange}
          onSubmitEditing={onSearch}
          placeholder={placeholder}
          placeholderTextColor={color.faint}
          maxLength={maxLength}
          returnKeyType="search"
        />
        {value ? (
          <Button onPress={() => onChange('')} aria-label="清除" hitSlop={10}>
            <Icon name="ios-close-circle" size={18} color={color.hint} />
          </Button>
        ) : null}
      </View>
      {onSearch && (
        <Button style={styles.button} onPress={onSearch}>
          <Text style={styles.buttonText}>搜索</Text>
        </Button>
      )}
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
  buttonText: {fontSize: font.m, color: color.brand},
})
