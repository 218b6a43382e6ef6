import {isAppHeld} from '@/core/hold'

// A cover keeps taps from what lies below it, but not the keyboard's Tab.
addEventListener('keydown', event => {
  if (event.key === 'Tab' && isAppHeld()) event.preventDefault()
})
