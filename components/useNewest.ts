import {useEffect, useRef, useState} from 'react'
import {networkError, toast} from '@/core/dialogs'

/**
 * The answer to the newest question, for searches that run while one types or moves: a late answer
 * to an older question is dropped, a lost one leaves what was there and can be asked for again.
 */
export function useNewest<Question, Answer>(
  ask: (question: Question) => Promise<Answer>,
  start: Answer,
  /**
   * For sums over a list: the old sums disappear with a new question, and a lost answer shows no
   * message.
   */
  {areSums = false} = {},
) {
  const [answer, setAnswer] = useState(start)
  const [lost, setLost] = useState<Question>()
  const newest = useRef(0)
  useEffect(() => () => void (newest.current = 0), [])

  const put = async (question: Question) => {
    const turn = (newest.current += 1)
    setLost(undefined)
    if (areSums) setAnswer(start)
    try {
      const next = await ask(question)
      if (turn === newest.current) setAnswer(next)
    } catch {
      if (areSums || turn !== newest.current) return
      toast.fail(networkError)
      setLost(question)
    }
  }
  const retry = lost === undefined ? undefined : () => void put(lost)
  return [answer, put, retry] as const
}
