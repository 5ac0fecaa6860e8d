// Lists of numbers to work in. A typed array takes longer to make than a small outline takes to be laid over another: each
// list serves one outline after the other, and grows where one needs more room.

type Numbers = Int32Array | Float64Array

/** The list itself, or a longer one that begins with the same numbers. */
export function withRoom<List extends Numbers>(list: List, count: number): List {
  if (count <= list.length) return list
  const longer = new (list.constructor as new (length: number) => List)(Math.max(count, list.length * 2))
  longer.set(list)
  return longer
}

/** Enough for most outlines. */
export const USUAL_ROOM = 1024
