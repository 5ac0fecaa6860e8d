// The grid of PCS files is coarser than ours: sixths of a millimetre against tenths.

/** A place of the file in tenths of a millimetre. */
export const placeOnGrid = (sixths: number) => Math.round((sixths * 5) / 3)

/**
 * Brings places to the grid of the file. A design that was read from such a file lies on that grid, but moved by up to
 * two tenths when it was centred: then the grid moves along, so that every stitch keeps its length.
 */
export function onGrid(places: ArrayLike<number>): (place: number) => number {
  const moved = [0, 1, -1, 2, -2].find((by) => liesOnGrid(places, by)) ?? 0
  const start = toSixths(moved)
  return (place) => start + toSixths(place - moved)
}

const toSixths = (tenths: number) => Math.round((tenths * 3) / 5)

function liesOnGrid(places: ArrayLike<number>, moved: number): boolean {
  for (let i = 0; i < places.length; i++) {
    if (placeOnGrid(toSixths(places[i] - moved)) !== places[i] - moved) return false
  }
  return true
}
