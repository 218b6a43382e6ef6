import {useQuestions} from '@/core/dialogs'
import {isAppHeld} from '@/core/hold'

// The covers that keep taps from a screen don't keep a browser's Tab key from its fields.

// While the app is held, Tab does nothing.
addEventListener('keydown', event => {
  if (event.key === 'Tab' && isAppHeld()) event.preventDefault()
})

// While a question is open, the focus stays in its window.
addEventListener('focusin', ({target}) => {
  if (useQuestions.getState().open.length === 0) return
  const question = [...document.querySelectorAll('[role=dialog]')].at(-1)
  if (!question || question.contains(target as Node)) return
  question.querySelector<HTMLElement>('input, button')?.focus()
})
