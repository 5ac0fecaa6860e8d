// How the outlines of frames are drawn: arcs and straight edges in even steps, in millimetres.
import { radians } from '../../geometry/angle'
import { boxHeight, boxWidth, pointsBox } from '../../geometry/box'
import { type Point, pointBetween, pointDistance } from '../../geometry/point'

/** From one angle to the other, both included; in degrees clockwise from the right-hand side. */
export function arcPoints(centre: Point, radius: number, from: number, to: number, step = 1): Point[] {
  const turn = radians(to - from)
  const count = Math.max(2, Math.ceil((Math.abs(turn) * radius) / step) + 1)
  return Array.from({ length: count }, (_, i) => {
    const angle = radians(from) + (turn * i) / (count - 1)
    return { x: centre.x + radius * Math.cos(angle), y: centre.y + radius * Math.sin(angle) }
  })
}

/** The end itself is left to whatever follows. */
export function edgePoints(from: Point, to: Point, step = 4): Point[] {
  const count = Math.max(1, Math.ceil(pointDistance(from, to) / step))
  return Array.from({ length: count }, (_, i) => pointBetween(from, to, i / count))
}

const SAME_PLACE = 0.05

/** Without points that lie on the one before them. */
export function ringDeduped(ring: readonly Point[]): Point[] {
  const kept: Point[] = []
  for (const point of ring) {
    if (!kept.length || pointDistance(kept.at(-1)!, point) > SAME_PLACE) kept.push(point)
  }
  while (kept.length > 2 && pointDistance(kept.at(-1)!, kept[0]) <= SAME_PLACE) kept.pop()
  return kept
}

/** Stretches a drawing to a width and a height, centred on the origin; the letters' centre goes along. */
export function fitted(
  ring: readonly Point[],
  w: number,
  h: number,
  centre: Point,
): { ring: Point[]; letterCentre: Point } {
  const box = pointsBox(ring)!
  const place = ({ x, y }: Point): Point => ({
    x: ((x - box.minX) / boxWidth(box) - 0.5) * w,
    y: ((y - box.minY) / boxHeight(box) - 0.5) * h,
  })
  return { ring: ringDeduped(ring.map(place)), letterCentre: place(centre) }
}
