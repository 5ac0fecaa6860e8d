// Plain outlines in the frame from -1 to 1, y down. Angles are in degrees: 0 points right, -90 up.
import { angleVector } from '../shared/geometry/angle'
import { boxCentre, boxHeight, boxWidth, pointsBox } from '../shared/geometry/box'
import type { Point } from '../shared/geometry/point'
import type { PlacedBox, Ring } from './model'

const points = (...coordinates: number[]): Point[] =>
  Array.from({ length: coordinates.length / 2 }, (_, i) => ({
    x: coordinates[2 * i],
    y: coordinates[2 * i + 1],
  }))

interface Arc {
  readonly x?: number
  readonly y?: number
  readonly radius?: number
}

/** Both ends included. */
export const arc = (
  from: number,
  to: number,
  steps: number,
  { x = 0, y = 0, radius = 1 }: Arc = {},
): Point[] =>
  Array.from({ length: steps + 1 }, (_, i) => {
    const way = angleVector(from + ((to - from) * i) / steps, radius)
    return { x: x + way.x, y: y + way.y }
  })

export const polygon = (corners: number, first = -90): Point[] =>
  arc(first, first + 360, corners).slice(0, corners)

export const star = (tips: number, inner: number): Point[] =>
  polygon(2 * tips).map(({ x, y }, i) => (i % 2 ? { x: x * inner, y: y * inner } : { x, y }))

/** Fills the frame on both axes. */
export function fitted(ring: Ring): Point[] {
  const box = pointsBox(ring)!
  const centre = boxCentre(box)
  return ring.map(({ x, y }) => ({
    x: (2 * (x - centre.x)) / boxWidth(box),
    y: (2 * (y - centre.y)) / boxHeight(box),
  }))
}

const turned = (count: number, at: (turn: number) => Point): Point[] =>
  Array.from({ length: count }, (_, i) => at((2 * Math.PI * i) / count))

const LEAST_ROUNDING = 0.02

/** The radius is a share of the shorter half side, so that the corners stay round in any box. */
export function roundedBox({ centre, halfWidth, halfHeight }: PlacedBox, share: number): Point[] {
  const radius = Math.min(halfWidth, halfHeight) * Math.min(1, Math.max(LEAST_ROUNDING, share))
  const corner = (sideX: number, sideY: number, from: number) =>
    arc(from, from + 90, 5, {
      x: centre.x + sideX * (halfWidth - radius),
      y: centre.y + sideY * (halfHeight - radius),
      radius,
    })
  return [...corner(-1, -1, 180), ...corner(1, -1, 270), ...corner(1, 1, 0), ...corner(-1, 1, 90)]
}

const UNIT_BOX: PlacedBox = { centre: { x: 0, y: 0 }, halfWidth: 1, halfHeight: 1 }
export const DEFAULT_ROUNDING = 0.32

export const OUTLINES = {
  circle: polygon(36),
  square: points(-1, -1, 1, -1, 1, 1, -1, 1),
  roundedRect: roundedBox(UNIT_BOX, DEFAULT_ROUNDING),
  capsule: fitted([
    ...arc(-90, 90, 12, { x: 0.55, radius: 0.45 }),
    ...arc(90, 270, 12, { x: -0.55, radius: 0.45 }),
  ]),
  squircle: turned(48, (turn) => {
    const round = (value: number) => Math.sign(value) * Math.abs(value) ** 0.5
    return { x: round(Math.cos(turn)), y: round(Math.sin(turn)) }
  }),
  triangle: polygon(3),
  rightTriangle: points(-1, -1, 1, 1, -1, 1),
  diamond: points(0, -1, 1, 0, 0, 1, -1, 0),
  kite: points(0, -1, 0.72, -0.2, 0, 1, -0.72, -0.2),
  trapezoid: points(-0.55, -1, 0.55, -1, 1, 1, -1, 1),
  parallelogram: points(-0.5, -1, 1, -1, 0.5, 1, -1, 1),
  semicircle: arc(0, -180, 20).map(({ x, y }) => ({ x, y: 1 + 2 * y })),
  quarterRound: fitted([{ x: -1, y: 1 }, ...arc(-90, 0, 20, { x: -1, y: 1, radius: 2 })]),
  pieSlice: fitted([{ x: 0, y: 0 }, ...arc(-125, -55, 16)]),
  domeSegment: fitted(arc(200, 340, 16)),
  openArc: fitted(arc(180, 360, 10)),
  egg: fitted(
    turned(48, (turn) => ({
      x: 0.72 * Math.cos(turn) * (1 + 0.22 * Math.sin(turn)),
      y: Math.sin(turn),
    })),
  ),
  arch: fitted([{ x: -1, y: 1 }, ...arc(180, 360, 20, { y: -0.25 }), { x: 1, y: 1 }]),
  star: star(5, 0.45),
  heart: fitted(
    turned(40, (turn) => ({
      x: 16 * Math.sin(turn) ** 3,
      y: -13 * Math.cos(turn) + 5 * Math.cos(2 * turn) + 2 * Math.cos(3 * turn) + Math.cos(4 * turn),
    })),
  ),
}
