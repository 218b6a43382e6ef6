/** Colours, gaps, type sizes and corners: the app's look in one place. */
export const color = {
  brand: 'red',
  price: '#e60000',
  link: '#006fd6',
  ok: '#08873f',
  warn: '#cc5500',
  text: '#262626',
  soft: '#595959',
  faint: '#707070',
  hint: '#8c8c8c',
  line: '#eee',
  page: '#f5f5f5',
  card: '#fff',
  /** The ground of a locked line. */
  locked: '#faf0e6',
  veil: 'rgba(0,0,0,0.45)',
  toast: 'rgba(0,0,0,0.78)',
} as const

export const gap = {xs: 4, s: 8, m: 12, l: 16, xl: 24} as const

export const font = {xs: 11, s: 12, m: 14, l: 16, xl: 18, xxl: 22} as const

export const radius = {s: 4, m: 8, l: 12, round: 999} as const
