// Strokes that were drawn much finer than any satin are sewn as lines of thread: as satins, small letters and the outlines in a crest
// would run together, and the smile of a small face would be a lump.
import { boxDiagonal, boxExpanded, pointsBox } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import { type Point, pointMiddle } from '../../geometry/point'
import { polylineAt, polylineLength, polylineNearest, polylineResampled } from '../../geometry/polyline'
import { polylineSimplified } from '../../geometry/polyline-simplified'
import { ringArea, ringLength } from '../../geometry/ring'
import { once } from '../../remembered'
import type { PairedRails } from '../traced/region-columns'
import { bandWidth } from './band-width'
import { areaCurves, type PlacedRegion } from './placed-region'
import type { PlannedObject, PlannedRegion } from './region-objects'

// Lengths are document units.
/** What is drawn narrower looks more like one thread than like the narrowest satin. */
const FINE = 6
/** A mark, such as a smile, may be a line of three threads. The lips of a mouth are broader than that in their middle. */
const FINE_MARK = 10
/** A longer one is the light on a pole, or its like, and has to be as broad as it was drawn. */
const LONGEST_MARK = 250
const BROADER_PLACES = 0.8
/** From this width on it is one. */
const THREEFOLD = 3
/** Strokes of one drawing are sewn alike, unless they are that different from the usual one. */
const BROAD_AMONG_FINE = 9
const FINE_AMONG_BROAD = 4
/** At so many places of a stroke is looked how wide it is. */
const LOOKS = 15
const LINE_WITHIN = 0.15

type Ring = readonly Point[]

/** Those of the strokes of an area with these rings, and how wide the area is. The strokes may be widened to hold thread. */
export function fineStrokes(
  strokes: readonly PairedRails[],
  rings: readonly Ring[],
  isMark = false,
): ReadonlyMap<PairedRails, number> {
  const drawn = strokes.map((stroke) => drawnWidths(stroke, rings))
  const widths = drawn.map((own) => valueAt(own, 0.5))
  const usual = widthOf(rings)
  const isShort = strokes.length === 1 && polylineLength(strokes[0].railA) <= LONGEST_MARK
  if (isMark && isShort && valueAt(drawn[0], BROADER_PLACES) < FINE_MARK)
    return new Map([[strokes[0], usual]])
  const isFine = valueAt(widths, 0.5) < FINE
  const most = strokes.length < 2 ? FINE : isFine ? BROAD_AMONG_FINE : FINE_AMONG_BROAD
  return new Map(strokes.flatMap((stroke, i) => (widths[i] < most ? [[stroke, usual]] : [])))
}

function widthOf([outline, ...holes]: readonly Ring[]): number {
  const area = holes.reduce((rest, hole) => rest - ringArea(hole), ringArea(outline))
  return bandWidth(
    area,
    holes.reduce((sum, hole) => sum + ringLength(hole), ringLength(outline)),
  )
}

/** Too little where a stroke doesn't run in the very middle. */
const drawnWidths = (stroke: PairedRails, rings: readonly Ring[]): number[] =>
  polylineResampled(middleOf(stroke), LOOKS + 2)
    .slice(1, -1)
    .map((place) => 2 * Math.min(...rings.map((ring) => polylineNearest(ring, place, true)?.distance ?? 0)))

/** At this share of all values, the least first. */
const valueAt = (values: readonly number[], share: number): number =>
  values.toSorted((a, b) => a - b)[Math.floor(share * values.length)]

/** Letters of a word are no farther apart, in sizes of either one, and no more different in size. */
const NEAR = 0.6
const LIKE_SIZE = 1.8
/** An outline may be drawn in pieces, which are no farther apart. */
const TOUCHING = 2

