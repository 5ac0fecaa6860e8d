// Frames with corners: plaques, rounded rectangles, polygons, stars and shields.
import { angleVector } from '../../geometry/angle'
import { boxRing } from '../../geometry/box'
import type { Point } from '../../geometry/point'
import { arcPoints, edgePoints } from './outline-points'

const ARC_STEP = 0.9

/** A rectangle whose corners are quarter circles, cut inward or rounded outward. */
export function softenedRectangle(w: number, h: number, share: number, isCutInward: boolean): Point[] {
  const radius = share * Math.min(w, h)
  const corners = boxRing({ minX: -w / 2, minY: -h / 2, maxX: w / 2, maxY: h / 2 })
  const arcs = [1, 2, 3, 0].map((at, i) => {
    const { x, y } = corners[at]
    // from the end of the top edge on, each arc turns a quarter further than the one before it
    if (isCutInward) return arcPoints({ x, y }, radius, 180 + 90 * i, 90 + 90 * i, ARC_STEP)
    const centre = { x: x - Math.sign(x) * radius, y: y - Math.sign(y) * radius }
    return arcPoints(centre, radius, -90 + 90 * i, 90 * i, ARC_STEP)
  })
  return arcs.flatMap((arc, i) => [...edgePoints(arcs.at(i - 1)!.at(-1)!, arc[0]), ...arc.slice(0, -1)])
}

/** The first corner points up; every other one may lie nearer to the middle. */
export const cornersAround = (count: number, inner = 1): Point[] =>
  Array.from({ length: count }, (_, i) => angleVector((360 * i) / count - 90, i % 2 ? inner : 1))

const SHIELD = { halfWidth: 42, top: -50, shoulder: -10, tip: 50, sag: 3 }

/** A top that sags a little, straight sides, and arcs that leave them smoothly and meet at the tip. */
export function shieldRing(): Point[] {
  const { halfWidth, top, shoulder, tip, sag } = SHIELD
  const edge = Array.from({ length: 25 }, (_, i) => ({
    x: -halfWidth + (2 * halfWidth * i) / 24,
    y: top + sag * Math.sin((Math.PI * i) / 24),
  }))
  const drop = tip - shoulder
  const radius = (halfWidth ** 2 + drop ** 2) / (2 * halfWidth)
  const span = (Math.asin(drop / radius) * 180) / Math.PI
  const right = [
    ...edgePoints({ x: halfWidth, y: top }, { x: halfWidth, y: shoulder }, 3).slice(1),
    ...arcPoints({ x: halfWidth - radius, y: shoulder }, radius, 0, span).slice(0, -1),
  ]
  return [...edge, ...right, { x: 0, y: tip }, ...right.toReversed().map(({ x, y }) => ({ x: -x, y }))]
}
