// Bees of straight edges.
import { both, half, k, type Piece, strip } from '../../../drawing'
import { comb, hexagon, rowsOfCells } from '../../../kits/honeycomb'

/**
 * A V that points down, of the same thickness measured straight down throughout. chevron(4, 10)
 * has its upper edge from -10 4 through 0 10 to 10 4, and its lower edge 4.6 beneath; the lowest
 * point is y + dip + thick, here 14.6.
 */
const chevron = (y: number, reach: number, thick = 4.6, dip = 6): Piece =>
  k`${-reach} ${y}, 0 ${y + dip}, ${reach} ${y}, ${reach} ${y + thick}, 0 ${y + dip + thick},
    ${-reach} ${y + thick}`

export const faceted = (): Piece =>
  half`0 -47, 2.6 -47, 9 -59.6, 15.5 -64.5, 17.6 -61, 12 -56, 5.4 -46, 9 -40, 8.4 -34, 4.5 -29.5, 60 -55,
    58 -40, 50 -31, 29 -24, 50 -15, 46 -6, 36 -3, 11 -9, 6 -3, 15.5 12, 13 30, 0 51`
    .straight()
    .holed(
      both(k`21 -29.5, 52 -47, 48.5 -35.5, 30 -28.5`, k`27 -18.5, 43 -14, 36 -8.5, 20 -11`),
      chevron(4, 10),
      chevron(16.5, 10.5),
      chevron(29, 7.5, 4.4, 5),
    )

/**
 * The hexagon is solid and the bee consists only of holes in it. The last stripe ends at 19 + 6 +
 * 5 = 30 and the sting starts at 32, so a bridge of 2 is left between them.
 */
export const inHexagon = (): Piece =>
  hexagon(64)
    .straight()
    .holed(
      hexagon(7).at(0, -30, 30),
      both(k`6.5 -19, 14 -40, 28 -44, 36 -33, 12 -14`),
      chevron(-9, 12, 5, 5),
      chevron(5, 13, 5.2, 6),
      chevron(19, 10.5, 5, 6),
      k`-6.5 32, 6.5 32, 0 43`,
    )

/** Its wings are cells of a comb. */
export const hexagonWings = (): Piece[] => {
  // The rim is 8 of the radius whatever the size, 26 around 18 and 17 around 9, so a radius must
  // be above 8. The hole is cut before at(), so it turns and moves with its cell.
  const wing = (x: number, y: number, radius: number, degrees: number) =>
    hexagon(radius)
      .straight()
      .holed(hexagon(radius - 8))
      .at(x, y, degrees)
  // both() adds lists among the single pieces, and flat() makes one list of them.
  return [
    half`0 -52, 7 -50, 11 -43, 8 -36, 15 -28, 16 -14, 8 -5, 16 4, 19 18, 15 34, 7 48, 0 62`
      .straight()
      .holed(chevron(8, 11, 5.4, 5), chevron(21, 11, 5.4, 5), chevron(34, 7, 5, 4)),
    both(wing(43, -32, 26, 24), wing(38, 11, 17, 24)),
    both(strip(4.6, k`4 -48, 11 -62, 22 -68`).straight()),
  ].flat()
}

export const combCorner = (): Piece => {
  // Each row starts at cell 0 and ends one cell sooner than the row before, from 5 down to 0,
  // which gives the stepped corner. The written return type keeps each row a pair.
  const rows = [5, 4, 3, 2, 1, 0].map((last): [number, number] => [0, last])
  const { outline, windows } = comb(rowsOfCells(rows), 10, 0, 0, 1)
  return outline.straight().holed(windows)
}
