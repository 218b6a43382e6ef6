/** All that one platform knows, in memory. Each area declares what it keeps there as a share. */
export type World = Map<Share<unknown>, unknown>

/** `posts(world)` reads a share. Lists and maps are changed in place. */
export type Share<Value> = (world: World) => Value

export const createWorld = (): World => new Map()

/** Declares a share by what it is before anything has happened. */
export function share<Value>(begin: () => Value): Share<Value> {
  const read: Share<Value> = world => {
    if (!world.has(read)) world.set(read, begin())
    return world.get(read) as Value
  }
  return read
}

export function takeOut<Row>(rows: Row[], gone: Row[]) {
  rows.splice(0, rows.length, ...rows.filter(row => !gone.includes(row)))
}

/** Nothing gets the id of a record that has gone: orders and links may still name that. */
export const newId = () => crypto.randomUUID().replaceAll('-', '')
