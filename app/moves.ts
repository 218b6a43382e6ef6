import {
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  type Router,
} from '@react-navigation/native'
import {isTab, type Routes} from '@/screens/routes'

/*
 * What a screen can do with its `navigation`. It may do any of this late: the answer to a request
 * can come when the user has long gone elsewhere.
 *
 * - `navigate`, `push`, `popTo`, `popToTop` and `reset` take the user along. Only the screen in
 *   front can do that; for any other they do nothing.
 * - `goBack`, `pop` and `replace` are about the screen's own place. `pop(2)` closes it and the one
 *   below, `replace` puts another where it lies, and what lies on top of it stays.
 * - `setParams` works from everywhere. An editor that has saved a new record becomes its edit view
 *   this way: it stays the same screen, and a picker that lies on it can still call it back.
 *
 * What is done in one go, without waiting for an answer in between, is one move:
 *
 *     callback?.(picked); navigation.goBack()         // The callback may navigate, too: once the
 *     navigation.goBack(); callback?.(picked)         // picker has closed, its screen is in front.
 *     navigation.pop(3); navigation.navigate('Bill')  // Who closes may still open what comes next.
 */

export const navigation = createNavigationContainerRef<Routes>()

const takesAlong = new Set(['NAVIGATE', 'PUSH', 'JUMP_TO', 'POP_TO', 'POP_TO_TOP', 'RESET'])
const isAboutItself = new Set(['GO_BACK', 'POP', 'REPLACE'])

type AnyState = NavigationState | PartialState<NavigationState>

/** The keys of the screen in front and of what it lies in. */
function inFront({routes, index = routes.length - 1}: AnyState): (string | undefined)[] {
  const {key, state} = routes[index]
  return [key, ...(state ? inFront(state) : [])]
}

/** Who has been in front during the present turn of the event loop. */
const leaders = new Set<string>()

/** Bars, gestures and `phone.open` have no screen that asks: they always may. */
function mayLead(source: string | undefined): boolean {
  const root = navigation.getRootState()
  if (!source || !root) return true
  if (inFront(root).includes(source)) {
    leaders.add(source)
    setTimeout(() => leaders.delete(source))
  }
  return leaders.has(source)
}

type Rules = <Action extends NavigationAction>(
  original: Router<any, Action>,
) => Pick<Router<any, Action>, 'getStateForAction'>

/** What a tab may not do itself is left to the stack. */
export const tabRules: Rules = original => ({
  getStateForAction(state, action, options) {
    const leads = takesAlong.has(action.type) || action.type === 'GO_BACK'
    if (leads && !mayLead(action.source)) return null
    return original.getStateForAction(state, action, options)
  },
})

/** `navigate` goes back to a route that is open, and reaches the tabs from everywhere. */
function goBackOrOpen<Action extends NavigationAction>(action: Action): Action {
  if (action.type !== 'NAVIGATE') return action
  const {name, params} = action.payload as {name: string; params?: object}
  const target = isTab(name) ? {name: 'MyTabs', params: {screen: name, params}} : action.payload
  return {...action, payload: {...target, pop: true}}
}

export const stackRules: Rules = original => ({
  getStateForAction(state, action, options) {
    const {type, source} = action
    const isLeader = mayLead(source)
    if (isAboutItself.has(type)) {
      const isOpen = !source || state.routes.some(({key}: {key: string}) => key === source)
      if (!isOpen) return state
      return original.getStateForAction(state, {...action, target: state.key}, options)
    }
    if (takesAlong.has(type) && !isLeader) {
      // The move is allowed after all if the screen on top of it closes in the same go.
      setTimeout(() => mayLead(source) && navigation.dispatch(action))
      return state
    }
    return original.getStateForAction(state, goBackOrOpen(action), options)
  },
})
