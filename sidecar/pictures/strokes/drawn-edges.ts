// Strokes are found on an outline that was evened out, since letters may be rough. In a drawing their edges are plain: a column
// follows them where they bend, or a ring would have corners.
import { turnAngle } from '../../../src/shared/geometry/angle'
import { boxExpanded, pointsBox } from '../../../src/shared/geometry/box'
import { type Point, pointBetween, pointDistance } from '../../../src/shared/geometry/point'
import { polylineNearest } from '../../../src/shared/geometry/polyline'
import { fewestNodes } from '../../../src/shared/geometry/polyline-simplified'
import { segmentDistance } from '../../../src/shared/geometry/segment'
import type { PairedRails } from '../../../src/shared/tracing/traced/region-columns'

// Lengths are document units.
/** How far apart the places are at which a rail is laid on its edge. */
const STEP = 6
/** A rail lies no farther off the edge that it follows. */
const FARTHEST = 3
/** Nodes that change it less are left out. */
const FOLLOWS_WITHIN = 0.15
/** An edge that turns more than the rail is rough: the rail stays as it is. */
const ROUGH = { share: 1.25, degrees: 15 }

type Line = readonly Point[]

export function onDrawnEdges({ railA, railB }: PairedRails, rings: readonly Line[]): PairedRails {
  const near = edgesNear([...railA, ...railB], rings)
  const rails = [railA, railB]
  const steps = railA.map((_, i) =>
    i
      ? Math.max(1, Math.ceil(Math.max(...rails.map((rail) => pointDistance(rail[i - 1], rail[i]))) / STEP))
      : 0,
  )
  const laid = rails.map((rail) => {
    const last = rail.length - 1
    const stations = rail.map((point, i) => (i && i < last && nearestOf(near, point)) || point)
    const followed = withPlaces(stations, steps, (places) => laidOn(near, places))
    return turnOf(followed) > ROUGH.share * turnOf(rail) + ROUGH.degrees ? withPlaces(rail, steps) : followed
  })
  const kept = fewestNodes(laid[0].length, FOLLOWS_WITHIN, (from, to, i) =>
    Math.max(...laid.map((rail) => segmentDistance(rail[from], rail[to], rail[i]))),
  )
  return { railA: kept.map((i) => laid[0][i]), railB: kept.map((i) => laid[1][i]) }
}

/** With so many places between each station and the one before it. */
const withPlaces = (
  rail: Line,
  steps: readonly number[],
  moved: (places: readonly Point[]) => readonly Point[] = (places) => places,
): Point[] =>
  rail.flatMap((to, i) => {
    const places = Array.from({ length: Math.max(0, steps[i] - 1) }, (_, k) =>
      pointBetween(rail[i - 1], to, (k + 1) / steps[i]),
    )
    return [...moved(places), to]
  })

/** Where the edge runs elsewhere, as at a fork, the places stay on their line. */
function laidOn(edges: readonly Line[], places: readonly Point[]): readonly Point[] {
  const found = places.map((place) => nearestOf(edges, place))
  return found.every((point) => point !== null) ? found : places
}

function nearestOf(edges: readonly Line[], place: Point): Point | null {
  let best: Point | null = null
  let distance = FARTHEST
  for (const edge of edges) {
    const found = polylineNearest(edge, place)
    if (!found || found.distance > distance) continue
    distance = found.distance
    best = found.point
  }
  return best
}

const turnOf = (line: Line): number =>
  line.reduce(
    (sum, point, i) =>
      i > 0 && i < line.length - 1 ? sum + Math.abs(turnAngle(line[i - 1], point, line[i + 1])) : sum,
    0,
  )

/** Those stretches of the rings that pass near the rails. */
function edgesNear(rails: Line, rings: readonly Line[]): Line[] {
  const box = pointsBox(rails)
  if (!box) return []
  const { minX, minY, maxX, maxY } = boxExpanded(box, FARTHEST)
  const meets = (a: Point, b: Point) =>
    Math.max(a.x, b.x) >= minX &&
    Math.min(a.x, b.x) <= maxX &&
    Math.max(a.y, b.y) >= minY &&
    Math.min(a.y, b.y) <= maxY
  return rings.flatMap((ring) => {
    const stretches: Point[][] = []
    let isOn = false
    ring.forEach((from, i) => {
      const to = ring[(i + 1) % ring.length]
      const isNear = meets(from, to)
      if (isNear && isOn) stretches.at(-1)!.push(to)
      else if (isNear) stretches.push([from, to])
      isOn = isNear
    })
    return stretches
  })
}
