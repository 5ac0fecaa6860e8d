// Candy canes: slanting bands of sugar, one after another.
import { arc, corner, fused, k, type Node, type Piece, stacked } from '../../../drawing'
import { splineWay } from '../../../drawing/lines/spline'
import { placeOn, pointOff } from '../../../drawing/words/ways'
import { smallBow } from '../../../kits/ribbons'

/** From the end of its hook to its foot. */
const HOOK = splineWay(k`-40 -26, ${arc(20, 180, 360, 8, -20, -40)}, 0 -20, 0 62`, 1)

interface Stripes {
  readonly width: number
  readonly count: number
  /** The gap between two bands, as a share of their step. */
  readonly gap?: number
}

/** Each band lies further back on its left edge than on its right one. */
const stripes = ({ width, count, gap = 0.3 }: Stripes): Piece[] => {
  const step = 1 / count
  const lean = 0.55 * step
  const edge = (from: number, to: number, side: 1 | -1): Node[] =>
    Array.from({ length: 7 }, (_, i) => {
      const { point, out } = placeOn(HOOK, from + ((to - from) * i) / 6)
      const node = pointOff(point, out, (side * width) / 2)
      return i % 6 === 0 ? corner(node) : node
    })
  return Array.from({ length: count }, (_, i) => {
    const [from, to] = [i * step, (i + 1 - gap) * step]
    const first = i === 0 ? from : from - lean / 2
    const last = i === count - 1 ? 1 : to - lean / 2
    const near = i === 0 ? from : from + lean / 2
    const end = i === count - 1 ? 1 : to + lean / 2
    return k`${edge(near, end, 1)}, ${edge(first, last, -1).reverse()}`
  })
}

export const stripedCane = (): Piece[] => stripes({ width: 19, count: 9 })

/** With a bow round its stem. */
export const caneWithBow = (): Piece[] =>
  stacked([...stripes({ width: 19, count: 9 }), smallBow.at(0, 6, 0, 1.4)], { gap: 3.2 })

/** Two that cross under a bow. */
export const crossedCanes = (): Piece[] => {
  const cane = stripes({ width: 16, count: 9 }).map((piece) => piece.at(-4, 4, -32))
  return stacked([...cane.map((piece) => piece.mirrored()), ...cane, fused(smallBow.at(0, 26, 0, 1.6))], {
    gap: 3.2,
  })
}
