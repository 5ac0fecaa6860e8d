// Leaves of straight edges.
import { both, each, half, k, type Node, type Piece, slot, spot } from '../../../drawing'
import { mapleLeafOutline } from '../../../kits/foliage'

const cut = (way: Piece, width = 3.2): Piece => slot(way, width)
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
  const on = (turn: number, distance: number) => spot(distance, turn - 90, 0, -50)
  const rim = (turn: number) => 56 - 10 * (Math.abs(turn) / 180) ** 3 * (Math.abs(turn) > 150 ? 1.6 : 1)
  const corners = [-168, -152, -122, -88, -52, -18, 0, 18, 52, 88, 122, 152, 168]
  const slits = [-140, -105, -70, -36, 36, 70, 105, 140]
  const nodes = corners.flatMap((turn, i): Node[] => {
    const before = slits.filter((slit) => slit < turn && slit > (corners[i - 1] ?? -180))
    const cuts = before.flatMap((slit) => {
      const [far, open] = [rim(slit), (2.4 / rim(slit)) * (180 / Math.PI)]
      return [
        on(slit - open, far),
        on(slit - 2.2 * open, far / 2),
        on(slit + 2.2 * open, far / 2),
        on(slit + open, far),
      ]
    })
    return [...cuts, on(turn, rim(turn) + (turn === 0 ? 12 : 0))]
  })
  const windows = each([-88, -52, 52, 88], (turn) => {
    const { x, y } = on(turn, 17)
    return k`5 0, 0 2.4, -5 0, 0 -2.4`.straight().at(x, y, turn - 90)
  })
  return k`-3 22, -3 -18, ${nodes}, 3 -18, 3 22`.straight().holed(windows).turned(14)
}

export const facetedMaple = (): Piece => {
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
  return half`0 -128, ${right.reverse().flat()}, 2.6 20, 0 20`.straight().turned(24)
}

export const facetedOak = (): Piece =>
  half`0 -108, 9 -105, 14 -94, 7 -86, 19 -83, 24 -74, 9 -66, 24 -63, 29 -53, 10 -44, 23 -41, 28 -31, 9 -22,
    15 -20, 18 -12, 5 -6, 6 0, 2.5 2, 2.5 14, 0 14`
    .straight()
    .holed(cut(k`0 -6, 0 -90`, 3), pair(k`5 -52, 17 -60`), pair(k`5 -30, 18 -38`))
    .turned(22)
