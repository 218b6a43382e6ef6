import {attendBaseParam} from '@/api/attendance'
import {useRecord} from '@/components/useRecord'
import {accept} from '@/core/reply'

/** When the working day begins and ends; empty while nobody has set it. */
export function useWorkTimes() {
  const {data} = useRecord(
    async () => accept(await attendBaseParam.getAgentAttendBaseParam({})) ?? {},
  )
  return {signInTime: '', signOutTime: '', ...data}
}
