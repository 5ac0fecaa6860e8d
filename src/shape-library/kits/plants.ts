// Leaves, flowers and pots of straight edges. What grows stands on the origin and points up.
import { radians } from '../../shared/geometry/angle'
import type { Point } from '../../shared/geometry/point'
import { around, disc, fused, half, k, lens, type Piece, placed, rect, stroke, trapezoid } from '../drawing'

/** A pointed leaf; it is widest at a share of its length. */
export const leaf = (length: number, width: number, waist = 0.5): Piece => {
  const edge = (side: 1 | -1) => (_: unknown, i: number) => {
    const share = side < 0 ? i / 6 : 1 - i / 6
    const full = share < waist ? share / waist : (1 - share) / (1 - waist)
    return { x: (side * width * Math.sin(radians(90 * full))) / 2, y: -length * share }
  }
  return k`${Array.from({ length: 6 }, edge(-1))}, ${Array.from({ length: 6 }, edge(1))}`
}

/** A flower of curves with an open middle, in one piece. */
export const flower = (x: number, y: number, radius: number, petals: number): Piece => {
  const width = 60 * Math.min(0.43, 2 / petals)
  const petal = k`4 0 c, 24 ${-0.8 * width}, 44 ${-width}, 57 ${-0.55 * width}, 60 0, 57 ${0.55 * width},
    44 ${width},
    24 ${0.8 * width}`
  return fused(around(petals, petal), disc(22, 20))
    .holed(disc(13, 16))
    .at(x, y, 0, radius / 60)
}

/** A flowerpot with its rim. */
export const pot = (x: number, y: number, top: number, foot: number, down: number): Piece[] => {
  const rim = 0.16 * down + 0.05
  return [
    trapezoid(0.96 * top, foot, down - 0.6 * rim).at(x, y + 0.6 * rim),
    rect(1.06 * top, rim)
      .chamfered(0.55 * rim)
      .at(x, y + rim - down),
  ]
}

const MAPLE = half`0 -0.95, 0.15 -0.66, 0.32 -0.74, 0.23 -0.28, 0.48 -0.54, 0.55 -0.4, 0.86 -0.46, 0.76 -0.18,
  0.93 -0.06,
  0.47 0.3, 0.52 0.46, 0.1 0.42, 0 0.42`
const OAK = half`0 -57, 9 -53, 12 -45, 9 -37, 11 -32, 18 -34, 25 -28, 22 -20, 13 -15, 14 -10, 21 -12,
  30 -6, 27 4, 15 8, 14 13, 20 12, 25 18, 21 26, 11 30, 4 36 c, 4 57 c, 0 57`
const BIRCH = half`0 -0.95, 0.24 -0.52, 0.42 -0.06, 0.4 0.42, 0.2 0.76, 0.04 0.95, 0 0.95`

/** Leaves of trees that fill a box by their proportions. */
export const mapleLeaf = (across: number, down = across): Piece => MAPLE.fitted(across, down, true)
export const oakLeaf = (across: number, down = across): Piece => fused(OAK).fitted(across, down, true)
export const birchLeaf = (across: number, down = across): Piece => BIRCH.fitted(across, down, true)

/** The head of a tulip, over the origin. */
export const tulip = (): Piece => half`0 -0.5, 0.22 -0.88, 0.4 -0.5, 0.42 -0.2, 0.28 0.02, 0 0.1`

/** A leaf of curves that grows from a place; -90 points up. */
export const leafFrom = (x: number, y: number, degrees: number, length: number, width: number): Piece =>
  lens(length, width, 6)
    .at(length / 2, 0)
    .at(x, y, degrees)

/** A raspberry or a blackberry of curves: how many beads lie in each row. */
export const bramble = (rows: readonly number[], bead = 11): Piece[] => {
  const beads = rows.flatMap((count, down) =>
    Array.from({ length: count }, (_, i) => ({
      x: (i - (count - 1) / 2) * 1.7 * bead,
      y: -22 + down * 1.45 * bead,
    })),
  )
  const isInside = ({ y }: Point) => y < Math.max(...beads.map((spot) => spot.y))
  const neighbours = beads.filter((spot, i) => isInside(spot) && beads[i + 1]?.y === spot.y)
  return [
    fused(placed(disc(bead, 14), beads))
      .whole()
      .holed(
        placed(
          disc(0.26 * bead, 8),
          neighbours.map(({ x, y }) => ({ x: x + 0.85 * bead, y: y + 0.48 * bead })),
        ),
      ),
    ...[-150, -115, -65, -30].map((degrees) => leafFrom(0, -30, degrees, 26, 12)),
    stroke(5, k`0 -28, 2 -44, 8 -58`),
  ]
}

/** Five notched petals of curves, some 52 units from the middle to their tips. */
export const cherryBlossom = (): Piece =>
  fused(
    around(5, k`4 0 c, 18 -17, 36 -22, 50 -15, 52 -6, 44 0 c, 52 6, 50 15, 36 22, 18 17`),
    disc(12, 16),
  ).holed(disc(8, 14))
