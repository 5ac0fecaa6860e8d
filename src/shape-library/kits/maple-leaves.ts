// Maple leaves, plain enough to be sewn small.
import { corner, k, type Node, type Piece, slot, spot } from '../drawing'

/** Where each lobe points, and its share of the radius. */
const LOBES = [
  [-112, 0.62],
  [-56, 0.9],
  [0, 1],
  [56, 0.9],
  [112, 0.62],
]

/** Five slender lobes round the origin, one of them up, on a short stalk. */
export const mapleLeaf = (radius: number): Piece => {
  const lobes = LOBES.flatMap(([turn, size], i): Node[] => {
    const at = (share: number, aside: number) => spot(share * size * radius, turn + aside - 90)
    const tip = [at(0.6, -23), at(0.84, -14), corner(at(1, 0)), at(0.84, 14), at(0.6, 23)]
    return i < 4 ? [...tip, corner(spot(0.48 * radius, turn - 62))] : tip
  })
  const [top, foot] = [0.3 * radius, 0.75 * radius]
  return k`-1.7 ${foot} c, -1.7 ${top} c, ${lobes}, 1.7 ${top} c, 1.7 ${foot} c`
}

/** Right halves of broader blades, from beside the tip to beside the stalk. */
const TOOTHED = k`0.13 -0.7 c, 0.3 -0.76 c, 0.24 -0.34 c, 0.48 -0.58 c, 0.55 -0.44 c, 0.9 -0.5 c,
  0.78 -0.22 c, 0.96 -0.08 c, 0.5 0.26 c, 0.56 0.42 c, 0.14 0.34 c`
const PLAIN = k`0.2 -0.66, 0.27 -0.42 c, 0.5 -0.56, 0.94 -0.6 c, 0.84 -0.34, 0.6 -0.06 c, 0.72 0.08,
  0.84 0.28 c, 0.5 0.34, 0.16 0.28`

/** On a long stalk whose foot stands on the origin. */
const stalked = (edge: Piece, radius: number, stalk: number, half: number): Piece => {
  const right = edge.at(0, 0, 0, radius).at(0, -stalk - 0.12 * radius)
  const left = right.scaled(-1, 1).nodes.toReversed()
  return k`${-half} 0 c, ${-half} ${-stalk} c, ${left}, 0 ${-stalk - 1.12 * radius} c, ${right},
    ${half} ${-stalk} c, ${half} 0 c`
}

/** Toothed, with its three veins. */
export const veinedMaple = (radius: number, stalk: number, width = 2.8): Piece => {
  const veins = [k`0 -0.3, 0 -0.54`, k`-0.22 -0.08, -0.5 -0.26`, k`0.22 -0.08, 0.5 -0.26`]
  return stalked(TOOTHED, radius, stalk, 1.8).holed(
    veins.map((vein) => slot(vein.scaled(radius).at(0, -stalk - 0.12 * radius), width)),
  )
}

/** Without teeth; the middle of its blade is on the origin. */
export const fallenMaple = (radius: number, stalk = 0.42 * radius): Piece =>
  stalked(PLAIN, radius, stalk, 1.8).at(0, stalk + 0.12 * radius)
