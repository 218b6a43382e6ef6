/** One of a few things to choose from: what the user reads and what the screen keeps. */
export interface Choice<Value = string | number> {
  label: string
  value: Value
}

/** The choices that a table of codes offers, in the order of the codes; each is known by its code as a text. */
export const choicesOf = (texts: Readonly<Record<number, string>>): Choice<string>[] =>
  Object.entries(texts).map(([value, label]) => ({label, value}))
