import {useEffect, useRef, useState} from 'react'
import {networkError, toast} from '@/core/dialogs'
import {Lost} from '@/core/reply'

/**
 * The answer to the newest question, for searches that run while one types or moves: a late answer
 * to an older question is dropped, a lost one leaves what was there.
 */
export function useNewest<Question, Answer>(
  ask: (question: Question) => Promise<Answer>,
  start: Answer,
) {
  const [answer, setAnswer] = useState(start)
  const newest = useRef(0)
  useEffect(() => () => void (newest.current = 0), [])

  const put = async (question: Question) => {
    const turn = (newest.current += 1)
    try {
      const next = await ask(question)
      if (turn === newest.current) setAnswer(next)
    } catch (error) {
      if (!(error instanceof Lost)) throw error
      if (turn === newest.current) toast.fail(networkError)
    }
  }
  return [answer, put] as const
}
