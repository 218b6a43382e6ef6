/** One of a few things to choose from: what the user reads and what the screen keeps. */
export interface Choice<Value = string | number> {
  label: string
  value: Value
}
