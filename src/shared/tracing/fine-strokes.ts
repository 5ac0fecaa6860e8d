// Strokes that were drawn much finer than any satin are sewn as one line of thread: as satins, small letters and the outlines in a
// crest would run together.
import { type Point, pointMiddle } from '../geometry/point'
import { polylineNearest, polylineResampled } from '../geometry/polyline'
import { polylineSimplified } from '../geometry/polyline-simplified'
import { ringArea, ringLength } from '../geometry/ring'
import type { PairedRails } from './region-columns'
import type { PlannedObject, PlannedRegion } from './region-objects'

// Lengths are document units.
/** What is drawn narrower looks more like one thread than like the narrowest satin. */
const FINE = 6
/** Strokes of one drawing are sewn alike, unless they are that different from the usual one. */
const BROAD_AMONG_FINE = 9
const FINE_AMONG_BROAD = 4
/** At so many places of a stroke is looked how wide it is. */
const LOOKS = 15
const LINE_WITHIN = 0.3

type Ring = readonly Point[]

/** Those of the strokes of an area with these rings. The strokes themselves may be widened to hold thread. */
export function fineStrokes(
  strokes: readonly PairedRails[],
  rings: readonly Ring[],
): ReadonlySet<PairedRails> {
  const widths = strokes.map((stroke) => drawnWidth(stroke, rings))
  const isFine = middleValue(widths) < FINE
  const most = strokes.length < 2 ? FINE : isFine ? BROAD_AMONG_FINE : FINE_AMONG_BROAD
  return new Set(strokes.filter((_, i) => widths[i] < most))
}

const drawnWidth = (stroke: PairedRails, rings: readonly Ring[]): number =>
  middleValue(
    polylineResampled(middleOf(stroke), LOOKS + 2)
      .slice(1, -1)
      .map(
        (place) => 2 * Math.min(...rings.map((ring) => polylineNearest(ring, place, true)?.distance ?? 0)),
      ),
  )

const middleValue = (values: readonly number[]): number =>
  values.toSorted((a, b) => a - b)[values.length >> 1]

/** So many times as large is another stroke than its twin. */
const TWIN = 1.5

/** Of strokes that look like twins, such as the rays of a sun, none becomes a line while another one stays broad. */
export function twinsAlike(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const strokes = regions.map(({ objects, whole }) => {
    const [{ sewn, entry }] = objects
    if (objects.length > 1 || sewn.role !== 'column') return null
    const { outline } = whole.sewn
    return { isFine: !!sewn.isFine, color: entry.color, size: [ringArea(outline), ringLength(outline)] }
  })
  const broad = strokes.filter((stroke) => stroke && !stroke.isFine)
  return regions.map((region, i) => {
    const own = strokes[i]
    if (!own?.isFine) return region
    const isTwin = (other: typeof own | null) =>
      other?.color === own.color &&
      other.size.every((size, k) => size <= TWIN * own.size[k] && own.size[k] <= TWIN * size)
    if (!broad.some(isTwin)) return region
    const [{ entry, sewn }] = region.objects
    return { ...region, objects: [{ entry, sewn: { ...sewn, isFine: false } }] }
  })
}

export const fineStrokesAsLines = (regions: readonly PlannedRegion[]): readonly PlannedRegion[] =>
  regions.map(({ objects, whole }) => ({ objects: objects.map(asLine), whole }))

function asLine(object: PlannedObject): PlannedObject {
  const { color, railA, railB } = object.entry
  if (!object.sewn.isFine || !railA || !railB) return object
  const points = polylineSimplified(middleOf({ railA, railB }), LINE_WITHIN)
  return {
    entry: { type: 'runningPattern', color, points, closed: true },
    sewn: { role: 'outline', outline: points },
  }
}

const middleOf = ({ railA, railB }: PairedRails): Point[] =>
  railA.map((point, i) => pointMiddle(point, railB[i]))
