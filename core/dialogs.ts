import {Keyboard} from 'react-native'
import {create} from 'zustand'

export const networkError = '❌网络错误'

export interface Message {
  kind: 'info' | 'success' | 'fail' | 'loading'
  text: string
}

interface Messages {
  /** The newest one, until its time is over. */
  said?: Message
  /** One for each work that is under way. */
  loading: readonly Message[]
}

/** What `toast` says right now; `components/Toast` draws it. */
export const useMessages = create<Messages>(() => ({loading: []}))

let fading: ReturnType<typeof setTimeout>
/** From when on a new attempt may take the message away before its time. */
let outdated = 0
/** What begins sooner after a message belongs to the same attempt. */
const moment = 300

const say =
  (kind: Message['kind']) =>
  (text: string, seconds = 2) => {
    clearTimeout(fading)
    outdated = Date.now() + moment
    fading = setTimeout(() => useMessages.setState({said: undefined}), seconds * 1000)
    useMessages.setState({said: {kind, text}})
    return false
  }

/**
 * Short messages over every screen. None keeps the user from tapping what lies below. They return
 * false, so that `return toast.fail(…)` gives up what an action or a window was about to do.
 */
export const toast = {
  info: say('info'),
  success: say('success'),
  fail: say('fail'),
  /** Something is tried: what the last attempt on the same screen has led to no longer holds. */
  startAnew() {
    // A screen that opens loads its data before anybody hears that it is there.
    setTimeout(() => Date.now() > outdated && useMessages.setState({said: undefined}))
  },
  /** Another screen shows: there, too, what was said last is read to its end. */
  changeScreen: () => void (outdated = Infinity),
  /** Shows until the returned function is called. */
  loading(text = '加载中...'): () => void {
    const sign: Message = {kind: 'loading', text}
    useMessages.setState(({loading}) => ({loading: [...loading, sign]}))
    return () =>
      useMessages.setState(({loading}) => ({loading: loading.filter(each => each !== sign)}))
  },
}

export interface Question {
  id: number
  title: string
  message?: string
  /** Set where a line of text is asked for: what it starts with. */
  start?: string
  /** Stands in its field while that is empty. */
  hint?: string
  /** What can be pressed: the buttons of a window, of which the last one does it, or a sheet's rows. */
  options: readonly string[]
  isSheet?: boolean
  /** The screen that asks. News have none: they are read to their end, wherever the user is by then. */
  screen?: string
  /** Gets no option when the user took none. */
  answer: (option?: string, text?: string) => void
}

/** What the user is being asked, the first one first; `components/Questions` draws it. */
export const useQuestions = create<{open: readonly Question[]}>(() => ({open: []}))

let asked = 0
let screenInFront = (): string | undefined => undefined

/** The app says which screen is in front, by a name that no other has. */
export const watchScreens = (inFront: () => string | undefined) => void (screenInFront = inFront)

/** Takes back what screens have asked that are no longer open. */
export function closeQuestions(isOpen: (screen: string) => boolean) {
  for (const {screen, answer} of useQuestions.getState().open) {
    if (screen !== undefined && !isOpen(screen)) answer()
  }
}

interface Answer {
  option?: string
  text?: string
}

const tell = (question: Omit<Question, 'id' | 'answer'>) =>
  new Promise<Answer>(resolve => {
    const id = (asked += 1)
    const answer: Question['answer'] = (option, text) => {
      useQuestions.setState(({open}) => ({open: open.filter(each => each.id !== id)}))
      resolve({option, text})
    }
    Keyboard.dismiss()
    useQuestions.setState(({open}) => ({open: [...open, {...question, id, answer}]}))
  })

const ask = (question: Omit<Question, 'id' | 'answer' | 'screen'>) =>
  tell({...question, screen: screenInFront()})

/** A message with one button; finishes when it is pressed. */
export async function alert(title: string, message: string, button = '确定') {
  await tell({title, message, options: [button]})
}

interface Confirmation {
  title: string
  message: string
  /** What the user agrees to: "删除", "退出". */
  verb?: string
  cancel?: string
}

/** Asks before something is done; true when the user pressed the verb. */
export async function confirm({title, message, verb = '确定', cancel = '取消'}: Confirmation) {
  const {option} = await ask({title, message, options: [cancel, verb]})
  return option === verb
}

/** Asks for a line of text; undefined when the user cancelled. */
export async function prompt(title: string, message: string, start = '', hint?: string) {
  const {option, text} = await ask({title, message, start, hint, options: ['取消', '确定']})
  return option === '确定' ? text : undefined
}

/** Offers a few ways from the bottom of the screen; undefined when the user took none. */
export async function choose<Option extends string>(title: string, options: readonly Option[]) {
  const {option} = await ask({title, options, isSheet: true})
  return option as Option | undefined
}
