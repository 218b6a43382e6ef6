import Modal from '@ant-design/react-native/lib/modal'
import Toast from '@ant-design/react-native/lib/toast'
import {create} from 'zustand'

export const networkError = '❌网络错误'

/** Short messages over every screen. None keeps the user from tapping what lies below. */
Toast.config({mask: false, duration: 2, styles: {innerContainer: {pointerEvents: 'none'}}})

let message: number | undefined

/** One message at a time: a new one takes the place of the former. */
const say = (kind: 'info' | 'success' | 'fail') => (text: string, seconds?: number) => {
  if (message !== undefined) Toast.remove(message)
  message = Toast[kind](text, seconds)
}

export const toast = {
  info: say('info'),
  success: say('success'),
  fail: say('fail'),
  /** Shows until the returned function is called. */
  loading(text = '加载中...'): () => void {
    const key = Toast.loading(text, 0)
    return () => Toast.remove(key)
  },
}

/** What Android's Back does to a dialog: it closes with the answer that was given here. */
const onBack = (answer: () => void) => () => {
  answer()
  return true
}

/** A message with one button; finishes when it is pressed. */
export const alert = (title: string, message: string, button = '确定') =>
  new Promise<void>(resolve => {
    Modal.alert(title, message, [{text: button, onPress: () => resolve()}], onBack(resolve))
  })

interface Question {
  title: string
  message: string
  /** What the user agrees to: "删除", "退出". */
  verb?: string
  cancel?: string
}

/** Asks before something is done; true when the user pressed the verb. */
export const confirm = ({title, message, verb = '确定', cancel = '取消'}: Question) =>
  new Promise<boolean>(resolve => {
    const refuse = () => resolve(false)
    const actions = [
      {text: cancel, style: 'cancel', onPress: refuse},
      {text: verb, onPress: () => resolve(true)},
    ]
    Modal.alert(title, message, actions, onBack(refuse))
  })

/** Asks for a line of text; undefined when the user cancelled. */
export const prompt = (title: string, message: string, start = '') =>
  new Promise<string | undefined>(resolve => {
    const cancel = () => resolve(undefined)
    const actions = [
      {text: '取消', style: 'cancel', onPress: cancel},
      {text: '确定', onPress: (text?: string) => resolve(text ?? '')},
    ]
    Modal.prompt(title, message, actions, 'default', start, undefined, onBack(cancel))
  })

interface Sheet {
  title: string
  options: readonly string[]
  answer: (option?: string) => void
}

/** What `choose` is asking right now; `components/ActionSheet` draws it. */
export const useSheet = create<{sheet?: Sheet}>(() => ({}))

/** Offers a few ways from the bottom of the screen; undefined when the user took none. */
export const choose = <Option extends string>(title: string, options: readonly Option[]) =>
  new Promise<Option | undefined>(resolve => {
    const answer = (option?: string) => {
      useSheet.setState({sheet: undefined})
      resolve(option as Option | undefined)
    }
    useSheet.setState({sheet: {title, options, answer}})
  })
