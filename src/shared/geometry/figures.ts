// Well-known outlines in a frame from -1 to 1 on both axes, y down, and the box of a design that such a frame is put into.
import { angleVector, radians } from './angle'
import { boxCentre, boxHeight, boxWidth, pointsBox } from './box'
import type { Point } from './point'

/** A centre with half a width and half a height. */
export interface PlacedBox {
  readonly centre: Point
  readonly halfWidth: number
  readonly halfHeight: number
}

export const inBox = ({ centre, halfWidth, halfHeight }: PlacedBox, ring: readonly Point[]): Point[] =>
  ring.map(({ x, y }) => ({ x: centre.x + x * halfWidth, y: centre.y + y * halfHeight }))

/** The first corner points up. */
const regular = (corners: number, distance = (_corner: number) => 1): Point[] =>
  Array.from({ length: corners }, (_, i) => angleVector((360 * i) / corners - 90, distance(i)))

/** A place on a heart about 32 wide, by its turn from the notch. */
export const heartSpot = (degrees: number): Point => {
  const cos = (times: number) => Math.cos(radians(times * degrees))
  return { x: 16 * Math.sin(radians(degrees)) ** 3, y: 5 * cos(2) + 2 * cos(3) + cos(4) - 13 * cos(1) }
}

function heart(): Point[] {
  const ring = Array.from({ length: 40 }, (_, i) => heartSpot(9 * i))
  const box = pointsBox(ring)!
  const { x, y } = boxCentre(box)
  return ring.map((spot) => ({
    x: (2 * (spot.x - x)) / boxWidth(box),
    y: (2 * (spot.y - y)) / boxHeight(box),
  }))
}

export const DEFAULT_ROUNDING = 0.32
const LEAST_ROUNDING = 0.02

/** The radius is a share of the shorter half side, so that the corners stay round in any box. */
export function roundedBox({ centre, halfWidth, halfHeight }: PlacedBox, share: number): Point[] {
  const radius = Math.min(halfWidth, halfHeight) * Math.min(1, Math.max(LEAST_ROUNDING, share))
  const corner = (sideX: number, sideY: number, from: number) =>
    Array.from({ length: 6 }, (_, i) => {
      const way = angleVector(from + 18 * i, radius)
      return {
        x: centre.x + sideX * (halfWidth - radius) + way.x,
        y: centre.y + sideY * (halfHeight - radius) + way.y,
      }
    })
  return [...corner(-1, -1, 180), ...corner(1, -1, 270), ...corner(1, 1, 0), ...corner(-1, 1, 90)]
}

export const FIGURES = {
  circle: regular(36),
  square: [
    { x: -1, y: -1 },
    { x: 1, y: -1 },
    { x: 1, y: 1 },
    { x: -1, y: 1 },
  ],
  triangle: regular(3),
  diamond: regular(4),
  star: regular(10, (corner) => (corner % 2 ? 0.45 : 1)),
  heart: heart(),
} satisfies Readonly<Record<string, readonly Point[]>>
