import {billStatus, feeTypeMap} from '@/api/fee'
import {money} from '@/core/money'
import type {DeskSection} from '../desk'
import {auditBill, feeBills, sumOfEntries} from './records'

export const feeDesk: DeskSection = {
  title: '费用单审核',
  items: world =>
    feeBills(world)
      .filter(({status}) => status === billStatus.inAudit)
      .map(bill => ({
        text: `${bill.billNo} ${feeTypeMap[bill.feeType]} ${bill.employee.username} ${money(sumOfEntries(bill.entries))}`,
        actions: {
          通过: () => void auditBill(bill, billStatus.approved),
          拒绝: () => void auditBill(bill, billStatus.rejected),
        },
      })),
}
