import {attendBaseParam} from '@/api/attendance'
import {useRecord} from '@/components/useRecord'

/** When the working day begins and ends; empty while nobody has set it. */
export function useWorkTimes() {
  const {data} = useRecord(async () => (await attendBaseParam.getAgentAttendBaseParam({})) ?? {})
  return {signInTime: '', signOutTime: '', ...data}
}
