/** A quantity with its unit, as lines of purchases name it; nothing where it isn't known. */
export const counted = (label: string, count: number | null | undefined, unit: string) =>
  count != null && `${label}${count} ${unit}`
