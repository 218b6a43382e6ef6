/**
 * The fields of a kept record that a view sends. It names each of them, so that what is kept beside
 * them, now or later, reaches no client.
 */
export const pick = <Kept extends object, Field extends keyof Kept>(
  record: Kept,
  ...fields: Field[]
) => Object.fromEntries(fields.map(field => [field, record[field]])) as Pick<Kept, Field>
