/**
 * For the button of a window that asks for something. The window closes once what the button has
 * started is done: until the server has said yes, what was typed stays. `false` keeps it open.
 */
export async function closeAfter(result: unknown, close: () => void) {
  const isDone = result instanceof Promise ? await result : result
  if (isDone !== false) close()
}
