// An object may have to begin or end where later ones cover it. Its rows don't reach there: the thread comes from such a place,
// and goes to it, inside the whole object.
import { type Point, pointDistance } from '../../src/shared/geometry/point'
import { polylineNearest } from '../../src/shared/geometry/polyline'
import { ringContains } from '../../src/shared/geometry/ring'
import { type FlatRegion, ringPoints } from './flat-region'

/** From nearer places the rows are reached in a stitch or two. In document units. */
const NEAR = 10

/** Where the region comes nearest to a place far outside of it; the place itself when it lies in or beside the region. */
export function nearestSewn({ outlines, holes }: FlatRegion, place: Point): Point {
  const rings = [...outlines, ...holes].map(ringPoints)
  // Parts don't overlap, so that every ring round a place changes the side.
  if (rings.filter((ring) => ringContains(ring, place)).length % 2 === 1) return place
  const edges = rings.flatMap((ring) => polylineNearest(ring, place, true)?.point ?? [])
  const away = edges.map((edge) => pointDistance(edge, place))
  const least = Math.min(...away)
  return least > NEAR && edges.length ? edges[away.indexOf(least)] : place
}
