import Modal from '@ant-design/react-native/lib/modal'
import Toast from '@ant-design/react-native/lib/toast'
import {create} from 'zustand'

export const networkError = '❌网络错误'

/** Short messages over every screen. None keeps the user from tapping what lies below. */
Toast.config({mask: false, duration: 2, styles: {innerContainer: {pointerEvents: 'none'}}})

export const toast = {
  info: (text: string, seconds?: number) => void Toast.info(text, seconds),
  success: (text: string, seconds?: number) => void Toast.success(text, seconds),
  fail: (text: string, seconds?: number) => void Toast.fail(text, seconds),
  /** Shows until the returned function is called. */
  loading(text = '加载中...'): () => void {
    const key = Toast.loading(text, 0)
    return () => Toast.remove(key)
  },
}

/** A message with one button; finishes when it is pressed. */
export const alert = (title: string, message: string, button = '确定') =>
  new Promise<void>(resolve => {
    Modal.alert(title, message, [{text: button, onPress: () => resolve()}])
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
    Modal.alert(title, message, [
      {text: cancel, style: 'cancel', onPress: () => resolve(false)},
      {text: verb, onPress: () => resolve(true)},
    ])
  })

/** Asks for a line of text; undefined when the user cancelled. */
export const prompt = (title: string, message: string, start = '') =>
  new Promise<string | undefined>(resolve => {
    Modal.prompt(
      title,
      message,
      [
        {text: '取消', style: 'cancel', onPress: () => resolve(undefined)},
        {text: '确定', onPress: (text?: string) => resolve(text ?? '')},
      ],
      'default',
      start,
    )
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
