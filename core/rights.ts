/** Somebody at work for an agent or a supplier. What he may do hangs on the id of his level. */
interface Worker {
  userLevel: {id: number}
}

const isOf = (worker: Worker | undefined, ...levels: number[]) =>
  worker !== undefined && levels.includes(worker.userLevel.id)

export const agentRights = (worker: Worker | undefined) => ({
  /** Sets the rules of attendance, and decides on leave and forgotten signs. */
  canManageAttendance: isOf(worker, 1, 2),
  /** Looks up the expenses of one colleague. */
  canFilterExpensesByPerson: isOf(worker, 1, 2, 4, 5),
  /** Approves and staffs orders, confirms their take bills, and gives stores a salesman. */
  canManageOrders: isOf(worker, 1, 2, 4, 5, 8),
  /** Writes the orders of visited stores on a page of his own. */
  isSalesman: isOf(worker, 3),
})

export const supplierRights = (worker: Worker | undefined) => ({
  canAddDealers: isOf(worker, 2),
  /** Hires for his own branch only. */
  isBoundToBranch: isOf(worker, 2, 3),
})
