import {useState} from 'react'
import type {FoundCook} from '@/api/feast'
import {useAction} from '@/components/useAction'
import {toast} from '@/core/dialogs'
import {run} from '@/models/run'
import {settleAccount} from '@/models/settleAccount'

/** A chef's phone number as it is typed, and who answers to it once that has been checked. */
export function useChefCheck() {
  const [cellphone, setCellphone] = useState('')
  const [found, setFound] = useState<FoundCook & {cellphone: string}>()
  const [isShown, setShown] = useState(false)

  const check = useAction(
    async () => {
      setFound(undefined)
      const payload = {cellphone}
      const chef = await run(settleAccount).getchefinfo(payload)
      setFound({...chef, cellphone})
      setShown(true)
    },
    {loading: false, refused: () => toast.info('厨师校验失败', 2)},
  )
  return {
    cellphone,
    setCellphone(text: string) {
      setCellphone(text)
      setShown(false)
    },
    check,
    /** Undefined once the number has been changed after the check. */
    chef: found?.cellphone === cellphone ? found : undefined,
    isShown,
    hide: () => setShown(false),
  }
}
