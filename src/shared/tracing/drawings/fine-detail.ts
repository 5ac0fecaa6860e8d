// A drawing may have details that are finer than thread. Sewn, each would be several times as wide as it was drawn, and those of a
// coat of arms would bury all of it.
import { type Box, boxDiagonal, pointsBox } from '../../geometry/box'
import type { Point } from '../../geometry/point'
import { polylineLength, polylineResampled } from '../../geometry/polyline'
import { ringArea, ringLength } from '../../geometry/ring'
import { areaOf } from '../../overlap/thread-areas'
import { hexToLab, hexToRgb, rgbToHex, seenDistance } from '../../threads/colour'
import type { TracedRegion } from '../traced/traced-picture'
import { DrawnGround } from './drawn-ground'
import { isRoundDot } from './eye-lights'
import { regionsOf } from './flattened'

/** A drawn shape in document units; `width` is that of a line's stroke, or what an area is to be taken for. */
export interface DrawnDetail {
  readonly shape: TracedRegion
  readonly width?: number
}

// Lengths are document units.
/** What is drawn narrower is finer than thread. */
const FINE = 2
/** Round anything so small, thread leaves nothing to see inside of a line that is a little wider. */
const SMALL = 18
const FINE_ROUND_SMALL = 3
/** Thread makes no smaller ring. */
const SMALLEST_LINE = 12
/** A line of this width is seen in its own colour. */
const FULL_COLOUR = 2.5
const CELL = 2
/** Lines of thread nearer to one another than this are an area. */
const APART = 6

/** So much of a detail has to lie on other areas: on bare cloth there is nothing else to see. */
const ON_OTHERS = 0.6
/** So much of a line has to lie on one colour: between two colours an edge is seen without it. */
const ON_ONE_COLOUR = 0.75
/** Colours that are no more different than this look alike in a detail. */
const ALIKE = 14
const MOST_CROWDED = 0.5
/** Of an area so many cells have to be seen, away from its edge. */
const LEAST_SEEN = 3
/** Of a round dot so much: how many of its few cells lie away from its edge is chance. */
const DOT_SEEN = 0.6
/** Thin lines between others show its colour, too, when they have so many cells. */
const PLACES_SEEN = 40

/** The drawing as thread can show it: fine lines on other areas in the colour that the eye sees there, or not at all. */
export function withoutFineDetail(details: readonly DrawnDetail[], box: Box): readonly TracedRegion[] {
  if (!details.some(isFine))
    return withoutHiddenColours(
      details.map(({ shape }) => shape),
      box,
    )
  const ground = new DrawnGround(box, CELL)
  const lines = new DrawnGround(box, APART)
  const kept = details.flatMap((detail, i) => {
    const { shape, width = 0 } = detail
    if (!isFine(detail)) {
      if (shape.role === 'fill') ground.paint([shape.points, ...(shape.holes ?? [])], i + 1)
      return shape
    }
    const places = placesAlong(shape)
    const around = places.flatMap(besides)
    const below = around.flatMap((place) => details[ground.at(place) - 1]?.shape.hex ?? [])
    if (below.length < ON_OTHERS * around.length) return shape
    const colour = shape.role === 'outline' && sizeOf(shape) >= SMALLEST_LINE && commonColour(below)
    if (!colour) return []
    const hex = blended(colour, shape.hex, Math.min(1, width / FULL_COLOUR))
    const crowded = places.filter((place) => lines.at(place)).length
    if (looksAlike(hex, colour) || crowded > MOST_CROWDED * places.length) return []
    for (const place of places) lines.mark(place)
    return { ...shape, hex }
  })
  const sure = new Set(details.flatMap(({ shape, width }) => (width === undefined ? [] : shape)))
  return withoutHidden(kept, box, sure)
}

function isFine({ shape, width = meanWidth(shape) }: DrawnDetail): boolean {
  const isSmallLine = shape.role === 'outline' && sizeOf(shape) < SMALL
  return width < (isSmallLine ? FINE_ROUND_SMALL : FINE)
}

