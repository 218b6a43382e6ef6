import {useQuestions} from '@/core/dialogs'
import {isAppHeld} from '@/core/hold'

// A cover keeps taps from what lies below it, but not the keyboard's Tab.
addEventListener('keydown', event => {
  if (event.key === 'Tab' && isAppHeld()) event.preventDefault()
})

// Nor does a question, and what the user is about to agree to must not change below it.
addEventListener('focusin', ({target}) => {
  if (useQuestions.getState().open.length === 0) return
  const question = [...document.querySelectorAll('[role=dialog]')].at(-1)
  if (!question || question.contains(target as Node)) return
  question.querySelector<HTMLElement>('input, button')?.focus()
})
