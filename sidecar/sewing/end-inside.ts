// A thread is tied by small stitches round its last needle point. They belong on the object's own stitches, not half on
// bare cloth: a thread that ends at the edge takes one more stitch inward, and one that would begin there comes from inside.
import { machineGrid } from '../../src/shared/geometry/machine-grid'
import { type Point, pointBetween, pointDistance } from '../../src/shared/geometry/point'
import { circleRing, ringContains } from '../../src/shared/geometry/ring'
import { segmentDistance } from '../../src/shared/geometry/segment'
import type { SewnObject } from './sewn-object'
import { SHORTEST_STITCH, type Thread } from './thread'

/** So far from the edge a tie hardly shows, and a travel still gets away unseen. In document units. */
const ROOM = 3
const LONGEST = 14
const DIRECTIONS = 24
/** A stitch that crosses finished rows is no longer than this. */
const LONGEST_ACROSS = 7
/** How far a place lies beside the last stitch, and how much the way there slants at most. */
const BESIDE = [0, 1, -1, 2, -2]
const SLANT = 0.2

type Rings = readonly (readonly Point[])[]

export function endInside(thread: Thread, outline: readonly Point[], holes: Rings = []): void {
  const place = placeInside({ x: thread.x, y: thread.y }, outline, holes, thread.before)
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

/**
 * Where a tie has room, a stitch away from an end of a thread; undefined when it has enough there.
 * @param from the last stitch of a thread that ends, whose next one would be seen where it crosses finished rows
 */
function placeInside(end: Point, outline: readonly Point[], holes: Rings, from?: Point): Point | undefined {
  const edges = [outline, ...holes].flatMap((ring) => edgesNear(ring, end))
  const withRoom = ({ x, y }: Point) => {
    let room = Infinity
    for (const { a, b } of edges) room = Math.min(room, segmentDistance(a, b, { x, y }))
    return { x, y, room }
  }
  const isInside = (place: Point) =>
    ringContains(outline, place) && !holes.some((hole) => ringContains(hole, place))

  // In the tip of a leaf there is no such place: there it is best to begin where it is widest.
  let widest = isInside(end) ? withRoom(end) : { ...end, room: 0 }
  if (widest.room >= ROOM) return undefined
  const back = from && placesBack(end, from).find((place) => withRoom(place).room >= ROOM && isInside(place))
  if (back) return back
  const longest = from ? LONGEST_ACROSS : LONGEST
  for (let length = SHORTEST_STITCH; length <= longest && widest.room < ROOM; length++) {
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
  const isEnd = widest.x === end.x && widest.y === end.y
  // The knot lies along the last rows, so that a thread may end in a tip.
  return isEnd || (from && widest.room < ROOM) ? undefined : widest
}

/** On the last stitch or right beside it, where another one is hardly seen, and a stitch away from both its ends. */
function placesBack(end: Point, from: Point): Point[] {
  const length = pointDistance(end, from)
  const acrossX = (from.y - end.y) / length
  const acrossY = (end.x - from.x) / length
  const places: Point[] = []
  for (const beside of BESIDE) {
    const least = Math.max(SHORTEST_STITCH, Math.abs(beside) / SLANT)
    for (let away = least; away <= Math.min(LONGEST, length - SHORTEST_STITCH); away++) {
      const { x, y } = pointBetween(end, from, away / length)
      places.push({ x: x + beside * acrossX, y: y + beside * acrossY })
    }
  }
  return places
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
