import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {closeAfter} from '@/components/closeAfter'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {TextBox} from '@/components/TextBox'
import {color, font, gap} from '@/components/theme'
import type {ScreenProps} from '../routes'

/** Lets the user write a longer text and hands it back to the screen that asked for it. */
export default function WorkbenchTabEditTextPage({
  navigation,
  route,
}: ScreenProps<'WorkbenchTabEditTextPage'>) {
  const {title, callback} = route.params
  const [text, setText] = useState(route.params.text)
  const save = () => callback && void closeAfter(callback(text ?? ''), navigation.goBack)
  return (
    <Screen title={title}>
      <KeyboardScroll>
        <TextBox
          style={styles.field}
          value={text}
          onChangeText={setText}
          placeholder="请输入"
          aria-label={title}
          lines={8}
          autoFocus
        />
        <MainButton text="保存" onPress={save} />
      </KeyboardScroll>
    </Screen>
  )
}

const styles = StyleSheet.create({
  field: {
    margin: gap.m,
    marginBottom: 0,
    fontSize: font.l,
    backgroundColor: color.card,
  },
})
