// The holes of lace. They start at the origin or stand round it, and point to the right.
import { arc, corner, k, type Piece, spot } from '../../../drawing'

const ALMOND = k`0 0, 0.14 -0.36, 0.48 -0.5, 0.84 -0.36, 1 0, 0.84 0.36, 0.48 0.5, 0.14 0.36`
const DROP = k`0 0, 0.3 -0.26, 0.66 -0.48, 0.92 -0.38, 1 0, 0.92 0.38, 0.66 0.48, 0.3 0.26`

/** It begins so far from the origin. */
export const petal = (length: number, width: number, from = 0): Piece =>
  ALMOND.scaled(length, width).at(from, 0)

/** Its full end is far from the origin. */
export const drop = (length: number, width: number): Piece => DROP.scaled(length, width)

/** A piece of a ring, so many degrees to either side. */
export const wedge = (inner: number, outer: number, reach: number): Piece =>
  k`${[corner(spot(inner, -reach)), corner(spot(outer, -reach)), spot(outer, 0)]},
    ${[corner(spot(outer, reach)), corner(spot(inner, reach)), spot(inner, 0)]}`

/** A round arch on two sharp feet. */
export function arch(inner: number, outer: number, reach: number): Piece {
  const high = (share: number) => inner + (outer - inner) * share
  const side = (way: 1 | -1) => [
    corner(spot(inner, way * reach)),
    spot(high(0.55), way * 1.08 * reach),
    spot(high(0.88), way * 0.6 * reach),
  ]
  return k`${side(-1)}, ${[spot(outer, 0)]}, ${side(1).reverse()}, ${[spot(inner - 0.4, 0)]}`
}

/** A ray that is wider at its far end. */
export const ray = (inner: number, outer: number, from: number, to: number): Piece => {
  const middle = (inner + outer) / 2
  return k`${inner - 0.3 * from} 0, ${inner} ${from / 2}, ${middle} ${(from + to) / 4}, ${outer} ${to / 2},
    ${outer + 0.4 * to} 0, ${outer} ${-to / 2}, ${middle} ${-(from + to) / 4}, ${inner} ${-from / 2}`
}

/** The way of a curved slot. */
export const bow = (radius: number, reach: number): Piece => arc(radius, -reach, reach, 4)
