import {addDays} from '@/core/dates'

export const at = (day: Date, hour: number, minute: number) =>
  new Date(day.getFullYear(), day.getMonth(), day.getDate(), hour, minute, (minute * 7) % 60)

/** What has happened is never still to come. */
const byNow = (time: Date) => new Date(Math.min(time.getTime(), Date.now()))

/** A moment of a working day that lies so many days back, for sample data. */
export function daysAgo(days: number): Date {
  const time = addDays(new Date(), -days)
  time.setHours(8 + (days % 9), (days * 17) % 60, (days * 29) % 60)
  return byNow(time)
}

/** So many days after something else has happened, also in working hours. */
export function daysAfter(time: Date, days: number): Date {
  const later = addDays(time, days)
  const minute = time.getMinutes()
  later.setHours(8 + ((minute + days) % 9), (minute * 7) % 60, (minute * 11) % 60)
  return byNow(later)
}
