/** The same rows, but for the one with that id: it gets other fields. */
export const withFields = <Row extends {id: unknown}>(
  rows: Row[],
  id: Row['id'],
  fields: Partial<Row> | ((row: Row) => Partial<Row>),
): Row[] =>
  rows.map(row =>
    row.id === id ? {...row, ...(typeof fields === 'function' ? fields(row) : fields)} : row,
  )
