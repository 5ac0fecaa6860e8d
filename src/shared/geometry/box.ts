import type { Point } from './point'

/** An upright rectangle, in the units of the points that it holds. */
export interface Box {
  minX: number
  minY: number
  maxX: number
  maxY: number
}

/** The box round all points with finite coordinates; null when there is none. */
export function pointsBox(points: Iterable<Point>): Box | null {
  const box = { minX: Infinity, minY: Infinity, maxX: -Infinity, maxY: -Infinity }
  for (const { x, y } of points) {
    if (!Number.isFinite(x) || !Number.isFinite(y)) continue
    if (x < box.minX) box.minX = x
    if (x > box.maxX) box.maxX = x
    if (y < box.minY) box.minY = y
    if (y > box.maxY) box.maxY = y
  }
  return box.minX <= box.maxX ? box : null
}

/** The box round several boxes; null when there is none. */
export function boxUnion(boxes: Iterable<Box | null>): Box | null {
  let isEmpty = true
  let [minX, minY, maxX, maxY] = [Infinity, Infinity, -Infinity, -Infinity]
  for (const box of boxes) {
    if (!box) continue
    isEmpty = false
    minX = Math.min(minX, box.minX)
    minY = Math.min(minY, box.minY)
    maxX = Math.max(maxX, box.maxX)
    maxY = Math.max(maxY, box.maxY)
  }
  return isEmpty ? null : { minX, minY, maxX, maxY }
}

export const boxWidth = (box: Box): number => box.maxX - box.minX
export const boxHeight = (box: Box): number => box.maxY - box.minY

/** Whether a box is higher than wide. Copies of a square answer alike, whatever rounding made of their sides. */
export function boxIsUpright(box: Box): boolean {
  const width = boxWidth(box)
  const height = boxHeight(box)
  return height > width + 1e-9 * Math.max(1, width, height)
}

export const boxDiagonal = (box: Box): number => Math.hypot(boxWidth(box), boxHeight(box))

export const boxCentre = (box: Box): Point => ({
  x: (box.minX + box.maxX) / 2,
  y: (box.minY + box.maxY) / 2,
})

export const boxExpanded = (box: Box, margin: number): Box => ({
  minX: box.minX - margin,
  minY: box.minY - margin,
  maxX: box.maxX + margin,
  maxY: box.maxY + margin,
})

export const boxMoved = (box: Box, { x, y }: Point): Box => ({
  minX: box.minX + x,
  minY: box.minY + y,
  maxX: box.maxX + x,
  maxY: box.maxY + y,
})

/** Whether the boxes meet; boxes that only touch do. */
export const boxesMeet = (a: Box, b: Box): boolean =>
  a.minX <= b.maxX && b.minX <= a.maxX && a.minY <= b.maxY && b.minY <= a.maxY

/** How far a point lies outside of the box. */
export function boxDistance({ minX, minY, maxX, maxY }: Box, { x, y }: Point): number {
  const dx = Math.max(0, minX - x, x - maxX)
  const dy = Math.max(0, minY - y, y - maxY)
  return Math.sqrt(dx * dx + dy * dy)
}

export const boxContains = (box: Box, point: Point): boolean =>
  point.x >= box.minX && point.x <= box.maxX && point.y >= box.minY && point.y <= box.maxY

export const boxContainsBox = (outer: Box, inner: Box): boolean =>
  inner.minX >= outer.minX && inner.maxX <= outer.maxX && inner.minY >= outer.minY && inner.maxY <= outer.maxY

/** The four corners from the top left, clockwise on screen. */
export const boxRing = ({ minX, minY, maxX, maxY }: Box): Point[] => [
  { x: minX, y: minY },
  { x: maxX, y: minY },
  { x: maxX, y: maxY },
  { x: minX, y: maxY },
]
