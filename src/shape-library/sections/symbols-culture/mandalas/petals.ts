// What mandalas are made of: lobed rims, and rings of petals and dots cut into them.
import { around, corner, k, type Node, type Piece, spot } from '../../../drawing'
import { mandalaPen } from '../../../kits/pens'

interface Lobe {
  /** How far out it reaches. */
  readonly to: number
  readonly isRound?: boolean
  readonly width?: number
  /** By how many degrees its tip leans. */
  readonly tilt?: number
}

/** How far up and how far aside the nodes of a lobe's flank lie. */
const POINTED = [
  [0.45, 0.62],
  [0.8, 0.36],
] as const
const ROUND = [
  [0.5, 0.78],
  [0.88, 0.5],
] as const

/** So many lobes on a circle, the first on top; lobes of two kinds take turns. */
export function lobes(count: number, foot: number, ...kinds: readonly Lobe[]): Piece {
  const nodes = Array.from({ length: count }, (_, i) => {
    const degrees = (360 * i) / count - 90
    return [
      corner(spot(foot, degrees - 180 / count)),
      ...lobe(degrees, 180 / count, foot, kinds[i % kinds.length]),
    ]
  })
  return k`${nodes.flat()}`
}

/** One lobe without its foot, half as wide as `reach` degrees. */
export function lobe(
  degrees: number,
  reach: number,
  foot: number,
  { to, isRound, width = 1, tilt = 0 }: Lobe,
): Node[] {
  const flank = (side: 1 | -1) =>
    (isRound ? ROUND : POINTED).map(([up, aside]) =>
      spot(foot + up * (to - foot), degrees + side * aside * reach * width + up * tilt),
    )
  const tip = spot(to, degrees + tilt)
  return [...flank(-1), isRound ? tip : corner(tip), ...flank(1).reverse()]
}

/** It starts at the origin and points to the right; its foot is soft. */
export const petal = (length: number, width: number, isBlunt = false): Piece => {
  const outline = k`0 0, 0.12 0.36, 0.4 0.5, 0.72 0.34,
    ${[isBlunt ? { x: 1, y: 0 } : corner({ x: 1, y: 0 })]}, 0.72 -0.34, 0.4 -0.5, 0.12 -0.36`
  return outline.scaled(length, width)
}

const { dot } = mandalaPen

export const petals = (count: number, radius: number, length: number, width: number, first = -90): Piece[] =>
  around(count, petal(length, width), { radius, first })

/** They point to the middle. */
export const inwardPetals = (count: number, radius: number, length: number, width: number): Piece[] =>
  around(count, petal(length, width).turned(180), { radius })

export const dots = (count: number, radius: number, size: number, first = -90): Piece[] =>
  around(count, dot(0, 0, size), { radius, first })

export const middle = (size: number): Piece => dot(0, 0, size)

/** A small flower of petals round a dot. */
export const flower = (
  x: number,
  y: number,
  count: number,
  [length, width]: readonly [number, number],
  eye: number,
): Piece[] => [...petals(count, 6.4, length, width), middle(eye)].map((piece) => piece.at(x, y))
