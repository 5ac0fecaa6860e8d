// The points where three areas meet. Pixels there are mixed of three colours, so the point is found from the borders that
// lead to it.
import { type Point, pointDistance } from '../../../../src/shared/geometry/point'
import type { BorderPiece } from './border-pieces'
import { lineFitter } from './line-direction'

/** How much of a border tells where it leads, in places, without the last one. */
const LEAD = 7
/** A junction is never further from the pixels' own corner than this. */
const FARTHEST = 1.3
/** So much, where a border counts 1, the pixels' corner counts: lines that run nearly side by side may meet far away. */
const HOLD = 0.15

/** The place of every junction, by its pixel corner. Junctions closer than `nearest` pixels share one. */
export function junctionPlaces(
  pieces: readonly BorderPiece[],
  columns: number,
  nearest: number,
): ReadonlyMap<number, Point> {
  const leads = new Map<number, Point[][]>()
  const lead = (corner: number, places: Point[]) => {
    const known = leads.get(corner)
    if (known) known.push(places)
    else leads.set(corner, [places])
  }
  for (const { from, to, places } of pieces) {
    if (from === null || to === null) continue
    lead(from, places.slice(1, 1 + LEAD))
    lead(to, places.slice(-1 - LEAD, -1))
  }
  const found = new Map<number, Point>()
  for (const [corner, lines] of leads) {
    found.set(corner, meetingPoint({ x: corner % columns, y: Math.floor(corner / columns) }, lines))
  }
  return joined(found, pieces, nearest)
}

/** The point nearest to the straight lines that lead there. */
function meetingPoint(corner: Point, lines: readonly Point[][]): Point {
  // the sum over all lines of the squared distance from them, held a little at the corner
  let [xx, xy, yy, x, y] = [HOLD, 0, HOLD, 0, 0]
  for (const places of lines) {
    if (places.length < 3) continue
    const { centre, direction } = lineFitter(places)(0, places.length - 1)
    const [nx, ny] = [-direction.y, direction.x]
    const off = nx * (centre.x - corner.x) + ny * (centre.y - corner.y)
    xx += nx * nx
    xy += nx * ny
    yy += ny * ny
    x += nx * off
    y += ny * off
  }
  const size = xx * yy - xy * xy
  const move = { x: (yy * x - xy * y) / size, y: (xx * y - xy * x) / size }
  const length = Math.hypot(move.x, move.y)
  const held = length > FARTHEST ? FARTHEST / length : 1
  return { x: corner.x + move.x * held, y: corner.y + move.y * held }
}

/** Junctions that a short border joins become one, in their middle: nodes would nearly coincide. */
function joined(
  places: ReadonlyMap<number, Point>,
  pieces: readonly BorderPiece[],
  nearest: number,
): ReadonlyMap<number, Point> {
  const groups = new Map<number, number[]>()
  for (const { from, to, places: between } of pieces) {
    if (from === null || to === null || from === to || between.length > 2 * nearest + 2) continue
    if (pointDistance(places.get(from) as Point, places.get(to) as Point) >= nearest) continue
    const [a, b] = [groups.get(from) ?? [from], groups.get(to) ?? [to]]
    if (a === b) continue
    const all = [...a, ...b]
    for (const corner of all) groups.set(corner, all)
  }
  const result = new Map(places)
  for (const group of new Set(groups.values())) {
    const points = group.map((corner) => places.get(corner) as Point)
    const middle = {
      x: points.reduce((sum, { x }) => sum + x, 0) / points.length,
      y: points.reduce((sum, { y }) => sum + y, 0) / points.length,
    }
    for (const corner of group) result.set(corner, middle)
  }
  return result
}
