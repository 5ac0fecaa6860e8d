// What the animals of the sea share: flukes, leaps, drops and the sea itself. All of them look to the right.
import { corner, half, k, type Node, type Piece } from '../../drawing'

const FLUKES = k`0 -3.4, 3.4 -9, 8 -15.6, 15.6 -21.6 c, 16.4 -14, 14.4 -6.6, 10 0 c, 14.4 6.6, 16.4 14, 15.6 21.6 c,
  8 15.6, 3.4 9, 0 3.4`

/** The end of a tail, from its lower to its upper edge. */
export const flukes = (x: number, y: number, degrees: number, scale = 0.9): Piece =>
  FLUKES.at(x, y, degrees, scale)

export const drop = (x: number, y: number, degrees = 0, scale = 1): Piece =>
  half`0 -5 c, 1.6 -1.8, 2.9 1.2, 2 3.6, 0 4.3`.at(x, y, degrees, scale)

const crests = (from: number, to: number, y: number, height: number): Node[] => {
  const step = (to - from) / 2
  const crest = (start: number) => [
    { x: start + 0.22 * step, y: y - 0.7 * height },
    { x: start + 0.5 * step, y: y - height },
    { x: start + 0.78 * step, y: y - 0.7 * height },
  ]
  return [...crest(from), corner({ x: from + step, y }), ...crest(from + step)]
}

/** A strip of sea, flat where the animal rises from it. */
export const sea = (
  [from, left, right, to]: readonly [number, number, number, number],
  y: number,
  height: number,
): Piece =>
  k`${from} ${y} c, ${crests(from, left, y, height)}, ${left} ${y} c, ${right} ${y} c, ${crests(right, to, y, height)},
    ${to} ${y} c, ${to + 2.5} ${y + 3}, ${to} ${y + 6} c, ${from} ${y + 6} c, ${from - 2.5} ${y + 3}`

/** Bends what lies along the line y into an arch, its ends down. */
export const arched = (piece: Piece, radius: number, line = -33): Piece =>
  piece.moved(({ x, y }) => ({
    x: (radius + line - y) * Math.sin(x / radius),
    y: line + radius - (radius + line - y) * Math.cos(x / radius),
  }))