/** The regions that have none like them beside them, as letters, rays and leaves have, and are no piece of a longer line. */
export function marksAmong(regions: readonly PlacedRegion[]): ReadonlySet<PlacedRegion> {
  const boxes = regions.map(({ traced }) => pointsBox(traced.points))
  const grid = BoxGrid.of(boxes)
  const sizes = boxes.map((box) => (box ? boxDiagonal(box) : 0))
  const outlines = regions.map(({ traced }) => once(() => areaCurves(traced).outline))
  const isTouching = (own: number, other: number) =>
    outlines[own]().some((point) => polylineNearest(outlines[other](), point, true)!.distance < TOUCHING)
  const isLike = (own: number, other: number) =>
    other !== own &&
    regions[other].color === regions[own].color &&
    (Math.max(sizes[own], sizes[other]) <= LIKE_SIZE * Math.min(sizes[own], sizes[other]) ||
      isTouching(own, other))
  return new Set(
    regions.filter((_, own) => {
      const box = boxes[own]
      return box && !grid.meeting(boxExpanded(box, NEAR * sizes[own])).some((other) => isLike(own, other))
    }),
  )
}

/** So many times as large is another part than its twin. */
const TWIN = 1.5

/** Of parts that look like twins, such as the rays of a sun or the lilies of a shield, none becomes a line while another one stays broad. */
export function twinsAlike(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const parts = regions.map(({ objects, whole }) => {
    const [{ sewn, entry }] = objects
    if (objects.length > 1 || sewn.role === 'outline') return null
    const { outline } = whole.sewn
    const size = [ringArea(outline), ringLength(outline)]
    return { isFine: !!sewn.isFine, isColumn: sewn.role === 'column', color: entry.color, size }
  })
  const broad = parts.flatMap((part) => (part && !part.isFine ? part : []))
  return regions.map((region, i) => {
    const own = parts[i]
    if (!own?.isFine) return region
    const twins = broad.filter(
      ({ color, size }) =>
        color === own.color && own.size.every((one, k) => one <= TWIN * size[k] && size[k] <= TWIN * one),
    )
    if (!twins.length) return region
    if (!twins.some(({ isColumn }) => isColumn)) return { ...region, objects: [region.whole] }
    const [{ entry, sewn }] = region.objects
    return { ...region, objects: [{ entry, sewn: { ...sewn, isFine: false } }] }
  })
}

/** The narrowest satin is so wide in thread. */
const NARROWEST_SATIN = 13
/** Strokes up to this width look as much like a line as like that. */
const NEARLY_FINE = 9

/** Thin bars so near to one another that satin would take most of what is seen between them, as the courses of a small castle, are fine. */
export function crowdedStrokesFine(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const bars = regions.map(({ objects, whole }) => {
    if (objects.length !== 1 || objects[0].sewn.role !== 'column') return null
    const { outline } = whole.sewn
    const width = bandWidth(ringArea(outline), ringLength(outline))
    return width < NEARLY_FINE ? { outline, width, color: whole.entry.color } : null
  })
  const grid = BoxGrid.of(bars.map((bar) => bar && pointsBox(bar.outline)))
  return regions.map((region, i) => {
    const own = bars[i]
    const [object] = region.objects
    if (!own || object.sewn.isFine) return region
    const { railA = [], railB = [] } = object.entry
    const middle = polylineAt(middleOf({ railA, railB }), polylineLength(railA) / 2)
    const most = 2 * (NARROWEST_SATIN - own.width)
    const isNear = (other: number) => {
      const bar = bars[other]
      if (!bar || other === i || bar.color !== own.color) return false
      return polylineNearest(bar.outline, middle, true)!.distance - own.width / 2 < most
    }
    if (!grid.meeting(boxExpanded(pointsBox(own.outline)!, most)).some(isNear)) return region
    const sewn = { ...object.sewn, isFine: true, drawnWidth: own.width }
    return { ...region, objects: [{ ...object, sewn }] }
  })
}

export const fineStrokesAsLines = (regions: readonly PlannedRegion[]): readonly PlannedRegion[] =>
  regions.map(({ objects, whole }) => ({ objects: objects.map(asLine), whole }))

function asLine(object: PlannedObject): PlannedObject {
  const { color, railA, railB } = object.entry
  const { isFine, drawnWidth = 0, sewType } = object.sewn
  if (!isFine || !railA || !railB || sewType) return object
  const points = polylineSimplified(middleOf({ railA, railB }), LINE_WITHIN)
  return {
    entry: { type: 'runningPattern', color, points, closed: true },
    sewn: { role: 'outline', outline: points, isThreefold: drawnWidth >= THREEFOLD },
  }
}

export const middleOf = ({ railA, railB }: PairedRails): Point[] =>
  railA.map((point, i) => pointMiddle(point, railB[i]))
