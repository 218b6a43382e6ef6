/**
 * Screens hand callbacks on in their parameters, on purpose: nobody stores the navigator's state.
 * It would warn of each of them, and other warnings would drown.
 */
if (__DEV__) {
  const {warn} = console
  console.warn = (...texts: unknown[]) => {
    if (!String(texts[0]).startsWith('Non-serializable values')) warn(...texts)
  }
}

export {}
