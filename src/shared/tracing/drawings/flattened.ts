// Where a drawing is made of many small parts that lie on one another, as a coat of arms is, their thread would lie too thick, and
// each layer would ask for its own changes of thread. There nothing is sewn but what is seen, parts of one colour that touch are
// one, and each colour has its turn.
import { boxContainsBox, boxExpanded, pointsBox } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import type { Point } from '../../geometry/point'
import { polylineLength, polylineResampled } from '../../geometry/polyline'
import { regionsGrown } from '../../geometry/regions/offset'
import { type Region, regionContains, regionRings } from '../../geometry/regions/region'
import {
  regionsDifference,
  regionsIntersection,
  regionsUnion,
  ringRegions,
} from '../../geometry/regions/region-operations'
import { ringArea, ringLength } from '../../geometry/ring'
import { UNITS_PER_MM } from '../../geometry/units'
import { sewnHoles, sewnOutline } from '../../outlines/shape-outline'
import { areaOf } from '../../overlap/thread-areas'
import { DEFAULT_PREFERENCES } from '../../preferences/preferences'
import { MIN_REGION_AREA_MM2 } from '../../preflight/limits'
import { remembered } from '../../remembered'
import { runsOf } from '../../runs'
import { hexToLab } from '../../threads/colour'
import { artworkThreads } from '../colours/artwork-threads'
import { isCutToShortRows } from '../regions/suggested-sewing'
import type { TracedRegion } from '../traced/traced-picture'

// Lengths are document units.
/** What is seen of an area in strips narrower than twice this goes to its neighbours. */
const SLIVER = 1
/** Sharp corners reach so much farther. */
const CORNER = 2
/** So little between parts of one colour is closed. */
const GAP = 1
/** How far apart the places are at which a line is looked at. */
const ALONG = 3
const SHORTEST_LINE = 20
const SMALLEST_AREA = MIN_REGION_AREA_MM2 * UNITS_PER_MM ** 2
/** Parts no wider on the whole, and gaps between them, can't both be seen in thread. */
const FINE = 8
/** So many times as wide as its gaps is a silhouette. */
const BROAD = 10

export interface SeenParts {
  /** Silhouettes that others lie on, then by colours, the broadest first, and the outline last: it lies on top of what it surrounds. */
  readonly areas: readonly { readonly hex: string; readonly region: Region }[]
  readonly lines: readonly TracedRegion[]
  /** How many shapes show too little to be sewn. */
  readonly lost: number
}

/** `shapes` are in the colours of `inSharedColours`. */
export function seenParts(shapes: readonly TracedRegion[]): SeenParts {
  const boxes = shapes.map(({ points }) => pointsBox(points)!)
  const grid = BoxGrid.of(boxes)
  const seen: Region[][] = shapes.map(() => [])
  const lines: TracedRegion[] = []
  /** What is sewn whole although others lie on it. */
  const beneath = new Set<number>()
  let lost = 0
  for (let at = shapes.length - 1; at >= 0; at--) {
    const over = grid.meeting(boxes[at]).flatMap((other) => (other > at ? seen[other] : []))
    if (shapes[at].role === 'outline') {
      const stretches = lineSeen(shapes[at], over)
      if (!stretches.length) lost++
      lines.unshift(...stretches)
      continue
    }
    const own = regionsOf(shapes[at])
    seen[at] = over.length ? seenBeside(own, regionsUnion(over)) : own
    const rims =
      over.length && seen[at] !== own ? shapes.filter((line, i) => i > at && isRimOf(line, shapes[at])) : []
    for (const { points } of rims)
      seen[at] = withoutSlivers(regionsDifference(seen[at], threadAround(points)))
    if (over.length && seen[at] === own) beneath.add(at)
    if (areaOf(seen[at]) < SMALLEST_AREA) lost++
  }
  const colours = new Map<string, Region[]>()
  shapes.forEach(({ hex }, at) => {
    if (!beneath.has(at)) colours.set(hex, [...(colours.get(hex) ?? []), ...seen[at]])
  })
  const grounds = shapes.flatMap(({ hex }, at) =>
    beneath.has(at) ? seen[at].map((region) => ({ hex, region })) : [],
  )
  const beneathOthers = (hex: string) => (region: Region) =>
    withoutNotches(region, () =>
      regionsUnion(shapes.flatMap((one) => (one.hex === hex ? regionsOf(one) : []))),
    )
  const broadestFirst = [...colours]
    .map(([hex, parts]) => ({ hex, joined: joined(parts).flatMap(beneathOthers(hex)) }))
    .sort((a, b) => meanWidth(b.joined) - meanWidth(a.joined))
  const outline = outlineAmong(broadestFirst)
  const areas = [...broadestFirst.filter((one) => one !== outline), ...(outline ? [outline] : [])].flatMap(
    ({ hex, joined }) => joined.map((region) => ({ hex, region })),
  )
  return { areas: [...grounds, ...areas], lines, lost }
}

