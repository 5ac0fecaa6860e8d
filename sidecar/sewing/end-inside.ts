// A thread is tied by small stitches round its last needle point. They belong on the object's own stitches, not half on
// bare cloth: a thread that ends at the edge takes one more stitch inward, and one that would begin there comes from inside.
import { machineGrid } from '../../src/shared/geometry/machine-grid'
import type { Point } from '../../src/shared/geometry/point'
import { circleRing, ringContains } from '../../src/shared/geometry/ring'
import { segmentDistance } from '../../src/shared/geometry/segment'
import type { SewnObject } from './sewn-object'
import { SHORTEST_STITCH, type Thread } from './thread'

/** So far from the edge a tie hardly shows, and a travel still gets away unseen. In document units. */
const ROOM = 3
const LONGEST = 14
const DIRECTIONS = 24

type Rings = readonly (readonly Point[])[]

export function endInside(thread: Thread, outline: readonly Point[], holes: Rings = []): void {
  const place = placeInside({ x: thread.x, y: thread.y }, outline, holes)
  if (place) thread.to(place.x, place.y)
}

/** The stitch from there lies beneath all others. */
export function beginInside(sewn: SewnObject, outline: readonly Point[], holes: Rings = []): SewnObject {
  const { body, underSewn } = sewn
  const place = placeInside({ x: body[0], y: body[1] }, outline, holes)
  if (!place) return sewn
  const begun = new Float64Array(body.length + 2)
  begun.set([machineGrid(place.x), machineGrid(place.y)])
  begun.set(body, 2)
  return { ...sewn, body: begun, underSewn: underSewn && underSewn + 1 }
}

/** Where a tie has room, a stitch away from an end of a thread; undefined when it has enough there. */
function placeInside(end: Point, outline: readonly Point[], holes: Rings): Point | undefined {
  const edges = [outline, ...holes].flatMap((ring) => edgesNear(ring, end))
  const withRoom = ({ x, y }: Point) => {
    let room = Infinity
    for (const { a, b } of edges) room = Math.min(room, segmentDistance(a, b, { x, y }))
    return { x, y, room }
  }
  const isInside = (place: Point) =>
    ringContains(outline, place) && !holes.some((hole) => ringContains(hole, place))

  // In the tip of a leaf there is no such place: there it is best to end where it is widest.
  let widest = isInside(end) ? withRoom(end) : { ...end, room: 0 }
  if (widest.room >= ROOM) return undefined
  for (let length = SHORTEST_STITCH; length <= LONGEST && widest.room < ROOM; length++) {
    const places = circleRing(end, length, DIRECTIONS).map(withRoom)
    // Whether a place lies inside takes longest to tell, so that few are asked about.
    const best =
      places
        .filter(({ room }) => room >= ROOM)
        .sort((a, b) => a.room - b.room)
        .find(isInside) ??
      places
        .filter(({ room }) => room < ROOM && room > widest.room)
        .sort((a, b) => b.room - a.room)
        .find(isInside)
    if (best) widest = best
  }
  return widest.x === end.x && widest.y === end.y ? undefined : widest
}

/** The edges of a ring that a tie round the end may come near to. */
function edgesNear(ring: readonly Point[], end: Point): { a: Point; b: Point }[] {
  const near: { a: Point; b: Point }[] = []
  const reach = LONGEST + ROOM
  const isBeside = (a: number, b: number, at: number) =>
    (a < at - reach && b < at - reach) || (a > at + reach && b > at + reach)
  let a = ring[ring.length - 1]
  for (const b of ring) {
    if (!isBeside(a.x, b.x, end.x) && !isBeside(a.y, b.y, end.y) && segmentDistance(a, b, end) < reach)
      near.push({ a, b })
    a = b
  }
  return near
}
