import dayjs from 'dayjs'
import 'dayjs/locale/zh-cn'

/** Days and times travel as local text; no engine's own date parser ever sees them. */
export const dayText = (date: Date) => dayjs(date).format('YYYY-MM-DD')
export const monthText = (date: Date) => dayjs(date).format('YYYY-MM')
export const timeText = (date: Date) => dayjs(date).format('YYYY-MM-DD HH:mm:ss')

/** "2026年05月01日 星期五". */
export const weekdayText = (date: Date) => dayjs(date).locale('zh-cn').format('YYYY年MM月DD日 dddd')

/** "2026-05-01", with or without "08:30:00", as that local moment; anything else is undefined. */
export function parseDate(text: string | null | undefined): Date | undefined {
  const parts = text?.match(
    /^(\d{4})-(\d\d?)(?:-(\d\d?))?(?:[ T](\d\d?):([0-5]\d)(?::([0-5]\d))?)?$/,
  )
  if (!parts) return undefined
  const [year, month, day = 1, hour = 0, minute = 0, second = 0] = parts
    .slice(1)
    .map(part => (part === undefined ? undefined : Number(part)))
  const date = new Date(year!, month! - 1, day, hour, minute, second)
  // 30 February would be 2 March, and half past twenty-five the next morning.
  return date.getMonth() === month! - 1 && date.getDate() === day ? date : undefined
}

export const addDays = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days)

/** From the first of the month to today, as most sums are asked for. */
export function thisMonth() {
  const today = new Date()
  return {
    from: dayText(new Date(today.getFullYear(), today.getMonth(), 1)),
    to: dayText(today),
  }
}

/** The first day that any date picker of the app offers, and its last year. */
export const firstDay = new Date(2014, 0, 1)
export const lastYear = 2099
