// Travels: the stitches that lead from one object to the next without a cut.
import type { ConnectorSettings } from '../document/settings/connector-settings'
import { SHORTEST_STITCH_MM } from '../document/settings/stitch-lengths'
import { type Point, pointBetween, pointDistance } from '../geometry/point'
import { UNITS_PER_MM } from '../geometry/units'
import type { CoverQuery } from './cover-query'
import { pathUnits } from './path-units'
import { CHAIN_MIN_UNITS, COINCIDENT_UNITS, type ThreadEnds } from './ties'

/** Needle points of two objects this far apart never fall into neighbouring holes. Lengths are in document units. */
export const SEAM_GRID_SAFE_UNITS = 6

/** What a travel between two strokes of one letter may show. */
export const LETTER_BARE_UNITS = 6

/** A gap shorter than this is none. */
export const NO_GAP = 1e-6

/** A hidden way from one object to the next. */
export interface TravelWay {
  /** The places to visit after the start, the last one being the target. */
  readonly corners: readonly Point[]
  readonly units: number
  /** It goes round what would show. */
  readonly routed: boolean
}

/** The longest travel stitch. */
export const travelStitchUnits = ({ travelStitchLengthMm }: ConnectorSettings): number =>
  Math.max(1, travelStitchLengthMm * UNITS_PER_MM)

/** How a gap can be sewn over after block `after`; null when it has to be trimmed. */
export function travelWay(
  from: Point,
  to: Point,
  after: number,
  color: string,
  { travelRuns, travelThresholdMm, tieOff }: ConnectorSettings,
  cover: CoverQuery,
  bareUnits?: number,
): TravelWay | null {
  const gap = pointDistance(from, to)
  const longest = travelThresholdMm * UNITS_PER_MM
  if (!travelRuns || !(gap <= longest)) return null
  if (!tieOff && gap >= NO_GAP && gap < SHORTEST_STITCH_MM * UNITS_PER_MM) return null
  if (cover.hidden(from, to, after, color, bareUnits)) return { corners: [to], units: gap, routed: false }
  const corners = cover.route(from, to, after, color, longest, bareUnits)
  return corners && { corners, units: pathUnits(from, corners), routed: true }
}

/** Less than this isn't seen between two objects, with the rims that a travel crosses. */
const HARDLY_SEEN = 5

/** For no more than this no other side of an object is tried. */
const LITTLE_SEEN = 9

/** For each bit of cloth that it doesn't show, a detour may take so much more thread, up to a limit. */
const DETOUR_WORTH = 15
const LONGEST_DETOUR = 150

/** Where one object ends and the next one begins, with the needle points next to that. */
export interface Crossing extends ThreadEnds {
  readonly from: Point
  readonly to: Point
  /** The last block that is sewn before it. */
  readonly after: number
  readonly color: string
}

/**
 * The way, or a detour that shows less cloth. It may begin and end along the last and the first stitch of the two objects,
 * to leave and reach them at their other side.
 */
export function leastSeenWay(
  way: TravelWay,
  { from, to, after, color, tail = [], lead = [] }: Crossing,
  { travelThresholdMm }: ConnectorSettings,
  cover: CoverQuery,
): TravelWay {
  const placesAt = (end: Point, [beside]: readonly Point[]) =>
    beside && pointDistance(end, beside) >= SEAM_GRID_SAFE_UNITS ? [end, beside] : [end]
  let best = way
  let bare = cover.bareLength(from, way.corners, after, color)
  const longest = Math.min(
    travelThresholdMm * UNITS_PER_MM,
    way.units + Math.min(LONGEST_DETOUR, bare * DETOUR_WORTH),
  )
  for (const start of placesAt(from, tail)) {
    for (const end of placesAt(to, lead)) {
      if (bare <= (start === from && end === to ? HARDLY_SEEN : LITTLE_SEEN)) return best
      const found = cover.detour(start, end, after, color, longest, bare - HARDLY_SEEN)
      if (!found) continue
      const corners = [...(start === from ? [] : [start]), ...found, ...(end === to ? [] : [to])]
      const units = pathUnits(from, corners)
      const nowBare = cover.bareLength(start, found, after, color)
      if (units > longest || units - best.units > (bare - nowBare) * DETOUR_WORTH) continue
      best = { corners, units, routed: true }
      bare = nowBare
    }
  }
  return best
}

/** Stitches from a place to another, the last one on it: none longer than a step, and none needlessly short. */
export function travelRun(from: Point, to: Point, stepUnits: number): Point[] {
  const gap = pointDistance(from, to)
  if (gap < NO_GAP) return []
  const fewest = Math.ceil(gap / Math.max(0.001, stepUnits))
  const count = Math.max(1, Math.min(fewest, Math.floor(gap / CHAIN_MIN_UNITS)))
  return Array.from({ length: count }, (_, k) =>
    k === count - 1 ? to : pointBetween(from, to, (k + 1) / count),
  )
}

export const travelAlong = (from: Point, corners: readonly Point[], stepUnits: number): Point[] =>
  corners.flatMap((corner, i) => travelRun(corners[i - 1] ?? from, corner, stepUnits))

/** The stitches without those that would fall into the hole of the one before. The last one always stays. */
export function apart(stitches: readonly Point[], before: Point): Point[] {
  const kept: Point[] = []
  stitches.forEach((stitch, i) => {
    const isNear = pointDistance(kept.at(-1) ?? before, stitch) < COINCIDENT_UNITS
    if (isNear && i < stitches.length - 1) return
    if (isNear) kept.pop()
    kept.push(stitch)
  })
  return kept
}

/**
 * The stitches of a join without a knot, up to the start of the next object, which is not among them. None is one direct
 * stitch. A gap too small for that is sewn by way of one of the next object's own needle points. Null when it can't be
 * joined so.
 */
export function letterTravel(
  from: Point,
  to: Point,
  way: TravelWay,
  stepUnits: number,
  lead: readonly Point[] = [],
): Point[] | null {
  const gap = pointDistance(from, to)
  const isFar = (a: Point, b: Point) => pointDistance(a, b) >= SEAM_GRID_SAFE_UNITS
  let stitches: Point[] = []
  if (way.routed) stitches = apart(travelAlong(from, way.corners, stepUnits), from)
  else if (gap >= SEAM_GRID_SAFE_UNITS) stitches = travelRun(from, to, stepUnits)

  if (stitches.length > 0 && pointDistance(stitches[stitches.length - 1], to) < COINCIDENT_UNITS)
    stitches.pop()
  while (stitches.length > 1 && !isFar(from, stitches[0])) stitches.shift()
  while (stitches.length > 0 && !isFar(stitches[stitches.length - 1], to)) stitches.pop()
  if (stitches.length > 0 ? isFar(from, stitches[0]) : gap >= SEAM_GRID_SAFE_UNITS) return stitches

  const detour = lead.find((point) => isFar(from, point) && isFar(to, point))
  return detour ? [detour] : null
}
