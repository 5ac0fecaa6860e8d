// Parts of a shape that are one drawing, moved, turned or mirrored, like the flowers of a bunch: they are sewn alike.
import { angleVector, angleWithin, vectorAngle } from '../../../shared/geometry/angle'
import { type Point, pointDistance } from '../../../shared/geometry/point'
import { polylineNearest, polylineResampled } from '../../../shared/geometry/polyline'
import { ringCentroid } from '../../../shared/geometry/ring'
import { pointsTransformed, pointTransformed, type Transform } from '../../../shared/geometry/transform'
import { autoDirectionDeg } from '../../../shared/sewing/auto-direction'
import type { RegionSewing } from './fitting-sewing'
import type { PlacedOutline } from './placement'

type Part = PlacedOutline & Partial<RegionSewing>

/** The part that a part is sewn like, and how that comes to lie on it; null for the first of them. */
export interface Likeness<Model extends Part = Part> {
  readonly part: Model
  readonly onto: Transform
}

/** Outlines are compared at so many places. */
const PLACES = 256
/** One part may be this much larger … */
const MOST_LARGER = 1.15
/** … and may lie this far beside the other on the whole, as a share of its size: neighbours trim each of them a little. */
const MOST_BESIDE = 0.05
/** Directions that turn fit where the outlines lie no further beside each other, in document units. */
const EXACT = 1
/** The cosine of a turn that is none. */
const LEAST_TURN = 0.9994

export function alikeParts<Model extends Part>(parts: readonly Model[]): (Likeness<Model> | null)[] {
  const likes = parts.map((): Likeness<Model> | null => null)
  const looks = parts.map(({ type, points }) => (type === 'runningPattern' ? null : lookOf(points)))
  const models: { part: Model; look: Look }[] = []
  // Rows that are long enough on the smallest are so on all. Rounding makes none of them smaller.
  const bySize = looks.flatMap((look, i) => (look ? { look, i, size: Math.round(look.size) } : []))
  bySize.sort((a, b) => a.size - b.size)
  for (const { look, i } of bySize) {
    const part = parts[i]
    for (const model of models) {
      if (!isOfKind(model.part, part)) continue
      const onto = waysOnto(model.look, look).find((way) =>
        liesOnHoles(model.part, part, way, 2 * MOST_BESIDE * look.size),
      )
      if (!onto) continue
      likes[i] = { part: model.part, onto }
      break
    }
    if (!likes[i]) models.push({ part, look })
  }
  return likes
}

/** Equal steps round an outline, seen from their middle. */
interface Look {
  readonly middle: Point
  readonly x: Float64Array
  readonly y: Float64Array
  /** The root of the mean square of their distances from the middle. */
  readonly size: number
}

function lookOf(ring: readonly Point[]): Look {
  const places = polylineResampled([...ring, ring[0]], PLACES + 1).slice(1)
  const mean = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / PLACES
  const middle = { x: mean(places.map(({ x }) => x)), y: mean(places.map(({ y }) => y)) }
  const x = Float64Array.from(places, (place) => place.x - middle.x)
  const y = Float64Array.from(places, (place) => place.y - middle.y)
  const size = Math.sqrt(mean(places.map((place) => pointDistance(place, middle) ** 2)))
  return { middle, x, y, size }
}

const isOfKind = (model: Part, part: Part): boolean =>
  model.type === part.type &&
  model.sewAttributes?.sewType === part.sewAttributes?.sewType &&
  model.holes?.length === part.holes?.length

/** The ways in which one outline comes to lie on another, the smallest turn first; it may be mirrored before. */
function waysOnto(from: Look, to: Look): Transform[] {
  const scale = to.size / from.size
  if (!(scale < MOST_LARGER && scale > 1 / MOST_LARGER)) return []
  const least = (1 - MOST_BESIDE ** 2 / 2) * PLACES * from.size * to.size
  const ways = [1, -1].flatMap((side) => {
    const turns = Array.from({ length: PLACES }, (_, shift) => turnOnto(from, to, side, shift))
    return turns.flatMap(({ cos, sin, fit }, i) => {
      const isBest = fit >= turns[(i + 1) % PLACES].fit && fit >= turns.at(i - 1)!.fit
      return isBest && fit >= least ? [{ side, cos: cos / fit, sin: sin / fit }] : []
    })
  })
  return ways
    .sort((one, other) => other.cos - one.cos)
    .map(({ side, ...turn }) => {
      const { cos, sin } = turn.cos < LEAST_TURN ? turn : { cos: 1, sin: 0 }
      const [a, b, c, d] = [side * scale * cos, side * scale * sin, -scale * sin, scale * cos]
      const { x, y } = from.middle
      return { a, b, c, d, e: to.middle.x - a * x - c * y, f: to.middle.y - b * x - d * y }
    })
}

/** The turn that lays places best on those of another outline that lie so many further on. */
function turnOnto(from: Look, to: Look, side: number, shift: number) {
  let cos = 0
  let sin = 0
  for (let i = 0; i < PLACES; i++) {
    const other = (shift + side * i + PLACES) % PLACES
    const x = side * from.x[i]
    const y = from.y[i]
    cos += x * to.x[other] + y * to.y[other]
    sin += x * to.y[other] - y * to.x[other]
  }
  return { cos, sin, fit: Math.sqrt(cos * cos + sin * sin) }
}

function liesOnHoles(model: Part, part: Part, onto: Transform, within: number): boolean {
  const middles = (part.holes ?? []).map(ringCentroid)
  return (model.holes ?? []).every((hole) => {
    const place = pointTransformed(ringCentroid(hole), onto)
    return middles.some((middle) => pointDistance(middle, place) <= within)
  })
}

/** Whether lines across one part fit the other, which neighbours may have trimmed. */
export const isExactLike = ({ part, onto }: Likeness, { points }: Part): boolean =>
  pointsTransformed(part.points, onto).every(
    (place) => polylineNearest(points, place, true)!.distance <= EXACT,
  )

/** The sewing of a part, laid onto one that is like it. */
export function sewnAlike(
  { sewAttributes, directionLines }: RegionSewing,
  { part, onto }: Likeness,
  points: readonly Point[],
): RegionSewing {
  if (directionLines) {
    const laid = directionLines.map(({ a, b }) => ({
      a: pointTransformed(a, onto),
      b: pointTransformed(b, onto),
    }))
    return { sewAttributes, directionLines: laid }
  }
  const own = sewAttributes.direction ?? autoDirectionDeg({ points: part.points, sewAttributes })
  const along = pointTransformed(angleVector(own), { ...onto, e: 0, f: 0 })
  const direction = angleWithin(Math.round(vectorAngle(along)), 180)
  const isUsual = direction === autoDirectionDeg({ points, sewAttributes })
  return { sewAttributes: { ...sewAttributes, direction: isUsual ? null : direction } }
}