/** Details no wider than twice this may lie on an area whose rows they would cut short. */
const NOTCH = 10

/** As a plate round which leaves lie. `own` is all that was drawn in its colour, also beneath others. */
function withoutNotches(region: Region, own: () => readonly Region[]): readonly Region[] {
  if (!isCutToShortRows(region.points, region.holes)) return [region]
  const closed = regionsGrown(regionsGrown([region], NOTCH), -NOTCH)
  return regionsUnion([region, ...regionsIntersection(closed, own())])
}

/** To either side of a line nothing else is sewn of a rim that is so narrow. */
const RIM = 4
const RIM_WITHIN = 8

/** Whether the line is what is seen of an area round those that lie on it. */
function isRimOf(line: TracedRegion, area: TracedRegion): boolean {
  if (line.role !== 'outline' || line.open || line.hex !== area.hex) return false
  const [inner, outer] = [pointsBox(line.points)!, pointsBox(area.points)!]
  return boxContainsBox(outer, inner) && boxContainsBox(boxExpanded(inner, RIM_WITHIN), outer)
}

const threadAround = (ring: readonly Point[]): Region[] =>
  regionsDifference(
    regionsGrown(ringRegions(ring), RIM, 'pointed'),
    regionsGrown(ringRegions(ring), -RIM, 'pointed'),
  )

/** Legs and stalks no wider have to lie on what surrounds them, or its thread would bury them. */
const THIN = 15

/**
 * Areas that are no narrower than a width, on the whole, without what lies beneath others of them, so that each may be sewn when its
 * colour has its turn. Details stay on top of them, whole. Pieces that their own colour hides are left out.
 */
export function besideEachOther(
  shapes: readonly TracedRegion[],
  width: number,
): readonly { readonly shape: TracedRegion; readonly left?: readonly Region[] }[] {
  const boxes = shapes.map(({ points }) => pointsBox(points)!)
  const grid = BoxGrid.of(boxes)
  const large = shapes.map((shape) => {
    const own = shape.role === 'fill' ? regionsOf(shape) : []
    return meanWidth(own) >= width ? own : []
  })
  const broad = large.map((own) => regionsGrown(regionsGrown(own, -THIN / 2), THIN / 2, 'pointed'))
  return shapes.map((shape, at) => {
    const above = grid.meeting(boxes[at]).filter((other) => other > at)
    const over = above.flatMap((other) => (shapes[other].hex !== shape.hex ? broad[other] : []))
    if (!large[at].length || !over.length) return { shape }
    const left = withoutSlivers(regionsDifference(large[at], regionsUnion(over)))
    if (meanWidth(left) < width) return { shape }
    const alike = regionsUnion(
      above.flatMap((other) => (shapes[other].hex === shape.hex ? large[other] : [])),
    )
    const isSeen = (piece: Region) => areaOf(regionsDifference([piece], alike)) >= SMALLEST_AREA
    return { shape, left: left.filter(isSeen) }
  })
}

