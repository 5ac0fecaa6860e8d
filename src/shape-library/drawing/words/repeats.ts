// Copies of a piece: round a centre, along an outline, on a grid.
import { vectorAngle } from '../../../shared/geometry/angle'
import { type Point, pointBetween, pointDistance } from '../../../shared/geometry/point'
import { ringIsClockwise, ringLength } from '../../../shared/geometry/ring'
import { vectorBetween, vectorRight, vectorUnit } from '../../../shared/geometry/vector'
import { distinctRing } from '../node'
import type { Piece } from '../piece'

interface Around {
  readonly radius?: number
  /** Where the first copy stands. */
  readonly first?: number
  /** The copies don't turn with their place. */
  readonly upright?: boolean
}

/** So many copies round the origin. What is drawn to the right points outwards. */
export const around = (
  count: number,
  piece: Piece,
  { radius = 0, first = -90, upright }: Around = {},
): Piece[] =>
  Array.from({ length: count }, (_, i) => {
    const degrees = first + (360 * i) / count
    return piece
      .at(0, 0, upright ? -degrees : 0)
      .at(radius, 0)
      .turned(degrees)
  })

/** Copies spread from one angle to another, both included. */
export const fanned = (count: number, piece: Piece, radius: number, from: number, to: number): Piece[] =>
  Array.from({ length: count }, (_, i) =>
    piece.at(radius, 0).turned(from + ((to - from) * i) / Math.max(1, count - 1)),
  )

interface Along {
  /** By how many steps the first copy stands further on. */
  readonly shift?: number
  /** How far inside the outline they stand. */
  readonly inside?: number
  readonly upright?: boolean
}

/** So many copies in equal steps along an outline, from its first node; they turn with its direction. */
export function along(count: number, piece: Piece, outline: Piece, options: Along = {}): Piece[] {
  const { shift = 0, inside = 0, upright } = options
  const ring = distinctRing(outline.nodes)
  const inwards = ringIsClockwise(ring) ? inside : -inside
  const length = ringLength(ring)
  return Array.from({ length: count }, (_, i) => {
    const share = (i + shift) / count
    let left = (share - Math.floor(share)) * length
    let side = 0
    const edge = () => pointDistance(ring[side], ring[(side + 1) % ring.length])
    for (; side < ring.length - 1 && edge() < left; side++) left -= edge()
    const [from, to] = [ring[side], ring[(side + 1) % ring.length]]
    const way = vectorUnit(vectorBetween(from, to))
    const inner = vectorRight(way)
    const spot = pointBetween(from, to, left / edge())
    return piece.at(spot.x + inner.x * inwards, spot.y + inner.y * inwards, upright ? 0 : vectorAngle(way))
  })
}

/** Copies in columns and rows about the origin, row by row from the top left. */
export function grid(
  [columns, rows]: readonly [number, number],
  [across, down]: readonly [number, number],
  piece: Piece,
  isThere: (column: number, row: number) => boolean = () => true,
): Piece[] {
  const cells = Array.from({ length: columns * rows }, (_, i) => [i % columns, Math.floor(i / columns)])
  return cells
    .filter(([column, row]) => isThere(column, row))
    .map(([column, row]) => piece.at((column - (columns - 1) / 2) * across, (row - (rows - 1) / 2) * down))
}

/** A piece and its copies to the right, a step apart. */
export const row = (count: number, step: number, piece: Piece): Piece[] =>
  Array.from({ length: count }, (_, i) => piece.at(i * step, 0))

/** A copy of a piece at each place: placed(disc(0.1), k`-0.4 0, 0.4 0`). */
export const placed = (piece: Piece, places: Iterable<Point>): Piece[] =>
  Array.from(places, ({ x, y }) => piece.at(x, y))

/** Several pieces put somewhere as one thing. */
export const together = (pieces: readonly Piece[], x: number, y: number, degrees = 0, scale = 1): Piece[] =>
  pieces.map((piece) => piece.at(x, y, degrees, scale))

/** What is drawn for each value, in their order. */
export const each = <T, Drawn>(values: readonly T[], draw: (value: T) => Drawn): Drawn[] => values.map(draw)

/** A drawing and its mirror image to the left. */
export const both = (...pieces: readonly (Piece | readonly Piece[])[]): Piece[] => [
  ...pieces.flat(),
  ...pieces.flat().map((piece) => piece.mirrored()),
]
