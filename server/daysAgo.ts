import {addDays} from '@/core/dates'

export const at = (day: Date, hour: number, minute: number) =>
  new Date(day.getFullYear(), day.getMonth(), day.getDate(), hour, minute, (minute * 7 + 19) % 60)

/** What has happened is never still to come. */
const byNow = (time: Date) => new Date(Math.min(time.getTime(), Date.now()))

/** Some moment in the working hours of a day, for sample data: another one each turn. */
export function atWork(day: Date, turn: number): Date {
  const time = new Date(day)
  time.setHours(8 + ((turn * 5 + 1) % 11), (turn * 17 + 23) % 60, (turn * 29 + 41) % 60)
  return byNow(time)
}

export const daysAgo = (days: number) => atWork(addDays(new Date(), -days), days)

/** So many days after something else has happened. */
export const daysAfter = (time: Date, days: number) =>
  atWork(addDays(time, days), 2 * time.getMinutes() + days)
