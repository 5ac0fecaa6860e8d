// Short lines that meet end to end, as the letters and claws on a crest do. The needle would tie off each of them in the hole where
// they meet, until the cloth gives way: they are sewn as one.
import { type Box, boxesMeet, pointsBox } from '../../geometry/box'
import { type Point, pointDistance, pointMiddle } from '../../geometry/point'
import { polylineLength } from '../../geometry/polyline'
import { remembered } from '../../remembered'
import type { PlannedObject, PlannedRegion } from '../regions/region-objects'
import type { PairedRails } from '../traced/region-columns'

// Lengths are document units.
/** Ends that are nearer share a hole. */
const HOLE = 3
/** The ties of a longer line lie in other holes at its other end. */
const SHORT = 20

interface Stroke extends PairedRails {
  readonly region: PlannedRegion
  readonly object: PlannedObject
  readonly middle: readonly Point[]
  readonly isShort: boolean
}

/** The regions in sewing order, with fewer strokes that become lines. */
export function shortLinesJoined(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const order = [...regions]
  const strokes = regions.flatMap((region) =>
    region.objects.flatMap((object) => strokeOf(region, object) ?? []),
  )
  for (let at = 0; at < strokes.length; at++) {
    for (let other = 0; other < at; other++) {
      const [first, second] = [strokes[other], strokes[at]]
      const rails = (first.isShort || second.isShort) && railsJoined(first, second)
      if (!rails || !mayBeOne(order, first.region, second.region)) continue
      const object = objectOf(second.object, rails)
      const region = regionOfBoth(first, second, object)
      order[order.indexOf(second.region)] = region
      if (first.region !== second.region) order.splice(order.indexOf(first.region), 1)
      for (const [i, stroke] of strokes.entries())
        if (stroke.region === second.region) strokes[i] = { ...stroke, region }
      strokes[at] = strokeOf(region, object)!
      strokes.splice(other, 1)
      // The longer stroke may meet others.
      at--
      other = -1
    }
  }
  return order
}

/** The region of the second stroke, with one object in place of both. */
function regionOfBoth(first: Stroke, second: Stroke, object: PlannedObject): PlannedRegion {
  if (first.region !== second.region) return { objects: [object], whole: object }
  const others = second.region.objects.filter((own) => own !== first.object)
  return { ...second.region, objects: others.map((own) => (own === second.object ? object : own)) }
}

function strokeOf(region: PlannedRegion, object: PlannedObject): Stroke | null {
  const { railA, railB } = object.entry
  if (!object.sewn.isFine || !railA?.length || railA.length !== railB?.length) return null
  const middle = railA.map((a, i) => pointMiddle(a, railB[i]))
  return { region, object, railA, railB, middle, isShort: polylineLength(middle) < SHORT }
}

/** Whether the first may be sewn as late as the second: nothing that was drawn between them lies on it. */
function mayBeOne(order: readonly PlannedRegion[], first: PlannedRegion, second: PlannedRegion): boolean {
  if (first === second) return true
  if (first.objects.length > 1 || second.objects.length > 1) return false
  if (first.whole.entry.color !== second.whole.entry.color) return false
  const box = boxOf(first)
  const between = order.slice(order.indexOf(first) + 1, order.indexOf(second))
  return !between.some((region) => {
    const other = boxOf(region)
    return box && other && boxesMeet(box, other)
  })
}

const boxOf = remembered(({ objects }: PlannedRegion): Box | null =>
  pointsBox(objects.flatMap(({ sewn }) => sewn.outline)),
)

/** Null where they don't meet. */
function railsJoined(first: Stroke, second: Stroke): PairedRails | null {
  const meet = (a?: Point, b?: Point) => !!a && !!b && pointDistance(a, b) < HOLE
  const [a, b] = [first.middle, second.middle]
  if (meet(a.at(-1), b[0])) return inOne(first, second)
  if (meet(a.at(-1), b.at(-1))) return inOne(first, backwards(second))
  if (meet(a[0], b[0])) return inOne(backwards(first), second)
  return meet(a[0], b.at(-1)) ? inOne(second, first) : null
}

const backwards = ({ railA, railB }: PairedRails): PairedRails => ({
  railA: railB.toReversed(),
  railB: railA.toReversed(),
})

const inOne = (first: PairedRails, second: PairedRails): PairedRails => ({
  railA: [...first.railA, ...second.railA],
  railB: [...first.railB, ...second.railB],
})

function objectOf({ entry, sewn }: PlannedObject, { railA, railB }: PairedRails): PlannedObject {
  const outline = [...railA, ...railB.toReversed()]
  return { entry: { ...entry, railA, railB }, sewn: { ...sewn, outline } }
}
