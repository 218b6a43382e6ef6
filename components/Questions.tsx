import {useState} from 'react'
import {ScrollView, StyleSheet, Text} from 'react-native'
import {type Question, useQuestions} from '@/core/dialogs'
import {Button} from './Button'
import {Dialog} from './Dialog'
import {TextBox} from './TextBox'
import {color, font, gap} from './theme'

/** What `core/dialogs` asks, one question after the other. */
export function Questions() {
  const question = useQuestions(({open}) => open[0])
  if (!question) return null
  const Look = question.isSheet ? Sheet : Window
  return <Look key={question.id} {...question} />
}

function Window({title, message, start, hint, options, answer}: Question) {
  const [text, setText] = useState(start)
  const actions = options.map(option => ({text: option, onPress: () => answer(option, text)}))
  return (
    <Dialog visible title={title} actions={actions}>
      {message ? (
        <ScrollView style={styles.scroller}>
          <Text style={styles.text}>{message}</Text>
        </ScrollView>
      ) : null}
      {text !== undefined && (
        <TextBox
          style={styles.field}
          value={text}
          onChangeText={setText}
          placeholder={hint}
          onSubmitEditing={actions.at(-1)!.onPress}
          aria-label={title}
          autoFocus
        />
      )}
    </Dialog>
  )
}

const Sheet = ({title, options, answer}: Question) => (
  <Dialog visible title={title} position="bottom" onClose={() => answer()}>
    <ScrollView style={styles.scroller} keyboardShouldPersistTaps="handled">
      {options.map(option => (
        <Button key={option} style={styles.option} onPress={() => answer(option)}>
          <Text style={styles.optionText}>{option}</Text>
        </Button>
      ))}
    </ScrollView>
    <Button style={[styles.option, styles.cancel]} onPress={() => answer()}>
      <Text style={styles.optionText}>取消</Text>
    </Button>
  </Dialog>
)

const styles = StyleSheet.create({
  scroller: {flexGrow: 0},
  text: {textAlign: 'center', fontSize: font.m, lineHeight: 22, color: color.soft},
  field: {marginTop: gap.m},
  option: {
    height: 52,
    borderTopWidth: 1,
    borderTopColor: color.line,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cancel: {borderTopWidth: gap.s, borderTopColor: color.page, height: 52 + gap.s},
  optionText: {fontSize: font.l, color: color.text},
})
