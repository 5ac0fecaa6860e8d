// Petals, and the outlines that they make round the middle of a flower. A petal lies along the x axis and points right.
import { corner, fused, half, k, type Node, type Piece, slot, spot, stroke } from '../drawing'

interface PetalShape {
  /** Where it is widest, as a share of its length. */
  readonly widest?: number
  /** Half its width at the root. */
  readonly root?: number
  readonly tip?: 'round' | 'point' | 'notch' | 'square'
  /** How wide it still is below the tip, as a share of its half width. */
  readonly shoulder?: number
  /** How deep a notched tip is. */
  readonly notch?: number
}

const SHOULDER = { round: 0.72, point: 0.55, notch: 0.85, square: 0.85 }

/** A petal from one distance to another. Its root is open: the outline of the flower closes it. */
export function petal(from: number, to: number, halfWidth: number, shape: PetalShape = {}): Piece {
  const { widest = 0.6, root = 0.6 * halfWidth, tip = 'round', shoulder = SHOULDER[tip] } = shape
  const length = to - from
  const { notch = 0.2 * length } = shape
  const tips = {
    point: k`${to} 0 c`,
    round: k`${to} 0`,
    square: k`${to} ${-0.62 * halfWidth} c, ${to} ${0.62 * halfWidth} c`,
    notch: k`${to - 0.6} ${-0.5 * halfWidth}, ${to} ${-0.36 * halfWidth},
      ${to - 0.45 * notch} ${-0.15 * halfWidth}, ${to - notch} 0 c, ${to - 0.45 * notch} ${0.15 * halfWidth},
      ${to} ${0.36 * halfWidth}, ${to - 0.6} ${0.5 * halfWidth}`,
  }
  const below = from + (tip === 'point' ? 0.84 : 0.9) * length
  const side = k`${from + 0.18 * length} ${root}, ${from + widest * length} ${halfWidth},
    ${below} ${shoulder * halfWidth}`
  return k`${side.scaled(1, -1)}, ${tips[tip]}, ${side.nodes.toReversed()}`
}

type Each<Value> = Value | ((index: number) => Value)
const ofEach = <Value extends number | Piece>(value: Each<Value>, index: number): Value =>
  typeof value === 'function' ? value(index) : value

/** The outline of a flower: so many petals, and between them corners at a distance from the middle. */
export const blossom = (count: number, dip: Each<number>, drawn: Each<Piece>, first = -90): Piece =>
  k`${Array.from({ length: count }, (_, i): Node[] => {
    const degrees = first + (360 * i) / count
    return [corner(spot(ofEach(dip, i), degrees - 180 / count)), ...ofEach(drawn, i).turned(degrees)]
  }).flat()}`

/** A petal by the angles and distances between which it lies. */
interface PetalSector {
  readonly from: number
  readonly to: number
  readonly inner: number
  readonly outer: number
  /** Its shares of the way from one angle to the other, and of the way outwards. */
  readonly profile: Piece
}

export const sectorProfiles = {
  round: k`0.1 0.32, 0.12 0.66, 0.27 0.92, 0.5 1, 0.73 0.92, 0.88 0.66, 0.9 0.32`,
  wide: k`0.05 0.36, 0.08 0.7, 0.24 0.94, 0.5 1, 0.76 0.94, 0.92 0.7, 0.95 0.36`,
  broad: k`0.06 0.34, 0.04 0.7, 0.15 0.92, 0.36 1, 0.64 1, 0.85 0.92, 0.96 0.7, 0.94 0.34`,
  pinwheel: k`0.06 0.36, 0.07 0.7, 0.21 0.93, 0.46 1, 0.67 0.92, 0.82 0.76, 0.92 0.5, 0.96 0.24`,
  lance: k`0.16 0.3, 0.15 0.5, 0.22 0.64, 0.37 0.83, 0.5 1 c, 0.63 0.83, 0.78 0.64, 0.85 0.5, 0.84 0.3`,
  pointed: k`0.12 0.3, 0.16 0.56, 0.36 0.81, 0.5 1 c, 0.64 0.81, 0.84 0.56, 0.88 0.3`,
  floret: k`0.22 0.28, 0.19 0.62, 0.31 0.91, 0.5 1, 0.69 0.91, 0.81 0.62, 0.78 0.28`,
}

/** The outline of a flower whose petals differ in size. */
export const sectorPetals = (petals: readonly PetalSector[]): Piece =>
  k`${petals.flatMap(({ from, to, inner, outer, profile }): Node[] => [
    corner(spot(inner, from)),
    ...profile.moved(({ x, y }) => spot(inner + y * (outer - inner), from + x * (to - from))),
  ])}`

/** The same petal all round. */
export const evenPetals = (
  count: number,
  inner: number,
  outer: number,
  profile: Piece,
  first = -90,
): PetalSector[] =>
  Array.from({ length: count }, (_, i) => {
    const from = first + (360 * i) / count
    return { from, to: from + 360 / count, inner, outer, profile }
  })

/** A way that winds about the origin, from one distance to another. */
export const spiral = (from: number, to: number, first: number, turns: number, count: number): Piece =>
  k`${Array.from({ length: count }, (_, i) => {
    const share = i / (count - 1)
    return spot(from + (to - from) * share, first + 360 * turns * share)
  })}`

/** A stroke that stays thin and ends in a round head, as a piece or as a hole. */
export const stamen = (way: Iterable<Node>, thin = 2.2, head = 3.6): Piece =>
  stroke((share) => thin + (head - thin) * share ** 2, way, 'butt', 'round')

/** The outline of an open rose seen from above: five broad petals with a small point each. */
export const openRose = (radius = 66, first = -90): Piece =>
  blossom(5, 44, k`43 -28, 53 -30, 60 -22, 63 -12, 66 0 c, 63 12, 60 22, 53 30, 43 28`, first).scaled(
    radius / 66,
  )

/** A way whose points are written as their distance and their angle from the origin. */
export const radial = (way: Piece): Piece => way.moved(({ x, y }) => spot(x, y))

/** A rose seen from the side, with its calyx. */
export const roseBloom = fused(
  half`0 -70, 10 -68, 18 -60, 21 -49 c, 28 -54, 36 -52 c, 37 -34, 28 -14, 14 -2, 0 2`,
  half`0 -6, 12 -2, 25 12 c, 13 9, 6 10, 0 14`,
).holed(slot(k`-24 -38, -12 -30, 0 -28, 12 -30, 24 -38`, 4), slot(k`-10 -48, -7 -57, 2 -60, 9 -54, 7 -46`, 4))
