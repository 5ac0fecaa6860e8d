// What is seen along the outline of a part: the cloth, or others that lie beside it.
import { type Point, pointMiddle } from '../geometry/point'
import { polylineResampled } from '../geometry/polyline'
import { ringLength } from '../geometry/ring'
import { vectorBetween, vectorRight, vectorScaled, vectorSum, vectorUnit } from '../geometry/vector'
import type { SeenAt } from './topmost-parts'

// Lengths are document units.
/** How far apart the places along an outline are, and how far from it is looked. */
const ALONG = 6
const BESIDE = 6
/** A part goes on behind what lies on it and is no wider, as a shirt does beside its braces. */
const BEHIND = 90

export interface EdgePlace {
  readonly place: Point
  /** What lies beside the part there; none is the cloth. */
  readonly other?: number
  /** What is seen on the far side of the other one, where that is narrow. */
  readonly behind?: number
}

/** What is seen along an outline. Places where it runs between two others tell nothing. */
export function edgePlaces(outline: readonly Point[], own: number, seenAt: SeenAt): EdgePlace[] {
  const places = polylineResampled(
    [...outline, outline[0]],
    Math.max(4, Math.ceil(ringLength(outline) / ALONG)) + 1,
  )
  return places.slice(1).flatMap((to, i) => {
    const middle = pointMiddle(places[i], to)
    const across = vectorScaled(vectorRight(vectorUnit(vectorBetween(places[i], to))), BESIDE)
    const sides = [across, vectorScaled(across, -1)].map((way) => seenAt(vectorSum(middle, way)))
    const others = sides.filter((side) => side !== own)
    if (!others.length || others[0] !== others[others.length - 1]) return []
    const [other] = others
    const way = sides[0] === own ? -1 : 1
    const isBeneath = others.length > 1
    const behind =
      other === undefined || isBeneath ? undefined : seenBehind(middle, across, way, other, seenAt)
    return [{ place: middle, other, behind }]
  })
}

function seenBehind(
  from: Point,
  across: Point,
  way: number,
  other: number,
  seenAt: SeenAt,
): number | undefined {
  for (let far = 2; far * BESIDE <= BEHIND; far++) {
    const seen = seenAt(vectorSum(from, vectorScaled(across, way * far)))
    if (seen !== other) return seen
  }
  return undefined
}
