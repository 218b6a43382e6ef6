import {addDays} from '@/core/dates'

/** A moment of a working day that lies so many days back, for sample data. */
export function daysAgo(days: number): Date {
  const time = addDays(new Date(), -days)
  time.setHours(8 + (days % 9), (days * 17) % 60, (days * 29) % 60)
  return time
}
