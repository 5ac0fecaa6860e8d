// Irregularities that are the same at every drawing: they hang on a place or on a number, not on chance.

const LATTICE = 25
const GOLDEN = (Math.sqrt(5) - 1) / 2

/** From 0 up to 1, for a whole number. */
export function hash01(number: number): number {
  let h = Math.imul(number, 0x9e3779b1)
  h = Math.imul(h ^ (h >>> 13), 0x85ebca77)
  return ((h ^ (h >>> 16)) & 4095) / 4096
}

/** From 0 up to 1, for a whole number. Those that follow each other are spread out: never are several of them alike. */
export const evenly01 = (number: number): number => (number * GOLDEN) % 1

/** From -0.5 to 0.5, changing smoothly over some millimetres. */
export function spatialNoise(x: number, y: number): number {
  const column = Math.floor(x / LATTICE)
  const row = Math.floor(y / LATTICE)
  const shareX = smooth(x / LATTICE - column)
  const shareY = smooth(y / LATTICE - row)
  const across = (row: number) => {
    const left = latticeValue(column, row)
    return left + (latticeValue(column + 1, row) - left) * shareX
  }
  const top = across(row)
  return top + (across(row + 1) - top) * shareY
}

const smooth = (share: number) => share * share * (3 - 2 * share)

function latticeValue(column: number, row: number): number {
  const h = Math.imul(column, 73856093) ^ Math.imul(row, 19349663)
  return ((Math.imul(h, 0x9e3779b1) ^ (h >>> 15)) & 1023) / 1024 - 0.5
}
