// Bees of straight edges.
import { both, half, k, type Piece } from '../../../drawing'
import { comb, hexagon, rowsOfCells } from '../../../kits/honeycomb'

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

export const hexagonWings = (): Piece[] => {
  const wing = (x: number, y: number, radius: number) =>
    hexagon(radius)
      .straight()
      .holed(hexagon(radius - 6.5))
      .at(x, y, 30)
  return [
    half`0 -40, 6 -38, 9 -32, 8 -25, 11 -20, 12 -8, 6 -4, 13 6, 13.4 20, 9 34, 0 46`
      .straight()
      .holed(chevron(8, 8, 4.4, 4), chevron(20, 8, 4.4, 4), chevron(30.5, 4.2, 4.2, 3)),
    both(wing(35, -27, 21), wing(31, 6, 14)),
    both(k`1.5 -39, 8 -52.5, 16.5 -57.5, 18.5 -53.5, 11.5 -48.5, 6 -37`.straight()),
  ].flat()
}

export const combCorner = (): Piece => {
  const rows = [5, 4, 3, 2, 1, 0].map((last): [number, number] => [0, last])
  const { outline, windows } = comb(rowsOfCells(rows), 10, 0, 0, 1)
  return outline.straight().holed(windows)
}
