// Scrolls and curls as a pen draws them: ways by their turns, and the strokes that follow them.
import { vectorAngle } from '../../shared/geometry/angle'
import type { Point } from '../../shared/geometry/point'
import { vectorBetween } from '../../shared/geometry/vector'
import { fused, half, k, type Piece, spot, stroke, swell } from '../drawing'
import { splineWay } from '../drawing/lines/spline'
import { placeOn } from '../drawing/words/ways'

/**
 * A straight run of some length; a turn by so many degrees on a circle, clockwise if positive; or a curl, whose radius
 * goes from one number to the other.
 */
type Stretch = number | readonly [degrees: number, radius: number, endRadius?: number]

const STEP = 1.5

/** The way of someone who sets out from a place in a direction, 0 to the right and 90 down. */
export function walk(x: number, y: number, degrees: number, ...stretches: readonly Stretch[]): Piece {
  const way: Point[] = [{ x, y }]
  let direction = degrees
  const go = (length: number) =>
    way.push(spot(length, direction, way[way.length - 1].x, way[way.length - 1].y))
  for (const stretch of stretches) {
    if (typeof stretch === 'number') {
      go(stretch)
      continue
    }
    const [turn, from, to = from] = stretch
    const length = (Math.abs(turn) * Math.PI * (from + to)) / 360
    const steps = Math.max(2, Math.ceil(length / STEP), Math.ceil(Math.abs(turn) / 15))
    const each = turn / steps
    for (let i = 0; i < steps; i++) {
      const radius = from + ((to - from) * (i + 0.5)) / steps
      direction += each / 2
      go(2 * radius * Math.sin((Math.abs(each) * Math.PI) / 360))
      direction += each / 2
    }
  }
  return k`${way}`
}

/** The way goes on in the direction in which it ended. */
export function onwards(way: Iterable<Point>, ...stretches: readonly Stretch[]): Piece {
  const line = [...smooth(way)]
  const [before, end] = line.slice(-2)
  return k`${line.slice(0, -1)}, ${walk(end.x, end.y, vectorAngle(vectorBetween(before, end)), ...stretches)}`
}

/** A way that leaves another one after a share of it, turned off by so many degrees. */
export function offshoot(
  way: Iterable<Point>,
  share: number,
  degrees: number,
  ...stretches: readonly Stretch[]
): Piece {
  const { point, ahead } = placeOn([...way], share)
  return walk(point.x, point.y, vectorAngle(ahead) + degrees, ...stretches)
}

/** A smooth way through few points. */
export const smooth = (way: Iterable<Point>): Piece => k`${splineWay(way, STEP)}`

/** A stroke that crosses itself, drawn in so many pieces: where it meets itself it is one with itself. */
export function loops(width: (share: number) => number, way: Iterable<Point>, count: number): Piece {
  const line = [...smooth(way)]
  const last = line.length - 1
  return fused(
    Array.from({ length: count }, (_, i) => {
      const from = Math.max(0, Math.floor((i * last) / count) - 2)
      const to = Math.min(last, Math.ceil(((i + 1) * last) / count) + 2)
      return stroke((share) => width((from + share * (to - from)) / last), line.slice(from, to + 1))
    }),
  )
}

/** What is drawn along the upper edge of a frame, and its mirror image down the left edge. */
export const mitred = (...pieces: readonly (Piece | readonly Piece[])[]): Piece[] => [
  ...pieces.flat(),
  ...pieces.flat().map(acrossCorner),
]

const acrossCorner = (piece: Piece): Piece => piece.mirrored().turned(-90)

/** The edge of a frame at its upper left corner: both ends curl inwards, and so does a sprig between them. */
export const cornerScroll = (): Piece => {
  const edge = walk(-3.5, 0, 0, 68, [300, 14.5, 4.6])
  const curl = walk(0, 0, 45, 17, [-62, 12], 6, [262, 9, 4.4])
  return fused(
    mitred(
      stroke(swell(7, 7, 4.8), edge, 'butt', 'round'),
      stroke(swell(6, 5.6, 4.6), curl, 'butt', 'round'),
    ),
  )
}

export const fleurDeLis = (): Piece =>
  half`0 -50 c, 5 -40, 8 -30, 7 -16, 5 -4 c, 10 -14, 20 -24, 32 -26, 40 -20, 41 -14, 34 6 c, 34 -6, 27 -9, 20 -5,
    14 2 c, 17 2 c, 17 10 c, 6 10 c, 8 18, 14 24, 20 28 c, 12 29, 5 26, 0 24`

/** The middle line of a knot of three loops, from one place beside a crossing round to the same place. */
export const trefoil = (size: number): Piece =>
  k`${Array.from({ length: 81 }, (_, i) => {
    const turn = Math.acos(-0.25) - 0.07 + (2 * Math.PI * i) / 80
    return {
      x: size * (Math.sin(turn) + 2 * Math.sin(2 * turn)),
      y: size * (Math.cos(turn) - 2 * Math.cos(2 * turn)),
    }
  })}`
