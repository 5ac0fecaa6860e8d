// Pieces that celebrations share: sparkles, bursts, streamers, confetti, flames, bows.
import type { Point } from '../../shared/geometry/point'
import {
  box,
  corner,
  fringe,
  half,
  k,
  lowPoly,
  type Node,
  oval,
  type Piece,
  spot,
  star,
  stroke,
} from '../drawing'
import { splineWay } from '../drawing/lines/spline'
import { placeOn, pointOff } from '../drawing/words/ways'

/** Four sharp points with hollow sides. */
export const sparkle = (x: number, y: number, size: number, degrees = 0, waist = 0.34): Piece =>
  k`${[0, 1, 2, 3].flatMap((tip) => [
    corner(spot(size, 90 * tip - 90)),
    spot(size * waist, 90 * tip - 45),
  ])}`.at(x, y, degrees)

export const smallStar = (x: number, y: number, size: number, degrees = 0): Piece =>
  star(5, size, 0.48 * size).at(x, y, degrees)

interface Burst {
  readonly rays: number
  readonly from: number
  readonly to: number
  /** Of a ray: near the middle, and at its round end. */
  readonly widths: readonly [number, number]
  readonly degrees?: number
}

/** Rays that grow out of a full middle. */
export function burst(x: number, y: number, { rays, from, to, widths, degrees = 0 }: Burst): Piece {
  const [root, end] = widths.map((width) => width / 2)
  const ray = k`${from} ${-root} c, ${to - end} ${-end}, ${to} 0, ${to - end} ${end}, ${from} ${root} c`
  return k`${Array.from({ length: rays }, (_, i) => [...ray.turned(degrees + (360 * i) / rays - 90)]).flat()}`.at(
    x,
    y,
  )
}

/** A wavy ribbon that flies off at an angle. */
export function streamer(
  x: number,
  y: number,
  degrees: number,
  length: number,
  { waves = 1.75, swing = 3.3, width = 3.3 } = {},
): Piece {
  const steps = Math.round(4 * waves)
  const way = Array.from({ length: steps + 1 }, (_, i) => ({
    x: (length * i) / steps,
    y: swing * Math.sin((2 * Math.PI * waves * i) / steps),
  }))
  return stroke(width, way, 'butt').at(x, y, degrees)
}

export const confetti = (x: number, y: number, degrees: number, width = 4.4, height = 7.4): Piece =>
  box(-width / 2, -height / 2, width / 2, height / 2).at(x, y, degrees)

/** A champagne flute, 64 high. */
export const FLUTE = half`0 -64, 7.6 -64 c, 7.9 -54, 7.3 -43, 5.6 -33, 3.2 -25.5, 1.8 -21.5 c, 1.8 -6 c,
  4.6 -3.6, 11 -2.6 c, 11 0 c, 0 0`

/** A candle's flame; it stands on the origin. */
export const flame = (height = 9): Piece =>
  k`0 -9 c, 1.6 -6.4, 2.9 -3.2, 2.6 -0.9, 1.2 0.3, 0 0.5, -1.2 0.3, -2.6 -0.9, -2.9 -3.2, -1.4 -6.4`.scaled(
    height / 9,
  )

/** A candle and its flame above it. */
export const candle = (
  x: number,
  y: number,
  height: number,
  { width = 3.8, burns = 9, degrees = 0 } = {},
): Piece[] =>
  [box(-width / 2, -height, width / 2, 0), flame(burns).at(0, -height - 3)].map((piece) =>
    piece.at(x, y, degrees),
  )

/** A plump heart about its middle. */
export const plumpHeart = (x: number, y: number, width: number, degrees = 0): Piece =>
  half`0 -0.6 c, 0.2 -0.86, 0.5 -0.98, 0.8 -0.86, 0.98 -0.56, 0.94 -0.18, 0.72 0.2, 0.38 0.56, 0 0.92 c`.at(
    x,
    y,
    degrees,
    width / 2,
  )

/** A taller flame, of a lamp or a thick candle: it stands on a place and leans to the right by so many degrees. */
export const tallFlame = (x: number, y: number, height: number, width: number, lean = 0): Piece =>
  half`0 ${-height} c, ${0.48 * width} ${-0.45 * height}, ${0.5 * width} ${-0.2 * height}, ${0.27 * width} 0,
    0 ${0.03 * height}`.at(x, y, lean)

/** A disc in soft bumps that stand out from its radius: a pompom, a marigold, a coin in foil. */
export function ruffled(radius: number, bumps: number, height: number, first = -90): Piece {
  const { nodes } = oval(radius, radius, 2 * bumps, first)
  return k`${[corner(nodes[0])]}, ${fringe([...nodes, nodes[0]], bumps, height, { style: 'soft' })}`
}

/** A garland of flowers along a way: both its edges are in soft bumps. */
export function floralRope(way: Iterable<Node>, width: number, bumps: number, height = 2.3): Piece {
  const line = splineWay(way, 0.5)
  const edge = (side: 1 | -1) =>
    Array.from({ length: 48 }, (_, i) => {
      const { point, out } = placeOn(line, i / 47)
      return pointOff(point, out, (side * width) / 2)
    })
  const bumpy = (points: readonly Point[]) =>
    k`${[corner(points[0])]}, ${fringe(points, bumps, height, { style: 'soft' })}, ${[corner(points[47])]}`
  return k`${bumpy(edge(1))}, ${bumpy(edge(-1).reverse())}`
}

/** A star with a window in each arm, and in each wedge of its middle unless this stays full. */
export function facetedStar(
  tips: number,
  outer: number,
  inner: number,
  { isOpen = true, rim = 4, wall = 4.4 } = {},
): Piece {
  const arms = Array.from({ length: tips }, (_, i) => i)
  const spots = Object.fromEntries(
    arms.flatMap((i) => [
      [`tip${i}`, spot(outer, (360 * i) / tips - 90)],
      [`dip${i}`, spot(inner, (360 * (i + 0.5)) / tips - 90)],
    ]),
  )
  const facets = arms.flatMap((i) => {
    const last = (i + tips - 1) % tips
    return [`tip${i} dip${i} dip${last}`, ...(isOpen ? [`middle dip${last} dip${i}`] : [])]
  })
  const outline = arms.map((i) => `tip${i} dip${i}`).join(' ')
  return lowPoly({ middle: { x: 0, y: 0 }, ...spots }, outline, facets.join(', '), {
    rim,
    wall,
    sharpest: 24,
  })
}
