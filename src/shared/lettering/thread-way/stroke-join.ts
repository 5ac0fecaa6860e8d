// Where thread runs on from one stroke to another: between the places at which they come near each other, low down if it can be
// seen there. Costs are in millimetres of thread that nobody sees.
import { boxDistance } from '../../geometry/box'
import { type Point, pointBetween, pointDistance } from '../../geometry/point'
import { vectorBetween, vectorRight, vectorScaled, vectorSum, vectorUnit } from '../../geometry/vector'
import { isAtEnd, nearestPlace, placeHeight, type Stroke, type StrokePlace, strokeHolds } from './stroke'

export interface StrokeJoin {
  readonly exit: StrokePlace
  readonly entry: StrokePlace
  readonly cost: number
  readonly isCut?: true
}

/** The satin on both sides of a gap reaches over so much of it, in millimetres. */
const COVERED = 0.7
/** What may be seen of a thread that needs strokes to touch, as the two of a circumflex do: less than none. */
export const MUST_TOUCH = -0.25
/** And the satin of a stroke hides a thread that runs so far beside its edge, in millimetres. */
const ALONG_EDGE = 0.08
/** So much of a stroke that is sewn already may lie under a thread. */
const MOST_OVER = 0.4
const LOOKED_AT_EVERY = 0.2

/** What it costs to show a millimetre of thread, and more for each that it lies above the baseline, up to a height. */
const SHOWN = 8
const SHOWN_HIGH = 4
const IN_FULL_SIGHT = 6
/** Of a gap that is weighed against a lower or a narrower one, only so much surely counts as covered. */
const SURELY_COVERED = 0.3
/** What it costs to enter or leave a stroke between its ends. */
const BETWEEN_ENDS = 1

/** How much is seen of a thread over a gap. */
export const shownOverGap = (gap: number): number => Math.max(0, gap - COVERED)

export const shownCost = (shown: number, height = 0): number =>
  shown * (SHOWN + SHOWN_HIGH * Math.min(height, IN_FULL_SIGHT))

/**
 * The join at the nearest places of two strokes. Null when more than `mostShown` would be seen of the thread, or it would lie on
 * strokes that are `sewn` already.
 */
export function nearJoin(
  from: Stroke,
  to: Stroke,
  mostShown: number,
  sewn: readonly Stroke[] = [],
): StrokeJoin | null {
  const widest = COVERED + mostShown
  let best: StrokeJoin | null = null
  const look = (one: Stroke, other: Stroke, isTurned: boolean) => {
    for (const onB of [false, true]) {
      const rail = onB ? one.railB : one.railA
      for (let i = 0; i < rail.length; i++) {
        const point = rail[i]
        const least = boxDistance(other.box, point)
        if (least > widest || (best && least + shownCost(shownOverGap(least)) >= best.cost)) continue
        const nearest = nearestPlace(other, point)
        const gap = pointDistance(point, nearest.point)
        if (gap > widest) continue
        const place: StrokePlace = { onB, at: one.rungs[i], point }
        const height = Math.max(placeHeight(one, place), placeHeight(other, nearest))
        const between = Number(!isAtEnd(one, place)) + Number(!isAtEnd(other, nearest))
        const cost = gap + shownCost(Math.max(0, gap - SURELY_COVERED), height) + BETWEEN_ENDS * between
        if ((best && cost >= best.cost) || leadsOver(sewn, point, nearest.point)) continue
        best = { exit: isTurned ? nearest : place, entry: isTurned ? place : nearest, cost }
      }
    }
  }
  look(from, to, false)
  look(to, from, true)
  return best
}

function leadsOver(sewn: readonly Stroke[], from: Point, to: Point): boolean {
  const length = pointDistance(from, to)
  if (length <= MOST_OVER) return false
  const bare = bareStretches(from, to, (place) => sewn.some((stroke) => strokeHolds(stroke, place)))
  return length - bare.reduce((sum, stretch) => sum + stretch, 0) > MOST_OVER
}

/** How much is seen of a straight thread that runs beneath strokes, or close along their edges. */
export function shownBeneath(strokes: readonly Stroke[], from: Point, to: Point): number {
  const aside = vectorScaled(vectorRight(vectorUnit(vectorBetween(from, to))), ALONG_EDGE)
  const sides = [aside, vectorScaled(aside, -1)]
  const isCovered = (place: Point) =>
    sides.some((side) => strokes.some((stroke) => strokeHolds(stroke, vectorSum(place, side))))
  return shownOverGap(bareStretches(from, to, isCovered).reduce((sum, bare) => sum + bare, 0))
}

/** The lengths of a straight way that lie outside of what covers it. */
function bareStretches(from: Point, to: Point, isCovered: (place: Point) => boolean): number[] {
  const length = pointDistance(from, to)
  const steps = Math.ceil(length / LOOKED_AT_EVERY)
  const stretches: number[] = []
  let isBare = false
  for (let k = 0; k < steps; k++) {
    const wasBare = isBare
    isBare = !isCovered(pointBetween(from, to, (k + 0.5) / steps))
    if (!isBare) continue
    if (wasBare) stretches[stretches.length - 1] += length / steps
    else stretches.push(length / steps)
  }
  return stretches
}
