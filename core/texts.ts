/** At most `length` units of a text, but no half emoji, with "..." where something is missing. */
export const cut = (text: string | null | undefined, length: number) =>
  text && text.length > length
    ? `${text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '')}...`
    : (text ?? '')

export const isPhone = (text: string) => /^1[3456789]\d{9}$/.test(text)

/** A phone number that only its owner recognises: 138****0001. */
export const maskPhone = (phone = '') => phone && `${phone.slice(0, 3)}****${phone.slice(7)}`
