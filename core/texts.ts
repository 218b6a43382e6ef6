/** At most `length` units of a text, with "..." where something is missing. */
export const cut = (text: string | null | undefined, length: number) =>
  text && text.length > length ? `${text.slice(0, length)}...` : (text ?? '')

export const isPhone = (text: string) => /^1[3456789]\d{9}$/.test(text)
