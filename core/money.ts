/**
 * Rounds half up to two decimals as a person reads the number: 1.005 becomes 1.01, and so does a
 * product that the machine holds as 1.00499999999999989.
 */
const roundAsRead = (value: number) => Math.round(Number(`${value.toFixed(6)}e2`)) / 100

/** Quantities and amounts are counted in hundredths: what is left of 5.3 after 2.1 is 3.2. */
export const inHundredths = (value: number) => Number(value.toFixed(2))

export const addUp = (amounts: number[]) =>
  inHundredths(amounts.reduce((sum, amount) => sum + amount, 0))

/** What a store pays for goods of that price, of which it earns `share`: 0.23 of 0.25 at 0.1. */
export const merchantPriceOf = (price: number | string, share: number | string) =>
  inHundredths(Number(price) * (1 - Number(share)))

/** What others can earn of a price. */
export const [leastShare, mostShare] = [0.01, 0.99]
export const isShare = (rate: number) => rate >= leastShare && rate <= mostShare

/** What a line of goods costs; prints without trailing zeros. */
export const lineTotal = (count: number | string, price: number | string) =>
  roundAsRead(Number(count) * Number(price))

/** What lines of goods cost together: the sum of their rounded totals. */
export const totalOf = (lines: {count: number; price: number}[]) =>
  roundAsRead(lines.reduce((sum, {count, price}) => sum + lineTotal(count, price), 0))

/**
 * What a cart comes to, and what is ordered from it. Rounded once: two halves at 0.33 make 0.33, not
 * 0.34.
 */
export const cartTotal = (lines: {count: number; price: number}[]) =>
  roundAsRead(lines.reduce((sum, {count, price}) => sum + count * price, 0))

interface MoneyLook {
  /** "￥" unless the screen writes it another way. */
  sign?: string
  /** Two unless given; `null` shows the amount as the server sent it. */
  decimals?: number | null
  zero?: string
  missing?: string
}

/** An amount as a screen shows it. An amount that is no number counts as missing. */
export function money(amount: number | string | null | undefined, look: MoneyLook = {}): string {
  const {sign = '￥', decimals = 2, zero, missing = ''} = look
  if (amount == null || amount === '' || Number.isNaN(Number(amount))) return missing
  if (zero !== undefined && Number(amount) === 0) return zero
  const written = decimals === null ? String(amount) : Number(amount).toFixed(decimals)
  // What is left of 0.3 after 0.2 and 0.1 is a hair below zero.
  return sign + written.replace(/^-(?=[0.]+$)/, '')
}

/** Whether that is an amount as people type it, be it "12." or "007". */
export const isAmount = (typed: string) => /^\d+(\.\d{0,2})?$/.test(typed)

/** The same without needless zeros or point; never with an exponent. */
export const shortAmount = (typed: string) =>
  typed.replace(/^0+(?=\d)/, '').replace(/\.0*$|(\.\d*[1-9])0+$/, '$1')
