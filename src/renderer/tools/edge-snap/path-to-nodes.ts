// Makes nodes of a way that was traced along the edges of a picture. The first point of a way is a node already: it is
// not answered again.
import { radians, turnAngle } from '../../../shared/geometry/angle'
import { smoothCurvedOutline } from '../../../shared/geometry/curved-outline'
import { type Point, pointDistance, pointsAreEqual } from '../../../shared/geometry/point'
import { polylineAt, polylineStations } from '../../../shared/geometry/polyline'
import { polylineSimplifiedNodes } from '../../../shared/geometry/polyline-simplified'
import { segmentDistance } from '../../../shared/geometry/segment'
import { vectorBetween, vectorDot, vectorLength } from '../../../shared/geometry/vector'

/** How far an outline may lie from the traced way, in document units. */
const STRAIGHT_TOLERANCE = 1
const CURVE_TOLERANCE = 1.5
const CORNER_DEG = 60
const CORNER_ARM = 12
const MOST_PASSES = 40

interface TracedNode extends Point {
  readonly corner: boolean
}

/** `before` is the node before the way's first one: the curve comes from there. */
export function pathToNodes(path: readonly Point[], curved: boolean, before: Point | null): TracedNode[] {
  if (path.length < 2) return []
  if (!curved) {
    const nodes = polylineSimplifiedNodes(path, STRAIGHT_TOLERANCE).slice(1)
    return nodes.map((node) => ({ ...path[node], corner: false }))
  }
  const way = pathSmoothed(path, 2)
  const corners = new Set(pathCorners(way, CORNER_ARM, CORNER_DEG))
  const nodes = fittedNodes(way, corners, before)
  return nodes.slice(1).map((node) => ({ ...way[node], corner: corners.has(node) }))
}

/** Whether a way turns as at a corner where it ends and another one begins. */
export const meetAtCorner = (into: readonly Point[], out: readonly Point[]): boolean =>
  Math.abs(turnAngle(polylineAt(into.toReversed(), CORNER_ARM), out[0], polylineAt(out, CORNER_ARM))) >
  CORNER_DEG

/** Takes the steps of the pixels out of a way: each point becomes the mean of its neighbours, fewer towards the ends. */
const pathSmoothed = (path: readonly Point[], reach: number): Point[] =>
  path.map((point, i) => {
    const half = Math.min(reach, i, path.length - 1 - i)
    if (half < 1) return { x: point.x, y: point.y }
    let x = 0
    let y = 0
    for (let k = i - half; k <= i + half; k++) {
      x += path[k].x
      y += path[k].y
    }
    return { x: x / (2 * half + 1), y: y / (2 * half + 1) }
  })

/** The points where a way turns by more than an angle, seen from an arm's length on either side. */
function pathCorners(path: readonly Point[], arm: number, angle: number): number[] {
  if (path.length < 5) return []
  const stations = polylineStations(path)
  const limit = Math.cos(radians(angle))
  const corners: number[] = []
  let back = 0
  let ahead = 0
  let sharpest: number | null = null
  for (let i = 1; i < path.length - 1; i++) {
    while (back + 1 < i && stations[i] - stations[back + 1] >= arm) back++
    while (ahead < path.length - 1 && (ahead <= i || stations[ahead] - stations[i] < arm)) ahead++
    const into = vectorBetween(path[back], path[i])
    const out = vectorBetween(path[i], path[ahead])
    const isLong = Math.min(stations[i] - stations[back], stations[ahead] - stations[i]) >= 0.6 * arm
    const lengths = vectorLength(into) * vectorLength(out)
    const cosine = isLong && lengths > 1e-18 ? vectorDot(into, out) / lengths : 1

    // of neighbours that all turn, the sharpest is the corner
    if (cosine >= limit) sharpest = null
    else if (sharpest === null || cosine < sharpest) {
      corners.splice(sharpest === null ? corners.length : -1, 1, i)
      sharpest = cosine
    }
  }
  return corners
}

/** As few nodes as let the smooth outline through them follow the way. */
function fittedNodes(way: readonly Point[], corners: ReadonlySet<number>, before: Point | null): number[] {
  const keys = [0, ...corners, way.length - 1]
  const start = keys.slice(1).flatMap((to, i) => {
    const from = keys[i]
    return polylineSimplifiedNodes(way.slice(from, to + 1), STRAIGHT_TOLERANCE).map((node) => from + node)
  })
  let nodes = ascending(start)
  for (let pass = 0; pass < MOST_PASSES; pass++) {
    const strays = farthestStrays(way, nodes, corners, before)
    if (!strays.length) break
    nodes = ascending([...nodes, ...strays])
  }
  return nodes
}

const ascending = (numbers: readonly number[]) => [...new Set(numbers)].sort((a, b) => a - b)

/** Between each two nodes, the point of the way where the sewn curve strays farthest from it. */
function farthestStrays(
  way: readonly Point[],
  nodes: readonly number[],
  corners: ReadonlySet<number>,
  before: Point | null,
): number[] {
  const lead = before ? 1 : 0
  const outline = [...(before ? [before] : []), ...nodes.map((node) => way[node])]
  const cornerNodes = nodes.flatMap((node, i) => (corners.has(node) ? [i + lead] : []))
  const curve = smoothCurvedOutline(outline, false, cornerNodes, true)

  // every node lies on the curve with exactly its own coordinates
  const places: number[] = []
  for (const point of outline) {
    const place = curve.findIndex((at, i) => i >= (places.at(-1) ?? 0) && pointsAreEqual(at, point))
    if (place < 0) return []
    places.push(place)
  }
  return nodes.slice(1).flatMap((to, i) => {
    const from = nodes[i]
    if (to - from < 2) return []
    const piece = curve.slice(places[i + lead], places[i + 1 + lead] + 1)
    return strayBetween(way, from, to, piece) ?? []
  })
}

function strayBetween(
  way: readonly Point[],
  from: number,
  to: number,
  piece: readonly Point[],
): number | null {
  let worst = CURVE_TOLERANCE
  let stray: number | null = null
  for (let i = from + 1; i < to; i++) {
    const distance = lineDistance(piece, way[i])
    if (distance <= worst) continue
    worst = distance
    stray = i
  }
  const stretch = way.slice(from, to + 1)
  for (const point of piece) {
    const distance = lineDistance(stretch, point)
    if (distance <= worst) continue
    worst = distance
    stray = from + 1
    for (let i = from + 2; i < to; i++)
      if (pointDistance(way[i], point) < pointDistance(way[stray], point)) stray = i
  }
  return stray
}

function lineDistance(line: readonly Point[], point: Point): number {
  let nearest = pointDistance(line[0], point)
  for (let i = 1; i < line.length; i++) {
    const distance = segmentDistance(line[i - 1], line[i], point)
    if (distance < nearest) nearest = distance
  }
  return nearest
}
