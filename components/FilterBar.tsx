import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Button} from './Button'
import type {Choice} from './choice'
import {Icon} from './Icon'
import {Picker} from './Picker'
import {SearchButton} from './SearchBar'
import {color, font, gap, radius} from './theme'

interface FilterBarProps {
  onSearch: () => void
  /** `SearchBox`es and choices, which take the room between them. */
  children: ReactNode
}

/** What narrows a list down. Filling it in loads nothing, the button does. */
export const FilterBar = ({onSearch, children}: FilterBarProps) => (
  <View style={styles.bar}>
    {children}
    <View style={styles.search}>
      <SearchButton onPress={onSearch} />
    </View>
  </View>
)

interface FilterChoiceProps<Value extends Choice['value']> {
  /** What is chosen here. */
  title: string
  options: readonly (Choice & {value: Value})[]
  value: Value
  onChange: (value: Value) => void
  /** What the picker's button says. */
  verb?: string
}

/** A choice in a filter, which shows what has been chosen. */
export const FilterChoice = <Value extends Choice['value']>(props: FilterChoiceProps<Value>) => (
  <Picker
    title={props.title}
    options={[...props.options]}
    value={[props.value]}
    onPick={({value}) => props.onChange(value as Value)}
    verb={props.verb}
  >
    <FilterLabel>{props.options.find(({value}) => value === props.value)?.label}</FilterLabel>
  </Picker>
)

/** What a filter's picker is opened by. */
export const FilterLabel = ({children}: {children: string | undefined}) => (
  <Button style={styles.choice} hitSlop={4}>
    <Text style={styles.text} numberOfLines={1}>
      {children}
    </Text>
    <Icon name="md-arrow-dropdown" size={16} color={color.faint} />
  </Button>
)

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: gap.m,
    paddingVertical: gap.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.s,
    backgroundColor: color.card,
  },
  search: {marginLeft: 'auto'},
  choice: {
    height: 36,
    maxWidth: 150,
    paddingHorizontal: gap.m,
    borderRadius: radius.round,
    backgroundColor: color.page,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.xs,
  },
  text: {flexShrink: 1, fontSize: font.m, color: color.text},
})
