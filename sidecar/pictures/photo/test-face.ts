import type { Point } from '../../../src/shared/geometry/point'
import type { FaceParts } from './faces/face-parts'

/** A face of 60 mm, in the middle of as much cloth. */
export const MIDDLE = { x: 30, y: 30 }
export const EYES = [
  { x: 23, y: 26 },
  { x: 37, y: 26 },
]
export const LIPS = { x: 30, y: 41 }

/** From the left corner over the top. */
const ring = ({ x, y }: Point, wide: number, high: number, count: number): Point[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = Math.PI * (1 + (2 * i) / count)
    return { x: x + wide * Math.cos(angle), y: y + high * Math.sin(angle) }
  })
const line = (from: Point, to: Point, count: number): Point[] =>
  Array.from({ length: count }, (_, i) => ({
    x: from.x + ((to.x - from.x) * i) / (count - 1),
    y: from.y + ((to.y - from.y) * i) / (count - 1),
  }))
const [left, right] = EYES
export const PARTS: FaceParts = {
  jaw: ring({ x: 30, y: 27 }, -18, -24, 32).slice(0, 17).reverse(),
  brows: [line({ x: 19, y: 21 }, { x: 27, y: 21 }, 5), line({ x: 33, y: 21 }, { x: 41, y: 21 }, 5)],
  nose: [...line({ x: 30, y: 26 }, { x: 30, y: 33 }, 4), ...line({ x: 27, y: 35 }, { x: 33, y: 35 }, 5)],
  eyes: [ring(left, 3, 1.5, 6), ring(right, 3, 1.5, 6)],
  lips: ring(LIPS, 7, 3, 12),
  mouth: ring(LIPS, 5, 1.5, 8),
}
