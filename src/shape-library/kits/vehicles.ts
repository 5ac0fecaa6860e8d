// What vehicles roll on. They are drawn facing right, some 120 units long, and stand on the line y = 0.
import { arc, corner, dot, fused, gear, k, type Node, type Piece, spot, stroke, windows } from '../drawing'

/** Between a tyre and its rim, and between a wheel and the body over it. */
const GAP = 2.6
/** Smaller rims would be specks: such a wheel has an open hub. */
const LEAST_RIM = 2.9

/** A tyre with its rim. */
export function wheel(x: number, radius: number, y = -radius): Piece[] {
  const opening = 0.62 * radius
  const rim = opening - GAP
  if (rim < LEAST_RIM)
    return [
      dot(x, y, radius)
        .holed(dot(x, y, Math.max(2.2, 0.36 * radius)))
        .detail(),
    ]
  return [
    dot(x, y, radius)
      .holed(dot(x, y, opening))
      .detail(),
    dot(x, y, rim).detail(),
  ]
}

/** Several of one size. */
export const wheels = (radius: number, ...places: readonly number[]): Piece[] =>
  places.flatMap((x) => wheel(x, radius))

/** The run of a body's lower edge over a wheel, from left to right. */
export function arch(x: number, radius: number, sill: number): Node[] {
  const reach = radius + GAP
  const rise = (Math.asin((sill + radius) / reach) * 180) / Math.PI
  const nodes = [...arc(reach, 180 - rise, 360 + rise, 7, x, -radius)]
  return [corner(nodes[0]), ...nodes.slice(1, -1), corner(nodes[7])]
}

/** The same vehicle on its way to the left. */
export const leftward = (...pieces: readonly (Piece | readonly Piece[])[]): Piece[] =>
  pieces.flat().map((piece) => piece.mirrored())

/** A bar with round ends. */
export const bar = (width: number, x0: number, y0: number, x1: number, y1: number): Piece =>
  stroke(width, [
    { x: x0, y: y0 },
    { x: x1, y: y1 },
  ])

export interface SpokedWheel {
  readonly x: number
  readonly y?: number
  readonly radius: number
  readonly spokes: number
  readonly tyre?: number
}

export function spokedWheel({ x, radius, y = -radius, spokes, tyre = 4 }: SpokedWheel): Piece {
  const beams = Array.from({ length: spokes }, (_, i) =>
    stroke(3, [{ x, y }, spot(radius - tyre + 1, 90 + (360 * i) / spokes, x, y)], 'butt'),
  )
  const hub = dot(x, y, Math.max(2.6, 0.18 * radius))
  return dot(x, y, radius)
    .holed(windows(dot(x, y, radius - tyre), [...beams, hub], 10))
    .detail()
}

export interface CycleWheel {
  readonly x: number
  readonly radius: number
  readonly tyre: number
  readonly spokes?: number
  /** Of a tyre for rough ground. */
  readonly knobs?: number
}

/** A cycle in one piece: its frame crosses the wheels, which are open between tyre and hub. */
export function cycle(frame: readonly Piece[], ...rolls: readonly CycleWheel[]): Piece {
  const discs = rolls.map(({ x, radius, knobs }) =>
    knobs ? knobbyDisc(knobs, radius, 2.2).at(x, -radius) : dot(x, -radius, radius),
  )
  const open = rolls.flatMap(({ x, radius, tyre, spokes = 0 }) => {
    const beams = Array.from({ length: spokes }, (_, i) =>
      stroke(3, [{ x, y: -radius }, spot(radius - tyre + 1, (360 * (i + 0.5)) / spokes, x, -radius)], 'butt'),
    )
    return windows(dot(x, -radius, radius - tyre), [...frame, ...beams, dot(x, -radius, 3.6)])
  })
  return fused(...frame, ...discs).holed(open)
}

/** The outline of a tyre for rough ground. */
export const knobbyDisc = (knobs: number, radius: number, height: number): Piece =>
  gear(knobs, radius, radius - height, { tooth: 0.4, flank: 0.3 })

export const saddle = (x: number, y: number): Piece => k`-12 -1.8 c, 6 -2.8, 11 -1 c, 4 1.8, -10 1.4`.at(x, y)
