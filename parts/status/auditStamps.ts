import {storedImage} from '@/components/remoteImages'
import {type For, ReserveStatus} from '@/core/codes'

/** How far an audit has come, as a stamp on rows. Posts count their audits by the same codes. */
export const auditStamps: For<typeof ReserveStatus, {uri: string}> = {
  [ReserveStatus.draft]: storedImage('feast/appen-audit-icon-style1.png'),
  [ReserveStatus.inAudit]: storedImage('feast/auditing-icon-style1.png'),
  [ReserveStatus.approved]: storedImage('feast/audit-pass-icon-style1.png'),
  [ReserveStatus.rejected]: storedImage('feast/audit-reject-icon-style1.png'),
}
