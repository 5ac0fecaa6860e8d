// Leaves of straight edges.
import { both, each, half, k, type Piece, single, slot, spot, without } from '../../../drawing'
import { mapleLeafOutline } from '../../../kits/foliage'

const cut = (way: Piece, width = 3.2): Piece => slot(way, width)
/**
 * The way is given for the right side only; scaling x by -1 supplies its twin, so a vein that ends
 * in 28 -26 also ends in -28 -26.
 */
const pair = (way: Piece): Piece[] => [cut(way), cut(way.scaled(-1, 1))]

export const facetedLeaf = (): Piece =>
  half`0 -112, 13 -99, 24 -79, 30 -56, 24 -30, 14 -14, 3 -6, 3 14, 0 14`
    .straight()
    .holed(
      cut(k`0 -12, 0 -92`, 3),
      both(
        k`5 -24, 20 -32, 6 -36`.straight(),
        k`5 -44, 24 -56, 6 -58`.straight(),
        k`5 -66, 19 -80, 6 -80`.straight(),
      ),
    )
    .turned(30)

export const facetedMonstera = (): Piece => {
  const heart = half`0 -116, 9 -98, 36 -74, 54 -36, 52 4, 36 26, 16 22, 3 2, 3 46, 0 46`.straight()
  // Outer ends lie beyond the heart's edge, so a slit opens at the rim instead of leaving a closed
  // hole. Inner ends stop at x 14 or further out, which keeps the middle in one piece for single.
  const slits = [
    k`19 6, 53 33, 62 22, 21 1.5`,
    k`20 -15, 66 -9, 66 -20, 20 -20`,
    k`20 -37, 66 -44, 65 -55, 20 -42`,
    k`17 -59, 49 -81, 41 -91, 14 -64`,
  ]
  const holes = [
    k`8 -5, 14 -9, 20 -5, 14 -1`,
    k`8 -27, 14 -31, 20 -28, 14 -24`,
    k`7 -50, 13 -55, 18 -53, 12 -48`,
  ]
  return single(without(heart, ...both(slits.map((slit) => slit.straight()))))
    .holed(both(holes.map((hole) => hole.straight())))
    .turned(14)
}

export const facetedMaple = (): Piece => {
  // Dropping the smooth nodes leaves the corners to be joined by straight lines. Nodes on the axis
  // stay even when smooth, but the test is for exactly 0, so they must not be shifted sideways
  // before it.
  const corners = mapleLeafOutline().nodes.filter(({ x, corner }) => corner || x === 0)
  return k`${corners}`.straight().holed(cut(k`0 -12, 0 -42`), pair(k`6.5 -8.5, 28 -26`))
}

export const facetedGinkgo = (): Piece => {
  const on = (degrees: number, distance: number) => spot(distance, degrees, 0, -44)
  const rim = each(
    [
      [-152, 30],
      [-150, 54],
      [-128, 60],
      [-104, 60],
      [-92, 40],
      [-88, 40],
      [-76, 60],
      [-52, 60],
      [-30, 54],
      [-28, 30],
    ],
    ([degrees, distance]) => on(degrees, distance),
  )
  // The angle is narrower at the outer end, yet the window widens outwards: 2.2 degrees either way
  // at distance 50 is about 3.8 across, 3 degrees at 22 about 2.3.
  const windows = each([-140, -118, -62, -40], (degrees) =>
    k`${[on(degrees - 2.2, 50), on(degrees + 2.2, 50), on(degrees + 3, 22), on(degrees - 3, 22)]}`.straight(),
  )
  return k`-2 0, -2 -42, ${rim}, 2 -42, 2 0`.straight().holed(windows).turned(-4)
}

export const facetedFern = (): Piece => {
  const right = Array.from({ length: 7 }, (_, i) => {
    const [y, length] = [-8 - 15 * i, [26, 36, 40, 36, 30, 23, 15][i]]
    return k`2.6 ${y - 11}, ${length - 2} ${y - 0.55 * length - 6}, ${length} ${y - 0.55 * length},
      2.6 ${y}`.nodes
  })
  // Parts are built from the foot upwards, but the outline runs down from the tip. Reversing
  // before flat() turns only the order of the parts; the four nodes within each already run
  // downwards.
  return half`0 -128, ${right.reverse().flat()}, 2.6 20, 0 20`.straight().turned(24)
}

export const facetedOak = (): Piece =>
  half`0 -116, 12 -110, 16 -97, 8 -85, 9 -78, 21 -88, 34 -83, 36 -69, 26 -60, 10 -57, 11 -49, 25 -56, 40 -50,
    41 -35, 30 -27, 11 -27, 11 -20, 20 -23, 27 -14, 20 -4, 3 0, 3 26, 0 26`
    .straight()
    .holed(cut(k`0 -10, 0 -98`, 3.4), pair(k`7 -66, 25 -75`), pair(k`7 -34, 29 -43`))
    .turned(20)
