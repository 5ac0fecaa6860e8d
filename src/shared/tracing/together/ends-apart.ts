// Where many fine lines meet, as the rays of a sun do, the needle would tie each of them off in the same hole.
import { type Point, pointDistance } from '../../geometry/point'
import { polylineAt, polylineLength, polylinePart } from '../../geometry/polyline'
import type { PlannedObject, PlannedRegion } from '../regions/region-objects'

// Lengths are document units.
/** Ends in cells of this size that touch share a hole. */
const HOLE = 2
const AROUND = [-1, 0, 1]
/** So many ends may share one. */
const MOST_ENDS = 2
/** A line that ends in a full hole is shortened by one step after another, and by no more than this share of it at each end. */
const STEP = 3
const MOST_SHORTER = 0.25

/** The same lines, of which some end a little earlier. */
export function endsApart(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const ends = new Map<string, number>()
  const cellOf = ({ x, y }: Point, right = 0, down = 0) =>
    `${Math.floor(x / HOLE) + right} ${Math.floor(y / HOLE) + down}`
  const isFull = (place: Point) => {
    const around = AROUND.flatMap((right) => AROUND.map((down) => ends.get(cellOf(place, right, down)) ?? 0))
    return around.reduce((sum, count) => sum + count, 0) >= MOST_ENDS
  }
  const apart = (object: PlannedObject): PlannedObject => {
    const line = object.sewn.role === 'outline' ? object.entry.points : undefined
    if (!line || line.length < 2) return object
    const length = polylineLength(line)
    const isRing = pointDistance(line[0], line[line.length - 1]) < HOLE
    const freeWithin = (place: (cut: number) => Point): number => {
      let cut = 0
      while (!isRing && isFull(place(cut)) && cut + STEP <= MOST_SHORTER * length) cut += STEP
      const cell = cellOf(place(cut))
      ends.set(cell, (ends.get(cell) ?? 0) + 1)
      return cut
    }
    const first = freeWithin((cut) => polylineAt(line, cut))
    const last = freeWithin((cut) => polylineAt(line, length - cut))
    if (!first && !last) return object
    const points = polylinePart(line, first, length - last)
    return { entry: { ...object.entry, points }, sewn: { ...object.sewn, outline: points } }
  }
  return regions.map(({ objects, whole }) => ({ objects: objects.map(apart), whole }))
}
