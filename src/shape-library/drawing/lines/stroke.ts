// What a pen of changing width covers on its way: limbs, stalks, slots.
import type { Point } from '../../../shared/geometry/point'
import { polylineStations } from '../../../shared/geometry/polyline'
import { type Vector, vectorBetween, vectorRight, vectorUnit } from '../../../shared/geometry/vector'
import { distinctRing, type Node } from '../node'
import { PITCH, splineWay } from './spline'

export type Cap = 'round' | 'butt' | 'point'

/** The same all along, or by the share of the way: 0 at its start, 1 at its end. */
export type Width = number | ((share: number) => number)

export const widthAt = (width: Width, share: number): number =>
  typeof width === 'number' ? width : width(share)

/** Grows or shrinks evenly from one end of the way to the other. */
export const taper =
  (from: number, to: number): Width =>
  (share) =>
    from + (to - from) * share

/** Widest at a place between the ends, by default half-way. */
export const swell =
  (from: number, widest: number, to: number, at = 0.5): Width =>
  (share) =>
    share < at
      ? from + (widest - from) * Math.sin((Math.PI / 2) * (share / at))
      : to + (widest - to) * Math.sin((Math.PI / 2) * ((1 - share) / (1 - at)))

export function strokeRing(way: readonly Node[], width: Width, start: Cap, end = start): Node[] {
  // a straight line needs no nodes between its ends
  const isStraight = way.length === 2 && typeof width === 'number'
  const line: Point[] = isStraight ? [...way] : splineWay(way, PITCH / 2)
  const stations = polylineStations(line)
  const last = line.length - 1
  const half = line.map((_, i) => Math.max(0, widthAt(width, stations[i] / stations[last])) / 2)
  const heading = line.map((_, i) =>
    vectorUnit(vectorBetween(line[Math.max(0, i - 1)], line[Math.min(last, i + 1)])),
  )
  const edge = (side: 1 | -1) =>
    line.slice(1, last).map((point, k): Node => {
      const out = vectorRight(heading[k + 1])
      const reach = side * half[k + 1]
      return { x: point.x + out.x * reach, y: point.y + out.y * reach }
    })
  const back = { x: -heading[0].x, y: -heading[0].y }
  return distinctRing([
    ...edge(1),
    ...capNodes(line[last], heading[last], half[last], end),
    ...edge(-1).reverse(),
    ...capNodes(line[0], back, half[0], start),
  ])
}

/** The nodes round an end, from the right-hand side of someone who walks out over it to the left. */
function capNodes(at: Point, ahead: Vector, half: number, cap: Cap): Node[] {
  const right = vectorRight(ahead)
  const node = (forward: number, aside: number): Node => ({
    x: at.x + half * (ahead.x * forward + right.x * aside),
    y: at.y + half * (ahead.y * forward + right.y * aside),
  })
  if (half < 1e-6) return [{ x: at.x, y: at.y, corner: true }]
  if (cap === 'butt') return [node(0, 1), node(0, -1)].map(({ x, y }) => ({ x, y, corner: true }))
  if (cap === 'point') return [node(0, 1), { ...node(1, 0), corner: true }, node(0, -1)]
  const steps = Math.max(4, Math.round((2 * Math.PI * half) / PITCH))
  return Array.from({ length: steps + 1 }, (_, i) => {
    const turn = (Math.PI * i) / steps
    return node(Math.sin(turn), Math.cos(turn))
  })
}
