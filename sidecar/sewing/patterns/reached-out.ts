// Draws closed curves out into the corners of their region that they left empty.
import { type Point, pointBetween, pointDistance } from '../../../src/shared/geometry/point'
import type { ContourIndex } from './contour-index'
import type { PointGrid } from './point-grid'

/** A place on the edge is empty when no curve lies this near, as a share of the distance between two arms. */
const EMPTY = 0.7
/** A curve is drawn out until it is this near, in the same shares, or as near as it has room between the edges. */
const NEAR = 0.2
const ROOM = 4
/** A curve is drawn out over so many cells of the grid at most, from one of so many points that lie nearest. */
const FARTHEST = 2
const MOST_TRIES = 30
/** Between two places where a curve is drawn out lie so many of its points. */
const BETWEEN = 4

/** Where a curve is drawn out, by its number and that of its point. */
interface Reach {
  curve: number
  at: number
  tip: Point
}

/**
 * @param grid the points of the curves
 * @param edges the contours, as points in small steps
 */
export function reachedOut(
  curves: readonly Float64Array[],
  grid: PointGrid,
  edges: readonly Float64Array[],
  contours: ContourIndex,
  arms: number,
): Float64Array[] {
  const reaches: Reach[] = []
  for (const places of edges.flatMap((edge) => emptyPlaces(edge, grid, EMPTY * arms))) {
    for (const place of places) {
      const reach = reachTo(place, curves, grid, contours, arms)
      if (!reach) continue
      const isTaken = reaches.some(
        ({ curve, at }) => curve === reach.curve && Math.abs(at - reach.at) < BETWEEN,
      )
      if (!isTaken) reaches.push(reach)
      break
    }
  }
  return curves.map((curve, number) => {
    const own = reaches.filter((reach) => reach.curve === number).sort((a, b) => a.at - b.at)
    if (own.length === 0) return curve
    const size = curve.length
    // Three points take the place of each that is drawn out.
    const drawn = new Float64Array(size + 4 * own.length)
    let from = 0
    let to = 0
    for (const { at, tip } of own) {
      const [x, y] = [curve[at * 2], curve[at * 2 + 1]]
      const before = (at * 2 + size - 2) % size
      const after = (at * 2 + 2) % size
      drawn.set(curve.subarray(from, at * 2), to)
      to += at * 2 - from
      drawn.set(
        [
          ...[(x + curve[before]) / 2, (y + curve[before + 1]) / 2, tip.x, tip.y],
          ...[(x + curve[after]) / 2, (y + curve[after + 1]) / 2],
        ],
        to,
      )
      to += 6
      from = at * 2 + 2
    }
    drawn.set(curve.subarray(from), to)
    return drawn
  })
}

/** Of each stretch of an edge that no curve comes near to the emptiest place, then its ends, which are seen from afar. */
function emptyPlaces(edge: Float64Array, grid: PointGrid, far: number): Point[][] {
  const count = edge.length / 2
  const away = Float64Array.from(
    { length: count },
    (_, i) => grid.nearest(edge[i * 2], edge[i * 2 + 1])?.distance ?? Infinity,
  )
  const first = away.findIndex((distance) => distance <= far)
  const stretches: number[][] = []
  for (let i = first; i < first + count; i++) {
    const place = (i + count) % count
    if (away[place] <= far) continue
    if (i > first && away[(i + count - 1) % count] > far) stretches[stretches.length - 1].push(place)
    else stretches.push([place])
  }
  return stretches.map((places) => {
    const most = Math.max(...places.map((place) => away[place]))
    const emptiest = places.filter((place) => away[place] >= most - 1e-6)
    return [emptiest[emptiest.length >> 1], places[0], places[places.length - 1]].map((place) => ({
      x: edge[place * 2],
      y: edge[place * 2 + 1],
    }))
  })
}

/** From the nearest point of a curve that sees a place towards it. */
function reachTo(
  place: Point,
  curves: readonly Float64Array[],
  grid: PointGrid,
  contours: ContourIndex,
  arms: number,
): Reach | null {
  const around: { number: number; distance: number }[] = []
  for (let row = -FARTHEST; row <= FARTHEST; row++) {
    const end = grid.cellStart(place.x, FARTHEST + 1, place.y, row)
    for (let k = grid.cellStart(place.x, -FARTHEST, place.y, row); k < end; k++) {
      around.push({ number: grid.numbers[k], distance: pointDistance(place, { x: grid.x[k], y: grid.y[k] }) })
    }
  }
  around.sort((a, b) => a.distance - b.distance)
  for (const { number, distance } of around.slice(0, MOST_TRIES)) {
    let curve = 0
    let at = number
    while (at >= curves[curve].length / 2) at -= curves[curve++].length / 2
    const from = { x: curves[curve][at * 2], y: curves[curve][at * 2 + 1] }
    const tip = tipWithRoom(place, from, contours, (NEAR * arms) / distance)
    if (tip && contours.crossings(from, tip).length === 0) return { curve, at, tip }
  }
  return null
}

/** The place nearest to an edge, on a way from there, that has room on all sides. */
function tipWithRoom(edge: Point, from: Point, contours: ContourIndex, share: number): Point | null {
  for (let way = share; way < 0.8; way += 0.1) {
    const tip = pointBetween(edge, from, way)
    const wall = contours.nearest(tip, ROOM)
    if ((!wall || pointDistance(wall.point, tip) >= ROOM) && contours.contains(tip)) return tip
  }
  return null
}