const sizeOf = ({ points }: TracedRegion): number => boxDiagonal(pointsBox(points)!)

function meanWidth({ role, points, holes = [] }: TracedRegion): number {
  if (role === 'outline') return Infinity
  const area = holes.reduce((rest, hole) => rest - ringArea(hole), ringArea(points))
  return (2 * area) / [points, ...holes].reduce((sum, ring) => sum + ringLength(ring), 0)
}

function placesAlong({ points, role, open }: TracedRegion): Point[] {
  const line = role === 'outline' && open ? points : [...points, points[0]]
  return polylineResampled(line, Math.max(2, Math.ceil(polylineLength(line) / CELL)))
}

/** Places on both sides, whichever way a line runs there. */
const besides = ({ x, y }: Point): Point[] =>
  [-CELL, CELL].flatMap((right) => [-CELL, CELL].map((down) => ({ x: x + right, y: y + down })))

/** The colour of nearly all that was found. */
function commonColour(found: readonly string[]): string | null {
  const counts = new Map<string, number>()
  for (const hex of found) counts.set(hex, (counts.get(hex) ?? 0) + 1)
  const [[most]] = [...counts].sort(([, a], [, b]) => b - a)
  const alike = [...counts].reduce((sum, [hex, count]) => sum + (looksAlike(hex, most) ? count : 0), 0)
  return alike >= ON_ONE_COLOUR * found.length ? most : null
}

/** Whether two colours are the same in a small detail. */
export const looksAlike = (a: string, b: string): boolean =>
  a === b || seenDistance(hexToLab(a), hexToLab(b)) < ALIKE

function blended(below: string, top: string, share: number): string {
  const [from, to] = [hexToRgb(below), hexToRgb(top)]
  const mixed = (channel: 'r' | 'g' | 'b') =>
    Math.round(from[channel] + (to[channel] - from[channel]) * share)
  return rgbToHex({ r: mixed('r'), g: mixed('g'), b: mixed('b') })
}

/** Of some areas others leave so little to see that no thread holds there. Those that are `sure` stay. */
export function withoutHidden(
  shapes: readonly TracedRegion[],
  box: Box,
  sure: ReadonlySet<TracedRegion>,
): TracedRegion[] {
  const ground = new DrawnGround(box, CELL)
  shapes.forEach(({ role, points, holes = [] }, i) => {
    if (role === 'fill') ground.paint([points, ...holes], i + 1)
  })
  const seen = ground.insides(shapes.length)
  const places = ground.places(shapes.length)
  const isSeenDot = ({ points }: TracedRegion, i: number) =>
    isRoundDot(points) && places[i + 1] * CELL ** 2 >= DOT_SEEN * ringArea(points)
  return shapes.filter(
    (shape, i) =>
      shape.role === 'outline' ||
      sure.has(shape) ||
      seen[i + 1] >= LEAST_SEEN ||
      places[i + 1] >= PLACES_SEEN ||
      isSeenDot(shape, i),
  )
}

/** Of less of an area nothing is seen. */
const LEAST_SHARE_SEEN = 0.001

/** Areas that others cover whole would peek out beside those in thread, in a colour that the drawing shows nowhere. */
function withoutHiddenColours(shapes: readonly TracedRegion[], box: Box): TracedRegion[] {
  const ground = new DrawnGround(box, 1)
  const areas = shapes.map((shape) => (shape.role === 'fill' ? regionsOf(shape) : []))
  areas.forEach((regions, i) => {
    for (const { points, holes } of regions) ground.paint([points, ...holes], i + 1)
  })
  const places = ground.places(shapes.length)
  const isSeen = ({ role }: TracedRegion, i: number) =>
    role === 'outline' || places[i + 1] > LEAST_SHARE_SEEN * areaOf(areas[i])
  const seen = new Set(shapes.filter(isSeen).map(({ hex }) => hex))
  return shapes.filter(({ hex }) => seen.has(hex))
}
