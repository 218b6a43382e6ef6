import {useState} from 'react'
import {StyleSheet, TextInput} from 'react-native'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {color, font, gap, radius} from '@/components/theme'
import type {ScreenProps} from '../routes'

/** Lets the user write a longer text and hands it back to the screen that asked for it. */
export default function WorkbenchTabEditTextPage({
  navigation,
  route,
}: ScreenProps<'WorkbenchTabEditTextPage'>) {
  const {title, callback} = route.params
  const [text, setText] = useState(route.params.text)
  const save = () => {
    if (!callback) return
    callback(text ?? '')
    navigation.goBack()
  }
  return (
    <Screen title={title}>
      <KeyboardScroll>
        <TextInput
          style={styles.field}
          value={text}
          onChangeText={setText}
          placeholder="请输入"
          placeholderTextColor={color.hint}
          aria-label={title}
          multiline
          autoFocus
        />
        <MainButton text="保存" onPress={save} />
      </KeyboardScroll>
    </Screen>
  )
}

const styles = StyleSheet.create({
  field: {
    height: 200,
    margin: gap.m,
    marginBottom: 0,
    padding: gap.m,
    borderRadius: radius.m,
    backgroundColor: color.card,
    fontSize: font.l,
    lineHeight: 24,
    color: color.text,
    textAlignVertical: 'top',
  },
})