/** Colours that are sewn with one thread are one. */
export function inSharedColours(shapes: readonly TracedRegion[]): TracedRegion[] {
  const chart = { chartId: DEFAULT_PREFERENCES.newDesignThreadChart, autoMatch: true }
  const threads = artworkThreads(shapes, chart)
  const largest = new Map<string, { readonly hex: string; readonly area: number }>()
  for (const { hex, points } of shapes) {
    const thread = threads.get(hex) ?? hex
    const area = ringArea(points)
    if (area >= (largest.get(thread)?.area ?? 0)) largest.set(thread, { hex, area })
  }
  return shapes.map((shape) => ({ ...shape, hex: largest.get(threads.get(shape.hex) ?? shape.hex)!.hex }))
}

export const regionsOf = remembered(({ points, holes, ...curve }: TracedRegion): Region[] => {
  const shape = {
    type: 'curvedBlock' as const,
    points,
    holes,
    cornerNodes: curve.corner_nodes,
    ...(curve.corners_explicit && {
      cornersExplicit: true as const,
      holeCornerNodes: curve.hole_corner_nodes,
    }),
  }
  return ringRegions(sewnOutline(shape), sewnHoles(shape))
})

/** What is left has the corners that it had: chamfered ones would be taken for a curve, which bulges. */
export const withoutSlivers = (regions: readonly Region[]): Region[] =>
  regionsIntersection(regionsGrown(regionsGrown(regions, -SLIVER), SLIVER + CORNER, 'pointed'), regions)

/** A silhouette beneath many fine parts stays whole: in strips it would bury them. */
function seenBeside(own: Region[], over: Region[]): Region[] {
  const seen = withoutSlivers(regionsDifference(own, over))
  const isParted = meanWidth(over) < FINE && meanWidth(seen) < FINE
  return seen.length && isParted && meanWidth(own) > BROAD * meanWidth(seen) ? own : seen
}

export const joined = (parts: readonly Region[]): readonly Region[] =>
  parts.length > 1 ? regionsGrown(regionsGrown(regionsUnion(parts), GAP, 'pointed'), -GAP, 'pointed') : parts

interface ColourSeen {
  readonly hex: string
  readonly joined: readonly Region[]
}

/** The darkest colour, if it is drawn in lines that surround more than they cover. A shade beside them may be narrower. */
function outlineAmong(colours: readonly ColourSeen[]): ColourSeen | null {
  const darkest = colours.toSorted((a, b) => hexToLab(a.hex).L - hexToLab(b.hex).L).at(0)
  const holes = darkest?.joined.flatMap((region) => region.holes) ?? []
  const surrounded = holes.reduce((sum, hole) => sum + ringArea(hole), 0)
  return darkest && surrounded > areaOf(darkest.joined) ? darkest : null
}

/** In document units. */
export const meanWidth = (regions: readonly Region[]): number =>
  (2 * areaOf(regions)) / (regions.flatMap(regionRings).reduce((sum, ring) => sum + ringLength(ring), 0) || 1)

/** The stretches of a line that no area lies over. */
export function lineSeen(line: TracedRegion, over: readonly Region[]): TracedRegion[] {
  if (!over.length) return [line]
  const way = line.open ? line.points : [...line.points, line.points[0]]
  const places = polylineResampled(way, Math.max(2, Math.ceil(polylineLength(way) / ALONG) + 1))
  const isHidden = (place: Point) => over.some((area) => regionContains(area, place))
  const hidden = new Set(places.filter(isHidden))
  if (!hidden.size) return [line]
  return runsOf(places, (a, b) => hidden.has(a) === hidden.has(b)).flatMap((points) =>
    hidden.has(points[0]) || polylineLength(points) < SHORTEST_LINE ? [] : { ...line, open: true, points },
  )
}
